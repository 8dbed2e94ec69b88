/*
 * Runs `savedEdits` against a server made of plain variables, to show that edits are sent,
 * repeated, kept over restarts or given up without the screen and the server drifting apart.
 * `teams.save` leads to `request`, which draws a fate, changes `server` at once and leaves its
 * reply in `replies` until a test calls it, so that tests decide the order of replies and how long
 * a request hangs. `shown` is what the person sees, with edits laid over it before they are saved.
 * Time moves only through the fake clock. The app's store and `teams` last for all tests, so
 * `start` and `dropWaitingEdits` must clear what one leaves for the next.
 */
import fc from 'fast-check';
import { storage } from '@/platform/storage';
import { setShowSnackbar, setSignInModal } from '@/store/slices/appGeneral';
import { expireCredentials, setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { editOptimistically } from './optimisticEdit';
import { hasChange, savedEdits } from './savedEdits';
import { dropWaitingEdits, resumeKeptEdits, saveWaitingEdits } from './unsavedEdits';
import { updateDraft } from './updateDraft';

/**
 * An edit is a team with only the changed fields beside its `id`, so it can be spread over the
 * record. A `note` makes an edit one that gets a request of its own.
 */
interface Team {
  id: string;
  name?: string;
  price?: number;
  note?: string;
}

/**
 * What becomes of a request: "lost" is carried out and "missing" is not, and neither has a reply. A proxy may send its
 * own page in place of one.
 */
type Fate = 'saved' | 'refused' | 'lost' | 'missing' | 'failed' | 'page' | 'missing page';

/**
 * `lost` and `missing` look the same from outside, so only reading the record again can tell
 * whether the change arrived. `page` has a good status with an unreadable body, which leaves that
 * open too.
 */
const errors = {
  refused: { status: 400 },
  lost: { status: 'FETCH_ERROR' },
  missing: { status: 'FETCH_ERROR' },
  failed: { status: 503 },
  page: { status: 'PARSING_ERROR', originalStatus: 200, data: '<!doctype html>' },
  'missing page': { status: 404, data: '\n<html>' },
};

const initial: Team[] = [
  { id: 'a', name: 'Alba', price: 1 },
  { id: 'b', name: 'Bora', price: 1 },
];

let server: Team[];
let shown: unknown;
let sent: Team[];
let replies: (() => void)[];
/**
 * Asked once for each request, except for those with the price that always fails.
 */
let nextFate: () => Fate;
/**
 * Asked when a record is read again. It may also throw, by which a test gives the reading a status
 * of its own, such as 401 or 404.
 */
let isOnline: () => boolean;

const cache = {
  read: () => shown,
  write: (value: unknown) => {
    shown = value;
  },
};

const byId = { type: 'update', findKeys: ['id'] } as const;
const show = (edit: Team) => editOptimistically(cache, (all) => updateDraft(all, byId, edit));

/** The store tells whoever listens, as of every reply. */
function readAll() {
  // A copy, so that edits laid over the screen never reach the server's records. It also wipes out
  // the edits shown so far, which have to be put back after the action below.
  shown = structuredClone(server);
  store.dispatch({ type: 'read' });
}

/**
 * Requests with this price fail whatever `nextFate` would say. The random edits stay at 99 or
 * below and so never meet it.
 */
const INDIGESTIBLE = 500;

function request(edit: Team) {
  const fate = edit.price === INDIGESTIBLE ? 'failed' : nextFate();
  sent.push(edit);
  const again = show(edit);
  if (fate === 'saved' || fate === 'lost') {
    // The change is made when the request is sent, not when its reply is let go, so a record read
    // in between already has it.
    server = server.map((team) => (team.id === edit.id ? { ...team, ...edit } : team));
  }
  // Settles only when a test calls the function put into `replies`. A reply that is never called
  // is a request that hangs.
  const reply = new Promise<void>((resolve, reject) =>
    replies.push(() => {
      // The screen is put right before the promise settles, so whoever waits for the reply finds
      // the cache already confirmed or undone.
      if (fate === 'saved') again.confirm();
      else again.undo();
      if (fate === 'saved') resolve();
      else reject(errors[fate]);
    }),
  );
  // As much of a dispatched RTK Query mutation as is needed here. `abort` does nothing, so the
  // reply of an aborted request can still arrive.
  return { arg: { endpointName: 'update' }, abort() {}, unwrap: () => reply };
}

const teams = savedEdits<Team>({
  name: 'roster',
  // Together with the name above, this gives the mark of a waiting edit, such as `roster a`.
  recordOf: ({ id }) => id,
  show: (edit) => [show(edit)],
  isSentAlone: ({ note }) => note !== undefined,
  save: (edit, send) => send(() => request(edit)),
  // Tells whether an edit has arrived after a request without a clear end. It rejects when the
  // record can't be read, which is not the same as `false`: that means the record was read and
  // lacks the change.
  async isSaved(edit) {
    if (!isOnline()) throw { status: 'FETCH_ERROR' };
    readAll();
    return hasChange(
      server.find(({ id }) => id === edit.id),
      edit,
    );
  },
});

/**
 * Lets promises and timers that are due run, without moving the clock on.
 */
const turn = () => jest.advanceTimersByTimeAsync(0);
const message = () => store.getState().appGeneral.showSnackbar;

/**
 * Oldest first, and including requests that are sent only because of an earlier reply in this
 * loop.
 */
async function replyToAll() {
  while (replies.length > 0) {
    replies.shift()?.();
    await turn();
  }
}

/**
 * The fates go to the requests in the order in which they are sent; once they are used up, every
 * further request is saved.
 */
function start(...fates: Fate[]) {
  server = structuredClone(initial);
  shown = structuredClone(initial);
  sent = [];
  replies = [];
  nextFate = () => fates.shift() ?? 'saved';
  isOnline = () => true;
  store.dispatch(setShowSnackbar(false));
  store.dispatch(setSignInModal(false));
}

beforeEach(() => {
  jest.useFakeTimers();
  start();
});
afterEach(() => {
  // An edit that still waits would otherwise go out in the next test and use up one of its fates.
  dropWaitingEdits();
  jest.useRealTimers();
});

type Step = { do: 'edit'; edit: Team } | { do: 'reply'; which: number } | { do: 'leave' } | { do: 'read' };

/**
 * Half of the steps are edits, as 4 of the 8 parts of the weight. Edits with a price can be joined
 * with others, while those with a note go alone, so both ways of sending get mixed.
 */
const steps = fc.array(
  fc.oneof(
    {
      weight: 4,
      arbitrary: fc.record({
        do: fc.constant('edit' as const),
        edit: fc.oneof(
          fc.record({ id: fc.constantFrom('a', 'b'), price: fc.nat(99) }),
          fc.record({ id: fc.constantFrom('a', 'b'), name: fc.string(), note: fc.string() }),
        ),
      }),
    },
    { weight: 3, arbitrary: fc.record({ do: fc.constant('reply' as const), which: fc.nat(9) }) },
    { weight: 1, arbitrary: fc.record({ do: fc.constantFrom('leave' as const, 'read' as const) }) },
  ),
  { maxLength: 14 },
);
/**
 * All fates but `refused`: however often they come up, an edit that is sent again is saved in the
 * end.
 */
const poorLine: Fate[] = ['saved', 'lost', 'missing', 'failed', 'page', 'missing page'];

test.each<[string, Fate[]]>([
  ['the server has all of it', poorLine],
  ['the screens are as the server has it, though it refuses some', [...poorLine, 'refused']],
])('whatever is edited and lost in whatever order, in the end %s', async (_, possible) => {
  const fates = fc.infiniteStream(fc.constantFrom(...possible));
  await fc.assert(
    fc.asyncProperty(steps, fates, fc.infiniteStream(fc.boolean()), async (planned, fate, network) => {
      // Jest's `beforeEach` runs once for the test, not for each of the 500 runs, so every run has
      // to start afresh by itself.
      start();
      nextFate = () => fate.next().value;
      isOnline = () => network.next().value;
      const saved: Promise<boolean>[] = [];
      // A reply step takes any of the waiting replies, so they can arrive out of order. With
      // `which` 7 and three waiting, 7 % 3 picks the second; with none waiting, 7 % 1 is 0,
      // nothing is cut out and the step does nothing.
      for (const step of planned as Step[]) {
        if (step.do === 'edit') saved.push(teams.save(step.edit));
        else if (step.do === 'leave') saveWaitingEdits();
        else if (step.do === 'read') readAll();
        else replies.splice(step.which % (replies.length || 1), 1)[0]?.();
        await turn();
      }
      await replyToAll();
      isOnline = () => true;
      const areSettled = jest.fn();
      Promise.all(saved).then(areSettled);
      // Fates stay random after the line is back, so the number of further rounds is not known
      // beforehand. The loop ends only once every `save` has settled, be it with true or false.
      while (areSettled.mock.calls.length === 0) {
        await jest.advanceTimersByTimeAsync(20_000);
        await replyToAll();
      }
      expect(shown).toEqual(server);
      expect(store.getState().appGeneral.waitingEdits).toEqual([]);
      // Which edits were refused is not recorded, so with refusals the server can only be compared
      // with the screen.
      if (possible.includes('refused')) return;
      const edits = (planned as Step[]).flatMap((step) => (step.do === 'edit' ? step.edit : []));
      // Lays each team's edits over it in the order in which they were made. Of prices 5 and then
      // 7, 7 has to stand, while a name from an edit in between stays.
      expect(server).toEqual(
        initial.map((team) => Object.assign({ ...team }, ...edits.filter(({ id }) => id === team.id))),
      );
    }),
    { numRuns: 500 },
  );
});

test('edits with requests of their own go out in order, and what one shows does not cover the next', async () => {
  start('saved', 'refused');
  const edits = ['one', 'two', 'three'].map((note) => ({ id: 'a', note }));
  const saved = edits.map(teams.save);
  // One more request goes out after each reply, never two at a time, while the screen shows the
  // newest note throughout.
  for (const count of [1, 2, 3]) {
    await turn();
    expect(sent).toEqual(edits.slice(0, count));
    expect(shown).toMatchObject([{ note: 'three' }, {}]);
    replies.shift()?.();
  }
  expect(await Promise.all(saved)).toEqual([true, false, true]);
  expect(shown).toEqual(server);
  // `two` was refused, but `three` sets the same field anyway, so there is nothing to tell the
  // person.
  expect(message()).toBe(false);
});

test('what waits when somebody signs out overtakes a request that takes its time, with what that one carries', async () => {
  start('missing');
  const first = teams.save({ id: 'a', price: 2, name: 'Alba' });
  const second = teams.save({ id: 'a', price: 3 });
  const other = teams.save({ id: 'b', price: 4 });
  const isDone = jest.fn();
  saveWaitingEdits().then(isDone);
  await turn();
  expect(sent).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1000);
  // The third request leaves while the first is still unanswered. Since the fate of that one is
  // unknown, its name is sent along with the newer price; without it, `Alba` would be lost, as the
  // first never arrives.
  expect(sent).toEqual([
    { id: 'a', price: 2, name: 'Alba' },
    { id: 'b', price: 4 },
    { id: 'a', price: 3, name: 'Alba' },
  ]);
  expect(isDone).not.toHaveBeenCalled();
  await replyToAll();
  expect(await Promise.all([first, second, other])).toEqual([true, true, true]);
  expect(isDone).toHaveBeenCalled();
});

