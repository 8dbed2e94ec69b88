import { parseArgs } from 'node:util';
import { openControl } from '../e2e/support/control';
import { startSandbox } from '../sandbox/sandbox';
import { settings } from '../sandbox/settings';
import { runCommand } from '../scripts/lib/command';
import { temporaryFolder } from '../scripts/lib/temporaryFolder';
import { screens } from '../src/app/navigation/screens';
import type { System } from './nativeModules';
import { openPhone } from './openPhone';
import { coveredViews } from './reach';
import { bars, windowSize } from './screen';
import { isField, type Node, textOf } from './tree';

type Phone = Awaited<ReturnType<typeof openPhone>>;

const KEYBOARD = 300;

interface Person {
  email: string;
  /** Has no account yet. */
  isNew?: true;
  /** From a page by what is pressed there. */
  ways: string[][];
}

/** Somebody who has just come, somebody with plans and auctions, and somebody who plays the manager game. */
const people: Person[] = [
  { email: 'nuova@brivolo.example', isNew: true, ways: [['Gestione Aste', 'Lega Demo']] },
  {
    email: settings.demo.email,
    ways: [
      ['Strategia', 'cerca'],
      ['Gestione Aste', 'Asta degli amici', 'room-tab-chat'],
    ],
  },
  { email: 'ornella.bravetti@brivolo.example', ways: [] },
];

/** What no page says while the services answer. */
const WRONG = /.{0,40}(andato storto|Non riusciamo|undefined|NaN).{0,40}/;

const pages = Object.keys(screens);

const isControl = ({ props }: Node) =>
  /^(button|tab|link|switch|checkbox|radio)$/.test(String(props.role ?? props.accessibilityRole));

/** In the toolbar, at a training's end, or in the room's menu. */
const isWayBack = ({ props }: Node) =>
  /^(navigationID-|training-next$|settings-btn-asta)/.test(String(props.testID));

async function enter(phone: Phone, { email, isNew }: Person) {
  await phone.need('onboarding-forward-button');
  while (!phone.find('login-screen-btn')) await phone.press('onboarding-forward-button');
  await phone.press(isNew ? 'register-screen-btn' : 'login-screen-btn');
  await phone.type('signin-email-input', email);
  await phone.type('signin-password-input', settings.demo.password);
  if (isNew) await phone.type('signin-repeat-input', settings.demo.password);
  await phone.press('signin-submit-btn');
  await phone.need('home-auction_tab');
}

/** What went wrong on the page that is open, and what a person cannot reach there. */
async function faultsOf(phone: Phone): Promise<string[]> {
  const covered = (limit: number, isWanted: (node: Node) => boolean) =>
    coveredViews(phone.page(), phone.placeOf, limit, isWanted).map(({ name, by }) => `"${name}" (${by} px)`);

  // Anything on the page reaches below its upper edge.
  const hasWayBack = covered(0, isWayBack).length > 0;
  const belowBar = covered(windowSize.height - bars.bottom, isControl);
  phone.keyboard(KEYBOARD);
  await phone.pass(300);
  const belowKeyboard = covered(windowSize.height - KEYBOARD, isField);
  phone.keyboard(0);
  await phone.pass(300);
  const problems = phone.problems.splice(0);
  return [
    // The page only repeats them.
    ...(problems.length > 0 ? problems : (textOf(phone.page()).match(WRONG)?.slice(0, 1) ?? [])),
    ...(hasWayBack ? [] : ['no way back']),
    ...belowBar.map((name) => `${name} lies under the system's buttons`),
    ...belowKeyboard.map((name) => `${name} lies behind the keyboard`),
  ];
}

/** Visits every page, and tells on which ones the person came out. */
async function walk(phone: Phone, ways: string[][]) {
  const faults: string[] = [];
  const opened: string[] = [];
  for (const [page = '', ...presses] of [...ways, ...pages.map((name) => [name])]) {
    async function look() {
      opened.push(phone.pageName());
      for (const fault of await faultsOf(phone)) faults.push(`${[page, ...presses].join(', ')}: ${fault}`);
      phone.goBack();
      await phone.pass(300);
    }
    phone.openNotification({ type: 'navigate', where: page });
    await phone.pass(1500);
    for (const name of presses) await phone.press(name);
    await look();
    // Its introduction lay over it.
    if (phone.pageName() === page) await look();
  }
  return { faults, opened };
}

runCommand(async () => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { system: { type: 'string', default: 'android' }, spare: { type: 'boolean' } },
  });
  const sandbox = await startSandbox({ port: 0, dataFolder: temporaryFolder(), log: () => {} });
  if (values.spare) await openControl(sandbox.address).sendSparely();
  const faults: string[] = [];
  const unopened = new Set(pages);
  for (const person of people) {
    const phone = await openPhone({
      bundle: positionals[0] ?? '',
      system: values.system as System,
      address: sandbox.address,
    });
    await enter(phone, person);
    const found = await walk(phone, person.ways);
    faults.push(...found.faults);
    for (const page of found.opened) unopened.delete(page);
    phone.close();
  }
  for (const page of unopened) faults.push(`${page}: nobody came there`);
  console.log(
    [...new Set(faults)].join('\n') ||
      `${pages.length} pages on ${values.system}${values.spare ? ', with spare replies' : ''}`,
  );
  return faults.length > 0 ? 1 : 0;
});
