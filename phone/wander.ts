import type { Phone } from './openPhone';
import { isControl, isField, isHidden, isModal, type Node, nameOf } from './tree';

/** A page's name, then what is pressed there. */
export type Way = readonly string[];

/** Where the home's pages begin. */
const HOME = 'HomeSkeleton';

/** The answer to "Close without saving?" that leads on. */
const DROP = 'Non salvare';

/** They end what the phone is here for: a sign-in, in Italian. */
const ENDS = /logout|language/;

/** Tabs and choices stand in a row, but each leads elsewhere. Of a longer one the first tell enough. */
const LONGEST_ROW = 6;

interface Control {
  name: string;
  /** The same for all rows of a list. */
  kind: string;
}

/** Ids of records, numbers, and players, who are added to their list's name, tell one row from another. */
const kindOf = (id: string) => id.replace(/[\da-f-]{8,}|\d+/g, '#').replace(/(-player)-.*/, '$1-#');

/** What can be pressed on top of everything else, by name. */
function controlsOf(phone: Phone): Control[] {
  const found: Control[] = [];
  const rows = new Map<string, number>();
  function visit(node: Node, outer: string) {
    const { props } = node;
    if (isHidden(node) || props.pointerEvents === 'none') return;
    const name = nameOf(node);
    const here = props.testID ? kindOf(name) : `${outer} ${node.type}`;
    const state = props.accessibilityState as { disabled?: boolean } | undefined;
    if (isControl(node) && name.trim() && phone.placeOf(node).width > 0 && !state?.disabled) {
      const place = rows.get(here) ?? 0;
      rows.set(here, place + 1);
      const isChoice = /tab|radio/.test(String(props.role)) && place < LONGEST_ROW;
      found.push({ name, kind: isChoice ? `${here} ${place}` : here });
    }
    for (const child of node.children) visit(child, here);
  }
  visit(phone.front(), '');
  return found;
}

/** Back to the home, by every window's and every page's own way out. */
async function goHome(phone: Phone) {
  for (let tries = 0; tries < 20; tries += 1) {
    if (phone.layers().length === 1 && phone.pageName() === HOME) return;
    if (phone.find(DROP)) await phone.press(DROP);
    else await phone.goBack();
  }
  phone.problems.push(`no way back from ${phone.pageName()}`);
}

/** Leaves a window after writing something there, and is asked about it. Returns whether one can write there. */
async function leaveWritten(phone: Phone): Promise<boolean> {
  const fields = isModal(phone.front()) ? phone.all(isField) : [];
  for (const field of fields) await phone.writeIn(field, '1');
  if (fields.length === 0) return false;
  await phone.goBack();
  if (phone.find(DROP)) await phone.press(DROP);
  return true;
}

/** Whether all that is pressed on the way was there. */
export async function follow(phone: Phone, [page = '', ...presses]: Way): Promise<boolean> {
  await goHome(phone);
  phone.openNotification({ type: 'navigate', where: page });
  await phone.pass(1500);
  for (const name of presses) {
    if (!(await phone.pass(5000, () => phone.find(name) !== undefined))) return false;
    await phone.press(name);
  }
  return true;
}

/**
 * Presses each control of a page, and of the windows that it opens. Rows of one list count as one control, and so does
 * one that has been pressed on another page (`pressed`). `look` is called after each press.
 */
export async function pressAll(
  phone: Phone,
  start: Way,
  pressed: Set<string>,
  look: (way: Way) => Promise<void>,
) {
  const ways = [start];
  const place = () => [phone.pageName(), ...phone.layers().map(({ tag }) => tag)].join();
  for (let way = ways.shift(); way; way = ways.shift()) {
    if (!(await follow(phone, way))) continue;
    let from: string | undefined = place();
    // Before a press there ends what it is about.
    if (await leaveWritten(phone)) {
      await look([...way, 'written and left']);
      from = undefined;
    }
    for (;;) {
      if (from === undefined) {
        // What was done meanwhile may have taken it away.
        if (!(await follow(phone, way))) break;
        from = place();
      }
      const next = controlsOf(phone).find(({ kind }) => !pressed.has(kind) && !ENDS.test(kind));
      if (!next) break;
      pressed.add(next.kind);
      const beyond = [...way, next.name];
      await phone.press(next.name);
      await look(beyond);
      if (place() === from) continue;
      if (phone.layers().length > 1) ways.push(beyond);
      from = undefined;
    }
  }
}