test('what is read while edits are under way does not hide them', async () => {
  start('saved', 'refused');
  teams.save({ id: 'a', price: 2 });
  teams.save({ id: 'b', price: 3 });
  teams.save({ id: 'b', price: 4, name: 'Brezza' });
  // A change made elsewhere. The next read has to bring it in and still show the edits on top, for
  // `b` the price 4 and not 3.
  server = server.map((team) => ({ ...team, note: 'Nuova' }));
  readAll();
  await turn();
  expect(shown).toEqual([
    { id: 'a', name: 'Alba', price: 2, note: 'Nuova' },
    { id: 'b', name: 'Brezza', price: 4, note: 'Nuova' },
  ]);
  await replyToAll();
  expect(shown).toEqual(server);
});

test('a dead network holds up a restart for a few seconds only', async () => {
  teams.save({ id: 'a', price: 2 });
  const isDone = jest.fn();
  // No reply is ever let go, so only a limit on the waiting can make this resolve.
  saveWaitingEdits().then(isDone);
  await jest.advanceTimersByTimeAsync(5000);
  expect(isDone).toHaveBeenCalled();
});

test.each<[Fate[], isSaved: boolean, isTold: boolean]>([
  [['saved'], true, false],
  [['refused'], false, true],
  [['lost'], true, false],
  [['missing', 'saved'], true, false],
  [['missing', 'refused'], false, true],
])(
  'an edit whose requests are %j: the caller learns it, and the person if it is gone',
  async (fates, ...expected) => {
    start(...fates);
    const isSaved = teams.save({ id: 'a', price: 2 });
    // The clock does not move here, so the reading after a lost reply and the second request both
    // have to come without a pause.
    await replyToAll();
    expect([await isSaved, Boolean(message())]).toEqual(expected);
  },
);

