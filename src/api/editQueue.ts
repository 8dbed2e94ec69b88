import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { deepEqual } from 'fast-equals';
import { crashReporter } from '@/platform/crashReporter';
import { type RootState, store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { isBroken, isFinal, isUnreachable } from './isFinal';
import { changeKeptElsewhere, type EditName, type KeptEdit, keptElsewhere } from './keptEdits';
import { lineBack } from './lineBack';
import { type ShownEdit, showAgain } from './optimisticEdit';
import { askForSignIn, markWaiting, noteEdits } from './unsavedEdits';

/** A request without an answer counts as one without a line after so many ms, though it may hang for longer. */
const LONGEST_SILENCE = 10_000;

/** How long an edit lets an older one of another tab go first, and how often it looks, in ms. */
const LONGEST_TURN = 5000;
const BETWEEN_LOOKS = 500;

/**
 * Services that fail on an edit may fail on all of its kind, or on most, for hours: then it waits. Only when they fail
 * on it just after they have saved another one, it may be the edit itself that they can't digest. After so many times
 * nobody calls it bad luck.
 */
const MOST_DOUBTS = 10;

/** Endpoints that have saved the last edit that they were sent. */
const working = new Set<string>();

/** Failures are numbered: clocks can be set. */
let failuresSoFar = 0;

interface Sent<Reply> {
  arg: { endpointName: string };
  abort(): void;
  unwrap(): Promise<Reply>;
}

/** Sends a request of the query layer, for as long as the edit is to be saved by it. */
type Send = <Reply>(request: ThunkAction<Sent<Reply>, RootState, unknown, UnknownAction>) => Promise<Reply>;

interface Sending {
  /** An earlier request for some of it had no reply, so the server may have that whatever becomes of this one. */
  isPartlySent?: boolean;
  /** The app is being left: only what is sent before anything is waited for arrives for sure. */
  isLeaving?: boolean;
}

export interface EditRules<Edit> {
  name: EditName;
  /** What the edit belongs to: one request at a time goes out for each record. */
  recordOf(edit: Edit): string;
  /** Both in one, where the later one wins. By default its members are laid over the earlier one's. */
  merge?(earlier: Edit, later: Edit): Edit;
  /**
   * Shows the edit before the server has it, by a function that is applied to each later reply too. The request may
   * show it as well: twice must look like once.
   */
  show?(edit: Edit): readonly ShownEdit[];
  /** Rejects when the server refuses the edit. It may be sent twice: say what is new, not by how much. */
  save(edit: Edit, send: Send, sending: Sending): Promise<unknown>;
  /** Whether the edit gets a request of its own, so that it is not refused for the sake of another one. */
  isSentAlone?(edit: Edit): boolean;
  /** Reads the record from the server, and tells whether that has the edit after all. */
  isSaved(edit: Edit): Promise<boolean>;
  /** Whether an edit was refused because what it belongs to is there no more: then nobody misses it. */
  isGone?(edit: Edit, reason: FetchBaseQueryError): Promise<boolean>;
  /** What the person reads when the edit is refused, where more can be said than that a change was not saved. */
  refusalText?(edit: Edit): string | undefined;
}

interface Pending<Edit> extends KeptEdit<Edit> {
  shown: readonly ShownEdit[];
  /** Whoever wants to know whether the server has it in the end. */
  waiters: ((isSaved: boolean) => void)[];
  isPartlySent?: boolean;
  /** The last time that the services failed on it. Since then it goes by itself, and lets others pass. */
  failure?: number;
}

/** What is on its way. */
interface Attempt {
  stop: AbortController;
  /** The endpoint that the edit was sent to. */
  sentTo?: string;
  isLeaving?: boolean;
}

type Outcome = 'saved' | 'refused' | 'gone' | 'unanswered' | 'stopped';

export type EditQueue<Edit extends object> = ReturnType<typeof openQueue<Edit>>;

/**
 * Saves the edits of one record. `onEnd` is called when the services have accepted or refused all of them: whoever
 * edits the record again opens another queue.
 */
export function openQueue<Edit extends object>(rules: EditRules<Edit>, onEnd: () => void) {
  const { merge = (earlier, later) => ({ ...earlier, ...later }), show = () => [] } = rules;
  /** In the order in which they were made. */
  let pending: Pending<Edit>[] = [];
  /** There is none while everything waits for a line. */
  let underWay: Attempt | undefined;
  let isWaiting = false;
  /** The next attempt may be the last one before the app ends. */
  let isLeaving = false;
  let end: Promise<void> | undefined;

  const isAlone = (one: Pending<Edit>) => Boolean(one.failure) || Boolean(rules.isSentAlone?.(one.edit));
  const isSaved = (edit: Edit) => known(rules.isSaved(edit));
  const inOne = (going: readonly Pending<Edit>[]) =>
    going.map(({ edit }) => edit).reduce((earlier, later) => merge(earlier, later));

  const madeAfter = (going: readonly Pending<Edit>[]) =>
    pending.slice(pending.findLastIndex((one) => going.includes(one)) + 1);

  function add(edit: Edit, onEnd: (isSaved: boolean) => void) {
    // Clocks can be set back.
    const madeAt = Math.max(Date.now(), (pending.at(-1)?.madeAt ?? 0) + 1);
    pending.push({ edit, madeAt, shown: show(edit), waiters: [onEnd] });
    end ??= saveAll();
  }

  /** The server may have what an earlier run of the app was to save, and the person may have gone on since. */
  function resume({ edit, madeAt, doubts }: KeptEdit<Edit>) {
    const later = pending.filter((one) => one.madeAt > madeAt);
    const earlier = pending.filter((one) => !later.includes(one));
    const failure = doubts && ++failuresSoFar;
    const resumed = { edit, madeAt, doubts, failure, shown: show(edit), waiters: [], isPartlySent: true };
    pending = [...earlier, resumed, ...later];
    showOnTop(later);
    end ??= saveAll();
  }

  async function saveAll() {
    for (let failures = 0; pending.length > 0; ) {
      const going = next();
      const outcome = await attempt(going);
      if (outcome === 'stopped' || pending.length === 0) continue;
      failures = outcome === 'unanswered' ? failures + 1 : 0;
      if (outcome !== 'unanswered') settle(going, outcome);
      // A single answer may get lost on any line.
      if (failures < 2) continue;
      awaitLine();
      askForSignIn();
      await lineBack(failures - 2);
      await letOlderFirst();
    }
    onEnd();
  }

  /** Whether another tab's edit is of this record. */
  function isOurs({ edit }: KeptEdit): boolean {
    const [first] = pending;
    try {
      return first !== undefined && rules.recordOf(edit as Edit) === rules.recordOf(first.edit);
    } catch {
      return false;
    }
  }

  /** Two tabs may have waited with edits of the record: what the person made last is to stand. */
  async function letOlderFirst() {
    for (let left = LONGEST_TURN; left > 0; left -= BETWEEN_LOOKS) {
      const elsewhere = keptElsewhere(rules.name).filter(isOurs);
      const last = pending.at(-1)?.madeAt ?? 0;
      if (elsewhere.length === 0 || elsewhere.some(({ madeAt }) => madeAt > last)) return;
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS));
    }
  }

  /** What goes out in one request. Those on which the services have failed take turns, after all others. */
  function next(): readonly Pending<Edit>[] {
    const turns = pending.map(({ failure = 0 }) => failure);
    const others = pending.slice(turns.indexOf(Math.min(...turns)));
    const alone = isLeaving ? -1 : others.findIndex(isAlone);
    return alone < 0 ? others : others.slice(0, Math.max(alone, 1));
  }

  async function attempt(going: readonly Pending<Edit>[]): Promise<Outcome> {
    const present: Attempt = { stop: new AbortController(), isLeaving };
    isLeaving = false;
    underWay = present;
    const isStopped = new Promise<Outcome>((resolve) => {
      present.stop.signal.addEventListener('abort', () => resolve('stopped'));
    });
    const silence = setTimeout(awaitLine, LONGEST_SILENCE);
    const outcome = await Promise.race([carryOut(going, present), isStopped]);
    clearTimeout(silence);
    underWay = undefined;
    return outcome;
  }

  async function carryOut(going: readonly Pending<Edit>[], present: Attempt): Promise<Outcome> {
    const edit = inOne(going);
    // One that lets this one pass may have arrived, too.
    const isPartlySent = pending.some((one) => one.isPartlySent);
    const { stop } = present;
    const send: Send = async (request) => {
      if (stop.signal.aborted) throw new Error('The edit goes out in another way, or not at all');
      for (const one of going) one.isPartlySent = true;
      const sent = store.dispatch(request);
      present.sentTo = sent.arg.endpointName;
      stop.signal.addEventListener('abort', () => sent.abort());
      // The request may show its edit again, over what was edited since.
      showOnTop(madeAfter(going));
      const reply = await sent.unwrap();
      working.add(present.sentTo);
      return reply;
    };
    try {
      if (isPartlySent && !present.isLeaving && (await isSaved(edit))) return 'saved';
      await rules.save(edit, send, { isPartlySent, isLeaving: present.isLeaving });
      return 'saved';
    } catch (error) {
      if (stop.signal.aborted) return 'stopped';
      const reason = error as FetchBaseQueryError;
      if (present.sentTo && isBroken(reason)) {
        // A proxy may send its own page for a record that is there no more.
        const isGone = await rules.isGone?.(edit, reason).catch(() => false);
        return isGone ? 'gone' : afterFailure(going, reason, present.sentTo);
      }
      if (isUnreachable(reason)) return 'unanswered';
      return lookAfterRefusal(edit, reason, isPartlySent || isFinal(reason, 'mutation'));
    }
  }

  /** Another try may succeed, unless it is the edit itself that the services can't digest. */
  function afterFailure(
    going: readonly Pending<Edit>[],
    reason: FetchBaseQueryError,
    endpoint: string,
  ): Outcome {
    const isDoubtful = working.delete(endpoint);
    for (const one of going) {
      if (isDoubtful) one.doubts = (one.doubts ?? 0) + 1;
      one.failure = ++failuresSoFar;
    }
    if (isDoubtful) noteEdits();
    if (going.every(({ doubts = 0 }) => doubts < MOST_DOUBTS)) return 'unanswered';
    crashReporter.report('The services fail on an edit', reason);
    return 'refused';
  }

  /** What was sent before may have arrived, and so may what had an unreadable answer. */
  async function lookAfterRefusal(
    edit: Edit,
    reason: FetchBaseQueryError,
    mayHaveArrived?: boolean,
  ): Promise<Outcome> {
    try {
      if (mayHaveArrived && (await isSaved(edit))) return 'saved';
      if (rules.isGone && (await known(rules.isGone(edit, reason)))) return 'gone';
    } catch {
      return 'unanswered';
    }
    crashReporter.report('An edit was not saved', reason);
    return 'refused';
  }

  function settle(going: readonly Pending<Edit>[], outcome: Outcome) {
    const edit = inOne(going);
    if (outcome === 'saved') passOlder(going, edit);
    // What was read a moment ago may lack it.
    if (outcome === 'saved') showAgain(pending.flatMap(({ shown }) => shown));
    const later = madeAfter(going);
    pending = pending.filter((one) => !going.includes(one));
    isWaiting = pending.some(({ failure }) => failure);
    for (const one of going) finish(one, outcome === 'saved');
    noteEdits();
    const isReplaced = later.some((one) => !restOf(edit, one.edit));
    if (outcome === 'refused' && !isReplaced) {
      tellFailure(rules.refusalText?.(edit) ?? 'change_refused_text', true);
    }
  }

  /** What is left to save of an edit once a later one is saved. */
  function restOf(earlier: Edit, later: Edit): Edit | undefined {
    const both = merge(earlier, later);
    if (deepEqual(both, later)) return undefined;
    return deepEqual(both, merge(later, earlier)) ? earlier : both;
  }

  /** Older edits of the record that are still to be saved, here or in another tab, must not undo the saved one. */
  function passOlder(going: readonly Pending<Edit>[], edit: Edit) {
    const later = madeAfter(going);
    for (const one of pending.filter((one) => !going.includes(one) && !later.includes(one))) {
      const rest = restOf(one.edit, edit);
      if (rest === one.edit) continue;
      if (rest) {
        for (const edit of one.shown) edit.undo();
        Object.assign(one, { edit: rest, shown: show(rest) });
        showOnTop(madeAfter([one]));
      } else {
        pending.splice(pending.indexOf(one), 1);
        finish(one, true);
      }
    }
    const madeAt = going.at(-1)?.madeAt ?? 0;
    changeKeptElsewhere(rules.name, (kept) => {
      if (kept.madeAt > madeAt || !isOurs(kept)) return kept;
      const rest = restOf(kept.edit as Edit, edit);
      return rest === kept.edit ? kept : rest && { ...kept, edit: rest };
    });
  }

  function awaitLine() {
    isWaiting = pending.length > 0;
    markWaiting();
  }

  /** An app that is left may never get what is being read: the edit goes out without. */
  function leave() {
    if (underWay && !underWay.sentTo && !underWay.isLeaving) sendAll();
  }

  /** Sends what waits behind a request that may never end, with all that this one carries. */
  function overtake() {
    if (underWay?.sentTo && pending.length > 1) sendAll();
  }

  function sendAll() {
    if (pending.every(({ failure }) => failure)) return;
    isLeaving = true;
    underWay?.stop.abort();
  }

  /** The screens that show them go, too. */
  function drop() {
    for (const { waiters } of pending.splice(0)) for (const resolve of waiters) resolve(false);
    underWay?.stop.abort();
  }

  return {
    add,
    resume,
    leave,
    overtake,
    drop,
    awaitLine,
    isWaiting: () => isWaiting,
    end: () => end,
    /** What a later run of the app has to save if this one can't. */
    edits: (): readonly KeptEdit<Edit>[] =>
      pending.map(({ edit, madeAt, doubts }) => ({ edit, madeAt, doubts })),
    shown: () => pending.flatMap(({ shown }) => shown),
  };
}

/** Lays edits over those that are shown since. */
function showOnTop(later: readonly Pending<unknown>[]) {
  const shown = later.flatMap((one) => one.shown);
  for (const edit of shown) edit.undo();
  showAgain(shown);
}

/** False for what nobody can tell. Rejects only when there is no line to find out. */
const known = (answer: Promise<boolean>) =>
  answer.catch((error) => {
    if (isUnreachable(error)) throw error;
    return false;
  });

function finish({ shown, waiters }: Pending<unknown>, isSaved: boolean) {
  for (const edit of shown) isSaved ? edit.confirm() : edit.undo();
  for (const resolve of waiters) resolve(isSaved);
}
