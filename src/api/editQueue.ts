import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { deepEqual } from 'fast-equals';
import { crashReporter } from '@/platform/crashReporter';
import { type RootState, store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { isFinal, isOddFailure, isUnreachable } from './isFinal';
import { type EditName, type EditNote, type KeptEdit, lastMadeElsewhere } from './keptEdits';
import { lineBack, tryLine, untilDone } from './lineBack';
import { type ShownEdit, showAgain } from './optimisticEdit';
import { askForSignIn, markWaiting, noteEdits } from './unsavedEdits';

/** A request without an answer counts as one without a line after so many ms, though it may hang for longer. */
const LONGEST_SILENCE = 10_000;

/** How long an edit lets an older one of another tab go first, and how often it looks, in ms. */
const LONGEST_TURN = 5000;
const BETWEEN_LOOKS = 500;

/** An edit on which the services fail so often, while they answer others, is given up: some ten minutes of tries. */
const MOST_FAILURES = 30;
/** Tries that follow each other sooner count as one. In ms. */
const BETWEEN_FAILURES = 10_000;

interface Sent<Reply> {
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
  /** Whether a second request would do harm. What waits behind such an edit does so although the app is left. */
  isOnlyOnce?(edit: Edit): boolean;
  /** Reads the record from the server, and tells whether that has the edit after all. */
  isSaved(edit: Edit): Promise<boolean>;
  /** Whether an edit was refused because what it belongs to is there no more: then nobody misses it. */
  isGone?(edit: Edit, reason: FetchBaseQueryError): Promise<boolean>;
  /** What the person reads when the edit is refused, where more can be said than that a change was not saved. */
  refusalText?(edit: Edit): string | undefined;
  /**
   * Whether somebody waits for the end, such as a dialog that holds what was entered, and tells the person by himself
   * when the edit has failed. Without a line it has.
   */
  isAwaited?(edit: Edit): boolean;
}

/** What goes out in one request: an edit, or several in one. */
interface Batch<Edit> extends Pick<EditNote, 'failures'> {
  edit: Edit;
  /** What the person has made, each by itself: another tab may have edited the record in between. */
  made: readonly KeptEdit<Edit>[];
  shown: readonly ShownEdit[];
  /** Whoever wants to know whether the server has it in the end. */
  waiters: ((isSaved: boolean) => void)[];
  isPartlySent?: boolean;
}

/** The first batch on its way. */
interface Attempt {
  stop: AbortController;
  isSent?: boolean;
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
  /** In the order in which they go out. */
  const batches: Batch<Edit>[] = [];
  /** There is none while the first batch waits for a line. */
  let underWay: Attempt | undefined;
  let isWaiting = false;
  /** The next attempt may be the last one before the app ends. */
  let isLeaving = false;
  let end: Promise<void> | undefined;
  let lastFailure = 0;

  const isAwaited = ({ edit }: Pick<Batch<Edit>, 'edit'>) => Boolean(rules.isAwaited?.(edit));
  /** Later edits are not given up with one on which the services fail. */
  const isAlone = (batch: Batch<Edit>) =>
    isAwaited(batch) || Boolean(batch.failures) || Boolean(rules.isSentAlone?.(batch.edit));
  const isSaved = (edit: Edit) => known(rules.isSaved(edit));

  function add(edit: Edit, waiters: Batch<Edit>['waiters']) {
    append({ edit, made: [{ edit, madeAt: Date.now() }], shown: show(edit), waiters });
  }

  /** The server may have what an earlier run of the app was to save. */
  function resume(kept: KeptEdit<Edit>) {
    const { edit, failures } = kept;
    append({ edit, made: [kept], shown: show(edit), waiters: [], isPartlySent: true, failures });
  }

  function append(batch: Batch<Edit>) {
    batches.push(batch);
    // Whoever waits for it wants to know now whether there is a line.
    if (end && isAwaited(batch)) tryLine();
    end ??= saveAll();
  }

  async function saveAll() {
    for (let failures = 0; batches.length > 0; ) {
      const batch = join(countNext());
      const outcome = await attempt(batch);
      // Others may have joined it, or nobody wants it any more.
      if (batches[0] !== batch || outcome === 'stopped') continue;
      failures = outcome === 'unanswered' ? failures + 1 : 0;
      if (failures === 0) settle(outcome);
      // A single answer may get lost on any line.
      if (failures < 2) continue;
      giveUpAwaited();
      if (batches.length === 0) break;
      awaitLine();
      askForSignIn();
      await lineBack(failures - 2);
      await letOlderFirst(batch);
    }
    onEnd();
  }

  /** Two tabs may have waited with edits of the record: what the person made last is to stand. */
  async function letOlderFirst({ edit, made }: Batch<Edit>) {
    const record = rules.recordOf(edit);
    const isOurs = (other: object) => {
      try {
        return rules.recordOf(other as Edit) === record;
      } catch {
        return false;
      }
    };
    for (let left = LONGEST_TURN; left > 0; left -= BETWEEN_LOOKS) {
      const madeElsewhere = lastMadeElsewhere(rules.name, isOurs);
      if (madeElsewhere === 0 || madeElsewhere > (made.at(-1)?.madeAt ?? 0)) return;
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS));
    }
  }

  /** How many go out in one request. */
  function countNext(): number {
    const alone = batches.findIndex(isAlone);
    if (alone < 0) return batches.length;
    // Nobody needs the earlier one any more, on which the services fail.
    return alone === 0 && batches[0]?.failures && isReplaced(batches[0]) ? 2 : Math.max(alone, 1);
  }

  /** Whether the next one changes all that this one did. */
  function isReplaced({ edit }: Batch<Edit>): boolean {
    const next = batches.find((batch) => batch.edit !== edit);
    return next !== undefined && deepEqual(merge(edit, next.edit), next.edit);
  }

  /** Makes one of the first so many. */
  function join(count: number): Batch<Edit> {
    const joined = batches.slice(0, count);
    const [first, ...others] = joined as [Batch<Edit>, ...Batch<Edit>[]];
    if (others.length === 0) return first;
    const batch: Batch<Edit> = {
      edit: others.reduce((all, { edit }) => merge(all, edit), first.edit),
      made: joined.flatMap(({ made }) => made),
      shown: joined.flatMap(({ shown }) => shown),
      waiters: joined.flatMap(({ waiters }) => waiters),
      isPartlySent: joined.some(({ isPartlySent }) => isPartlySent),
    };
    batches.splice(0, count, batch);
    return batch;
  }

  async function attempt(batch: Batch<Edit>): Promise<Outcome> {
    const present: Attempt = { stop: new AbortController(), isLeaving };
    isLeaving = false;
    underWay = present;
    const isStopped = new Promise<Outcome>((resolve) => {
      present.stop.signal.addEventListener('abort', () => resolve('stopped'));
    });
    const silence = setTimeout(awaitLine, LONGEST_SILENCE);
    const outcome = await Promise.race([carryOut(batch, present), isStopped]);
    clearTimeout(silence);
    underWay = undefined;
    return outcome;
  }

  async function carryOut(batch: Batch<Edit>, present: Attempt): Promise<Outcome> {
    const { edit, isPartlySent } = batch;
    const { stop } = present;
    const send: Send = async (request) => {
      if (stop.signal.aborted) throw new Error('The edit goes out in another way, or not at all');
      present.isSent = true;
      batch.isPartlySent = true;
      const sent = store.dispatch(request);
      stop.signal.addEventListener('abort', () => sent.abort());
      // The request may show its edit again, over what was edited since.
      const later = batches.slice(1).flatMap(({ shown }) => shown);
      for (const edit of later) edit.undo();
      showAgain(later);
      return sent.unwrap();
    };
    try {
      if (isPartlySent && !present.isLeaving && (await isSaved(edit))) return 'saved';
      await rules.save(edit, send, { isPartlySent, isLeaving: present.isLeaving });
      return 'saved';
    } catch (error) {
      if (stop.signal.aborted) return 'stopped';
      const reason = error as FetchBaseQueryError;
      if (isUnreachable(reason)) return afterFailure(batch, reason);
      return lookAfterRefusal(batch, reason, isPartlySent || isFinal(reason, 'mutation'));
    }
  }

  /** Another try may succeed, unless it is the edit itself that the services can't digest. */
  function afterFailure(batch: Batch<Edit>, reason: FetchBaseQueryError): Outcome {
    if (!isOddFailure(reason) || Date.now() - lastFailure < BETWEEN_FAILURES) return 'unanswered';
    lastFailure = Date.now();
    batch.failures = (batch.failures ?? 0) + 1;
    if (batch.failures < MOST_FAILURES) {
      noteEdits();
      return 'unanswered';
    }
    crashReporter.report('The services fail on an edit', reason);
    return 'refused';
  }

  /** What was sent before may have arrived, and so may what had an unreadable answer. */
  async function lookAfterRefusal(
    batch: Batch<Edit>,
    reason: FetchBaseQueryError,
    mayHaveArrived?: boolean,
  ): Promise<Outcome> {
    const { edit } = batch;
    try {
      if (mayHaveArrived && (await isSaved(edit))) return 'saved';
      if (rules.isGone && (await known(rules.isGone(edit, reason)))) return 'gone';
    } catch (error) {
      return afterFailure(batch, error as FetchBaseQueryError);
    }
    crashReporter.report('An edit was not saved', reason);
    return 'refused';
  }

  function settle(outcome: Outcome) {
    const [batch] = batches.splice(0, 1) as [Batch<Edit>];
    isWaiting = false;
    finish(batch, outcome === 'saved');
    noteEdits();
    if (outcome === 'refused' && !isReplaced(batch) && !isAwaited(batch)) {
      tellFailure(rules.refusalText?.(batch.edit) ?? 'change_refused_text', true);
    }
  }

  /** Nobody sits before a dialog for as long as there is no line. */
  function giveUpAwaited() {
    for (const batch of batches.filter(isAwaited)) {
      batches.splice(batches.indexOf(batch), 1);
      finish(batch, false);
      // It may have arrived: the screens are right again once there is a line.
      if (batch.isPartlySent) untilDone(() => isSaved(batch.edit));
    }
  }

  function awaitLine() {
    isWaiting = !batches.every(isAwaited);
    markWaiting();
  }

  /** An app that is left may never get what is being read: the edit goes out without. */
  function leave() {
    if (underWay && !underWay.isSent && !underWay.isLeaving) sendAll();
  }

  /** Sends what waits behind a request that may never end, with all that this one carries. */
  function overtake() {
    if (underWay?.isSent && batches.length > 1) sendAll();
  }

  function sendAll() {
    const [first] = batches;
    if (first?.failures || (first?.isPartlySent && rules.isOnlyOnce?.(first.edit))) return;
    join(batches.length);
    isLeaving = true;
    underWay?.stop.abort();
  }

  /** The screens that show them go, too. */
  function drop() {
    for (const { waiters } of batches.splice(0)) for (const resolve of waiters) resolve(false);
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
    edits: () =>
      batches.flatMap(({ made, failures }) =>
        made.filter((one) => !isAwaited(one)).map((one) => ({ ...one, failures })),
      ),
    shown: () => batches.flatMap(({ shown }) => shown),
  };
}

/** False for what nobody can tell. Rejects only when there is no line to find out. */
const known = (answer: Promise<boolean>) =>
  answer.catch((error) => {
    if (isUnreachable(error)) throw error;
    return false;
  });

function finish({ shown, waiters }: Batch<unknown>, isSaved: boolean) {
  for (const edit of shown) isSaved ? edit.confirm() : edit.undo();
  for (const resolve of waiters) resolve(isSaved);
}