const marked = () => store.getState().appGeneral.waitingEdits;

test('edits without a line stay shown and marked for hours, and go out within seconds once it is back', async () => {
  // The third fate is a trap: a request too many would be refused, and one of the results below
  // would be false.
  start('missing', 'saved', 'refused');
  isOnline = () => false;
  const saved = [teams.save({ id: 'a', price: 2 }), teams.save({ id: 'a', name: 'Brezza' })];
  await replyToAll();
  saved.push(teams.save({ id: 'a', price: 3 }));
  await jest.advanceTimersByTimeAsync(5 * 3_600_000);
  expect(shown).toMatchObject([{ name: 'Brezza', price: 3 }, initial[1]]);
  expect(marked()).toEqual(['roster a']);
  // As long as the record can't be read, the edit is not sent again, since it may have arrived.
  expect(sent).toHaveLength(1);

  isOnline = () => true;
  await jest.advanceTimersByTimeAsync(20_000);
  await replyToAll();
  expect(await Promise.all(saved)).toEqual([true, true, true]);
  expect(sent.slice(1)).toEqual([{ id: 'a', price: 3, name: 'Brezza' }]);
  expect(shown).toEqual(server);
  expect(marked()).toEqual([]);
});

test('an edit whose request hangs waits as soon as the browser knows that the line is gone', async () => {
  const isSaved = teams.save({ id: 'a', price: 2 });
  await turn();
  expect(marked()).toEqual([]);
  // RTK Query's own action for a lost connection, dispatched by hand. The request is still without
  // a reply, so the mark comes from this action alone.
  store.dispatch({ type: '__rtkq/offline' });
  await turn();
  expect(marked()).toEqual(['roster a']);
  store.dispatch({ type: '__rtkq/online' });
  await replyToAll();
  expect(await isSaved).toBe(true);
  expect(marked()).toEqual([]);
});

