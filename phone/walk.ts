import { parseArgs } from 'node:util';
import { openControl } from '../e2e/support/control';
import { startSandbox } from '../sandbox/sandbox';
import { runCommand } from '../scripts/lib/command';
import { temporaryFolder } from '../scripts/lib/temporaryFolder';
import { screens } from '../src/app/navigation/screens';
import { type Account, enter } from './enter';
import { KEYBOARD } from './keyboard';
import type { System } from './nativeModules';
import { openPhone, type Phone } from './openPhone';
import { people } from './people';
import { heldScrollers, isScroller, outOfReach } from './reach';
import { bars, phoneSize } from './screen';
import { isControl, isField, isText, type Node, nameOf, textOf } from './tree';
import { follow, pressAll, type Way } from './wander';

/** A page with more has a list of them. */
const MOST_FIELDS = 5;

/** What no page says while the services answer. */
const WRONG = /.{0,40}(andato storto|Non riusciamo|undefined|NaN).{0,40}/;

const pages = Object.keys(screens);

/** In the toolbar, at a training's end, or in the room's menu. */
const isWayBack = ({ props }: Node) =>
  /^(navigationID-|training-next$|settings-btn-asta)/.test(String(props.testID));

/** What went wrong on what lies on top, and what a person cannot reach there. */
async function faultsOf(phone: Phone): Promise<string[]> {
  const hidden = (covered: number, isWanted: (node: Node) => boolean) => {
    const area = { across: [0, phoneSize.width], down: [0, phoneSize.height - covered] } as const;
    return outOfReach(phone.front(), phone.placeOf, area, isWanted);
  };
  phone.keyboard.close();
  await phone.pass(300);
  /** A touch reaches it, and no scroller around it. */
  const answers = (control: Node) => {
    const answering = phone.keyboard.answering(control);
    return answering !== undefined && !isScroller(answering);
  };
  const beyond = hidden(bars.bottom, (node) => isText(node) || isControl(node));
  if (phone.system === 'android') beyond.push(...heldScrollers(phone.front(), phone.placeOf));
  const fields = phone.all(isField).slice(0, MOST_FIELDS);
  // Lists may draw their rows anew for the keyboard: only names tell which control is which.
  const answering = new Set(fields.length > 0 ? phone.all(isControl).filter(answers).map(nameOf) : []);
  for (const field of fields) {
    await phone.lookWhileIn(field, () => {
      const isThis = ({ tag }: Node) => tag === field.tag;
      beyond.push(...hidden(KEYBOARD, isThis).map((fault) => `${fault} while one writes there`));
      const deaf = phone.all(isControl).find((node) => answering.has(nameOf(node)) && !answers(node));
      if (deaf) beyond.push(`after typing, the first tap on "${nameOf(deaf)}" only closes the keyboard`);
    });
  }
  const problems = phone.problems.splice(0);
  // The page only repeats them.
  return [
    ...(problems.length > 0 ? problems : (textOf(phone.front()).match(WRONG)?.slice(0, 1) ?? [])),
    ...beyond,
  ];
}

/** In ms. The app invites people to things in their first minutes, and waits while a window is open. */
const INVITED = 90_000;

/** Visits every page, and tells on which ones the person came out. Whoever is curious presses whatever there is. */
async function walk(
  phone: Phone,
  ways: Way[],
  { isCurious, isSpare }: { isCurious: boolean; isSpare: boolean },
) {
  /** Each with the way on which it was seen first. */
  const faults = new Map<string, Way>();
  const opened = new Set<string>();
  const tell = (fault: string, way: Way) => faults.has(fault) || faults.set(fault, way);
  async function look(way: Way) {
    opened.add(phone.pageName());
    for (const fault of await faultsOf(phone)) tell(fault, way);
  }
  for (const invitation of ['first invitation', 'second invitation']) {
    await phone.pass(INVITED);
    await look([invitation]);
    if (phone.layers().length > 1) await phone.goBack();
  }
  const pressed = new Set<string>();
  for (const way of [...ways, ...pages.map((page) => [page])]) {
    // Spare services offer less.
    if (!(await follow(phone, way)) && !isSpare) tell('not everything on this way is there', way);
    await look(way);
    const [page = ''] = way;
    if (phone.layers().length > 1 || phone.pageName() !== page) {
      // Its introduction lies over it.
      await phone.goBack();
      if (phone.pageName() === page) await look(way);
    }
    const isOnTop = phone.layers().length === 1 && phone.pageName() === page;
    if (isOnTop && phone.all(isWayBack).length === 0) tell(`no way back from ${page}`, way);
    if (isCurious) await pressAll(phone, way, pressed, look);
  }
  return { faults: [...faults].map(([fault, way]) => `${way.join(', ')}: ${fault}`), opened };
}

runCommand(async () => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      system: { type: 'string', default: 'android' },
      spare: { type: 'boolean', default: false },
      /** Somebody's address, who then goes alone and presses everything. */
      curious: { type: 'string' },
    },
  });
  const { system, spare, curious } = values;
  const sandbox = await startSandbox({ port: 0, dataFolder: temporaryFolder(), log: () => {} });
  if (spare) await openControl(sandbox.address).sendSparely();
  async function come(account: Account) {
    const phone = await openPhone({
      bundle: positionals[0] ?? '',
      system: system as System,
      address: sandbox.address,
    });
    await enter(phone, account);
    return phone;
  }
  const faults = new Set<string>();
  const unopened = new Set(curious ? [] : pages);
  for (const person of people.filter(({ email }) => !curious || email === curious)) {
    if (person.asked) {
      const asker = await come(person.asked);
      await follow(asker, person.asked.way);
      asker.close();
    }
    const phone = await come(person);
    const found = await walk(phone, person.ways, { isCurious: curious !== undefined, isSpare: spare });
    for (const fault of found.faults) faults.add(fault);
    for (const page of found.opened) unopened.delete(page);
    phone.close();
  }
  for (const page of unopened) faults.add(`${page}: nobody came there`);
  const how = [
    spare ? ', with spare replies' : '',
    curious ? `, with every control pressed by ${curious}` : '',
  ];
  console.log([...faults].join('\n') || `${pages.length} pages on ${system}${how.join('')}`);
  return faults.size > 0 ? 1 : 0;
});