test('an edit outlives the sign-in, for which the person is asked again', async () => {
  start('missing', 'saved');
  let isExpired = true;
  isOnline = () => {
    if (isExpired) throw { status: 401 };
    return true;
  };
  store.dispatch(setCredentials({ token: 'old' }));
  store.dispatch(expireCredentials());
  const isSaved = teams.save({ id: 'a', price: 2 });
  await replyToAll();
  expect(store.getState().appGeneral.signInModal).toBe(true);
  isExpired = false;
  store.dispatch(setCredentials({ token: 'new' }));
  // The clock stands still, so it is the new sign-in that sets the edit going and not a timer.
  await turn();
  await replyToAll();
  expect(await isSaved).toBe(true);
  expect(shown).toEqual(server);
});

async function passMinutes(minutes: number) {
  // Six steps of ten seconds to the minute. Replies are let go after each, or the first request
  // would hang and no further attempt would follow.
  for (let left = minutes * 6; left > 0; left--) {
    await jest.advanceTimersByTimeAsync(10_000);
    await replyToAll();
  }
}

/**
 * The middle part of the token holds the user's id, which has to match the `user_id` of the kept
 * lists for them to be taken up.
 */
function signInAda() {
  const claims = btoa(JSON.stringify({ sub: 'ada' }));
  store.dispatch(setCredentials({ token: `h.${claims}.s` }));
}

const keptLists = () => storage.getAllKeys().filter((key) => key.startsWith('waiting_edits'));

test.each<Fate>(['failed', 'page', 'missing page'])(
  'edits wait for as long as all of their kind end so, though they can be read: %s',
  async (fate) => {
    nextFate = () => fate;
    // Odd prices go to `a` and even ones to `b`, so the last edits are 11 for `a` and 10 for `b`.
    const saved = Array.from({ length: 12 }, (_, price) => teams.save({ id: price % 2 ? 'a' : 'b', price }));
    await passMinutes(15);
    nextFate = () => 'saved';
    await passMinutes(1);
    expect(await Promise.all(saved)).toEqual(saved.map(() => true));
    expect(server.map(({ price }) => price)).toEqual([11, 10]);
    expect(shown).toEqual(server);
  },
);

test('edits wait for as long as overloaded services save only one in thirteen', async () => {
  server = Array.from({ length: 40 }, (_, number) => ({ id: `${number}`, price: 1 }));
  readAll();
  let requests = 0;
  // In a first round of 40 requests only the 13th, 26th and 39th are saved. All 40 need at least
  // 520, and none may be given up on the way.
  nextFate = () => (++requests % 13 === 0 ? 'saved' : 'failed');
  const saved = server.map(({ id }) => teams.save({ id, price: 2 }));
  await passMinutes(30);
  expect(await Promise.all(saved)).toEqual(saved.map(() => true));
});

test('what is left of an edit does not cover a later one while there is no line', async () => {
  start('failed', 'saved');
  teams.save({ id: 'a', name: 'Brezza', price: 2 });
  await turn();
  teams.save({ id: 'a', price: 3, note: 'Nuova' });
  teams.save({ id: 'a', price: 4 });
  replies.shift()?.();
  await turn();
  isOnline = () => false;
  await replyToAll();
  expect(sent).toHaveLength(2);
  // The three edits set the price to 2, 3 and 4. The last one has to stay on top, beside the name
  // from the first and the note from the second.
  expect(shown).toMatchObject([{ name: 'Brezza', price: 4, note: 'Nuova' }, {}]);
});

test('of a refusal the person is told, though an older edit that the services fail on is still to be saved', async () => {
  const fates: Fate[] = ['failed', 'failed', 'refused'];
  nextFate = () => fates.shift() ?? 'failed';
  teams.save({ id: 'a', price: 2 });
  await replyToAll();
  store.dispatch(setShowSnackbar(false));
  const isSaved = teams.save({ id: 'a', price: 3 });
  await passMinutes(1);
  expect(await isSaved).toBe(false);
  expect(message()).toMatchObject({ message: 'change_refused_text' });
  // Back to 2 and not to 1: only the refused edit is taken back, while the older one still waits
  // and stays shown.
  expect(shown).toMatchObject([{ price: 2 }, {}]);
});

test('an edit that the services can’t digest holds up none, and is given up once they have saved others, over restarts too', async () => {
  signInAda();
  const isSaved = jest.fn();
  teams.save({ id: 'a', price: INDIGESTIBLE }).then(isSaved);
  await passMinutes(60);
  expect(isSaved).not.toHaveBeenCalled();

  async function saveOthers(count: number) {
    for (let number = 0; number < count; number++) {
      teams.save({ id: number % 2 ? 'a' : 'b', name: `Name ${number}` });
      await turn();
      await replyToAll();
      await passMinutes(1);
      // Index 0 is `a`, the record with the edit that can't be saved. Its names arrive all the
      // same, so they are not sent together with that price.
      expect(server[number % 2 ? 0 : 1]?.name).toBe(`Name ${number}`);
    }
  }
  await saveOthers(6);
  // The list as it is after six saved others, which are not yet enough to give the edit up. It is
  // put back further down to play a restart at this point.
  const kept = storage.getString(keptLists()[0] as 'waiting_edits 1');
  expect(isSaved).not.toHaveBeenCalled();
  store.dispatch(setShowSnackbar(false));
  await saveOthers(6);
  expect(isSaved).toHaveBeenCalledWith(false);
  expect(message()).toMatchObject({ message: 'change_refused_text' });
  expect(shown).toEqual(server);

  storage.set('waiting_edits 1', kept ?? '');
  await resumeKeptEdits(async () => {});
  await saveOthers(6);
  // Six others were not enough before, so the edit is gone after six more only because the kept
  // list carries the count over the restart.
  expect(keptLists()).toEqual([]);
});

/**
 * A list as a tab leaves it in storage. The entry in `notes` belongs to the edit at the same place
 * in `edits`.
 */
const made = (madeAt: number, edit: Team) =>
  JSON.stringify({ user_id: 'ada', edits: { roster: [edit] }, notes: { roster: [{ madeAt }] } });

test('of two tabs that waited with an edit of the same record, the one made last stands', async () => {
  signInAda();
  storage.set('waiting_edits 1', made(20, { id: 'a', price: 20 }));
  storage.set('waiting_edits 2', made(10, { id: 'a', price: 10 }));
  await resumeKeptEdits(async () => {});
  await turn();
  await replyToAll();
  // The first list holds the later edit, so the order is taken from `madeAt` and not from the
  // keys.
  expect(server[0]?.price).toBe(20);

  start('missing', 'missing');
  storage.set('waiting_edits 3', made(Date.now() - 1, { id: 'a', price: 30 }));
  const isSaved = teams.save({ id: 'a', price: 40 });
  await turn();
  await replyToAll();
  await jest.advanceTimersByTimeAsync(6000);
  // Both requests went missing. While the other tab's list with the older edit is there, six
  // seconds bring no third one; it comes within half a second of the list's removal.
  expect(sent).toHaveLength(2);
  storage.remove('waiting_edits 3');
  await jest.advanceTimersByTimeAsync(500);
  await replyToAll();
  expect(await isSaved).toBe(true);
});

test('of two edits the later one stands at the next start, though the clock was set back between them', async () => {
  signInAda();
  start('missing');
  isOnline = () => false;
  teams.save({ id: 'a', price: 20 });
  // By the clock alone, the edit to 30 would now be an hour older than the one to 20, and would
  // lose at the next start.
  jest.setSystemTime(Date.now() - 3_600_000);
  teams.save({ id: 'a', price: 30 });
  const kept = storage.getString(keptLists()[0] as 'waiting_edits 1');
  dropWaitingEdits();
  isOnline = () => true;
  storage.set('waiting_edits 1', kept ?? '');
  await resumeKeptEdits(async () => {});
  await turn();
  await replyToAll();
  expect(server[0]?.price).toBe(30);
});

test('what is saved takes the place of older edits that closed tabs have left, but not of others', async () => {
  signInAda();
  storage.set('waiting_edits 1', made(1, { id: 'a', price: 30 }));
  storage.set('waiting_edits 2', made(2, { id: 'a', name: 'Brezza' }));
  storage.set('waiting_edits 3', made(3, { id: 'b', price: 31 }));
  storage.set('waiting_edits 4', made(Date.now() + 1, { id: 'a', note: 'Later' }));
  teams.save({ id: 'a', price: 40 });
  await turn();
  await replyToAll();
  // Only the first list goes: same record, same field and older. The others hold another field,
  // another record and a later edit.
  expect(keptLists().sort()).toEqual(['waiting_edits 2', 'waiting_edits 3', 'waiting_edits 4']);
  await resumeKeptEdits(async () => {});
  await turn();
  await replyToAll();
  expect(server).toEqual([
    { id: 'a', name: 'Brezza', price: 40, note: 'Later' },
    { id: 'b', name: 'Bora', price: 31 },
  ]);
});

test('what is typed before the last run’s edits are sent again stands', async () => {
  signInAda();
  storage.set('waiting_edits 1', made(1, { id: 'a', price: 30 }));
  teams.save({ id: 'a', price: 40 });
  await resumeKeptEdits(async () => {});
  await turn();
  expect(shown).toMatchObject([{ price: 40 }, {}]);
  await replyToAll();
  await turn();
  await replyToAll();
  expect(server[0]?.price).toBe(40);
  expect(shown).toEqual(server);
});

test('of what an earlier run has kept, an odd edit takes no other one along', async () => {
  signInAda();
  // A list without `notes` under a key without a number has to be taken up as well.
  const edits = { roster: [null, { id: 'a', price: 5 }] };
  storage.set('waiting_edits', JSON.stringify({ user_id: 'ada', edits }));
  await resumeKeptEdits(async () => {});
  await turn();
  await replyToAll();
  expect(server[0]?.price).toBe(5);
  expect(keptLists()).toEqual([]);
});

test('an edit is refused after hours without a line: the person is told then', async () => {
  start('missing', 'refused');
  isOnline = () => false;
  const isSaved = teams.save({ id: 'a', price: 2 });
  await replyToAll();
  await jest.advanceTimersByTimeAsync(3_600_000);
  store.dispatch(setShowSnackbar(false));
  isOnline = () => true;
  store.dispatch({ type: '__rtkq/unfocused' });
  // Coming back to the page is what starts the next attempt, as no time passes after it.
  store.dispatch({ type: '__rtkq/focused' });
  await turn();
  await replyToAll();
  expect(await isSaved).toBe(false);
  expect(shown).toEqual(initial);
  expect(message()).toMatchObject({ message: 'change_refused_text' });
});

test('a record that is gone is not asked for again and again', async () => {
  start('lost');
  const read = jest.fn(() => {
    throw { status: 404 };
  });
  isOnline = read;
  teams.save({ id: 'a', price: 2 });
  await replyToAll();
  await jest.advanceTimersByTimeAsync(3_600_000);
  // `isOnline` is asked only when the record is read, so one call in an hour means one reading.
  expect(read).toHaveBeenCalledTimes(1);
});

test('after a sign-out nothing is sent, taken back or told any more, and the next person’s edits are saved', async () => {
  start('refused');
  const first = teams.save({ id: 'a', price: 2 });
  const second = teams.save({ id: 'a', price: 3 });
  dropWaitingEdits();
  // Stands for the cache being emptied at sign-out. The refusal of the first request arrives after
  // this, and undoing its edit must not disturb what the next person sees.
  shown = structuredClone(initial);
  const ofNextPerson = teams.save({ id: 'a', price: 9 });
  await turn();
  await replyToAll();
  expect(await Promise.all([first, second, ofNextPerson])).toEqual([false, false, true]);
  expect(sent.map(({ price }) => price)).toEqual([2, 9]);
  expect(shown).toEqual(server);
  expect(message()).toBe(false);
});
