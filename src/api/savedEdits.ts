import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { deepEqual } from 'fast-equals';
import { onAppLeave } from '@/platform/appLeave';
import { crashReporter } from '@/platform/crashReporter';
import { inTime } from '@/platform/inTime';
import { createTurns } from '@/platform/turns';
import { setShowSnackbar, setWaitingEdits } from '@/store/slices/appGeneral';
import { type RootState, store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { isFinal, isUnreachable } from './isFinal';
import { type EditName, type KeptEdits, keepEdits, readKeptEdits } from './keptEdits';
import { forgetLine, lineBack, tryLine } from './lineBack';
import type { ShownEdit } from './optimisticEdit';

/** How long a restart waits for what is still to be saved, in ms. */
const LONGEST_WAIT = 3000;

/** How often an edit is sent while the services can be reached, but do not answer it. */
const MOST_TRIES = 3;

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

interface EditRules<Edit> {
  name: EditName;
  /** What the edit belongs to: one request at a time goes out for each record. */
  recordOf(edit: Edit): string;
  /** Both in one, where the later one wins. By default its members are laid over the earlier one's. */
  merge?(earlier: Edit, later: Edit): Edit;
  /** Shows the edit before the server has it. The request may show it too: twice must look like once. */
  show?(edit: Edit): readonly ShownEdit[];
  /** Rejects when the server refuses the edit. It may be sent twice: say what is new, not by how much. */
  save(edit: Edit, send: Send, sending: Sending): Promise<unknown>;
  /** Whether the edit gets a request of its own, so that it is not refused for the sake of another one. */
  isSentAlone?(edit: Edit): boolean;
  /** Whether a second request would do harm. What waits behind such an edit does so although the app is left. */
  isOnlyOnce?(edit: Edit): boolean;
  /** Reads the record from the server, and tells whether that has the edit after all. */
  isSaved(edit: Edit): Promise<boolean>;
  /** Whether the person has deleted what was edited: then nobody misses the edit. */
  isGone?(edit: Edit): boolean;
  /**
   * Whether somebody waits for the end, such as a dialog that holds what was entered, and tells the person by himself
   * when the edit has failed. Without a line it has.
   */
  isAwaited?(edit: Edit): boolean;
}

/** Edits of one record that go out together. */
interface Batch<Edit> extends Sending {
  edit: Edit;
  shown: readonly ShownEdit[];
  /** Whoever waits for its end. Nobody does once another batch has taken it over, or nobody wants it. */
  waiters: ((isSaved: boolean) => void)[];
  /** Its request has gone out. Until then `save` may be reading something. */
  isSent?: boolean;
  /** There was no line for it. */
  isWaiting?: boolean;
  /** By an earlier run of the app, which cannot tell any more whether it has arrived. */
  isKept?: boolean;
  stop: AbortController;
}

interface Queue {
  name: EditName;
  hurry(): void;
  drop(): void;
  showReplaced(): void;
  /** Has whatever is still to be saved wait for a line. Whether there is anything new. */
  waitAll(): boolean;
  /** What waits for a line, by record. */
  waitingEdits(): Map<string, readonly object[]>;
  resume(edits: readonly object[]): void;
}

const queues: Queue[] = [];
/** What an earlier run of the app had no line for, until the features' code is there. */
let kept = readKeptEdits();
const unsettled = new Set<Promise<boolean>>();

let isLookDue = false;
// What is read while edits are under way lacks them. By the next microtask nothing has been drawn of it.
store.subscribe(() => {
  if (isLookDue || unsettled.size === 0) return;
  isLookDue = true;
  queueMicrotask(() => {
    isLookDue = false;
    for (const { showReplaced } of queues) showReplaced();
    // A browser that knows of a line may be wrong, but not one that knows of none: a request may hang for long.
    const isOffline = !store.getState().api.config.online;
    if (isOffline && queues.filter(({ waitAll }) => waitAll()).length > 0) beginWaiting();
  });
});

function hurryAll() {
  for (const { hurry } of queues) hurry();
  tryLine();
}
onAppLeave(hurryAll);

const markOf = (name: EditName, record: string) => `${name} ${record}`;

/** Marks the records whose edits wait for a line, and keeps these edits for the app's next run. */
function keepWaiting() {
  const records: string[] = [];
  const edits: KeptEdits = { ...kept };
  for (const { name, waitingEdits } of queues) {
    for (const [record, waiting] of waitingEdits()) {
      records.push(markOf(name, record));
      edits[name] = [...(edits[name] ?? []), ...waiting];
    }
  }
  keepEdits(edits);
  if (!deepEqual(records, store.getState().appGeneral.waitingEdits)) store.dispatch(setWaitingEdits(records));
}

/** For edits that find no line. The person is told of the first one. */
function beginWaiting() {
  const isFirst = store.getState().appGeneral.waitingEdits.length === 0;
  keepWaiting();
  if (isFirst) store.dispatch(setShowSnackbar({ message: 'edit_waiting_text', withMargin: true }));
}

/** Sends what an earlier run of the app had no line for. `load` brings the code of the feature that has edited it. */
export function resumeKeptEdits(load: (name: EditName) => Promise<unknown>): void {
  for (const name of Object.keys(kept) as EditName[]) {
    load(name)
      .then(() => {
        const { [name]: edits = [], ...others } = kept;
        kept = others;
        queues.find((queue) => queue.name === name)?.resume(edits);
      })
      .catch((error) => crashReporter.report('Kept edits could not be sent', error));
  }
}

/** For whoever restarts the app: resolves when every edit is saved or refused, or after a while without a network. */
export async function saveWaitingEdits(): Promise<void> {
  hurryAll();
  await inTime(Promise.all(unsettled), LONGEST_WAIT).catch(() => undefined);
}

/** For when the person signs out: nothing may go out in the next one's name, nor be told to him. */
export function dropWaitingEdits(): void {
  forgetLine();
  for (const { drop } of queues) drop();
  kept = {};
  keepWaiting();
}

/** Whether a record that was read has all that an edit was to change. */
export function hasChange<Change extends object>(record: Change | undefined, change: Change): boolean {
  const changed = Object.entries(change).filter(([, value]) => value !== undefined);
  return !!record && deepEqual({ ...record, ...Object.fromEntries(changed) }, record);
}

/**
 * Edits that are shown at once and saved one after the other. What is edited while a record's request is under way
 * goes out when that one has ended, together unless an edit is sent alone, or at once when the app is left. Without a
 * line it stays shown, marked as waiting, and goes out when the line is back, if need be in the app's next run. The
 * person is told of a refusal.
 */
export function savedEdits<Edit extends object>(rules: EditRules<Edit>) {
  const { name, recordOf, merge = (earlier, later) => ({ ...earlier, ...later }), show = () => [] } = rules;
  const inTurn = createTurns();
  const underWay = new Map<string, Batch<Edit>>();
  /** In the order in which they go out; a record without any has no entry. */
  const waiting = new Map<string, Batch<Edit>[]>();

  /** Resolves to whether the server has the edit in the end. */
  function save(edit: Edit): Promise<boolean> {
    const record = recordOf(edit);
    const last = waiting.get(record)?.at(-1);
    if (!last || rules.isSentAlone?.(edit)) return add(record, edit);
    const isSaved = settled(last);
    change(last, merge(last.edit, edit));
    if (isWaiting(record)) keepWaiting();
    return isSaved;
  }

  function add(record: string, edit: Edit, state?: Partial<Batch<Edit>>): Promise<boolean> {
    const batch = { edit, shown: show(edit), waiters: [], stop: new AbortController(), ...state };
    const isSaved = settled(batch);
    enqueue(record, batch);
    if (isWaiting(record)) keepWaiting();
    return isSaved;
  }

  const batchesOf = (record: string) => {
    const sent = underWay.get(record);
    return [...(sent ? [sent] : []), ...(waiting.get(record) ?? [])];
  };
  const isWaiting = (record: string) => batchesOf(record).some((batch) => batch.isWaiting);

  /** Shown as one edit, for the request to be recognised when it shows the same. */
  function change(batch: Batch<Edit>, edit: Edit) {
    for (const shown of batch.shown) shown.undo();
    batch.edit = edit;
    batch.shown = show(edit);
  }

  function enqueue(record: string, batch: Batch<Edit>) {
    waiting.set(record, [...(waiting.get(record) ?? []), batch]);
    inTurn(record, () => sendNext(record));
  }

  async function sendNext(record: string) {
    const [batch, ...later] = waiting.get(record) ?? [];
    if (!batch) return;
    if (later.length > 0) waiting.set(record, later);
    else waiting.delete(record);
    underWay.set(record, batch);
    const isStopped = new Promise<false>((resolve) => {
      batch.stop.signal.addEventListener('abort', () => resolve(false));
    });
    const isSaved = await Promise.race([carryOut(record, batch), isStopped]);
    const wasWaiting = isWaiting(record);
    underWay.delete(record);
    end(batch, isSaved);
    if (wasWaiting) keepWaiting();
  }

  async function carryOut(record: string, batch: Batch<Edit>): Promise<boolean> {
    if (batch.isKept && (await hasArrived(batch))) return true;
    // The request may show its edit again, over what was edited since.
    const showLater = () => {
      for (const later of waiting.get(record) ?? []) change(later, later.edit);
    };
    for (let tries = 1; ; tries++) {
      try {
        await rules.save(batch.edit, senderFor(batch, showLater), batch);
        return true;
      } catch (error) {
        const reason = error as FetchBaseQueryError;
        const isLost = isFinal(reason, 'mutation') || isUnreachable(reason);
        batch.isPartlySent ||= isLost;
        if (isTakenOver(record, batch)) return false;
        if (batch.isPartlySent && (await hasArrived(batch))) return true;
        if (batch.waiters.length === 0 || rules.isGone?.(batch.edit)) return false;
        // The wait for the line may have been long.
        if (isTakenOver(record, batch)) return false;
        const isAwaited = rules.isAwaited?.(batch.edit);
        if (!isLost || isAwaited || tries === MOST_TRIES) {
          crashReporter.report('An edit was not saved', error);
          if (!isAwaited) tellFailure('change_refused_text', true);
          return false;
        }
        batch.isLeaving = false;
      }
    }
  }

  /** Whether the next one has all that this one changes. */
  function isTakenOver(record: string, batch: Batch<Edit>): boolean {
    const [next] = waiting.get(record) ?? [];
    if (!next || !deepEqual(merge(batch.edit, next.edit), next.edit)) return false;
    next.isPartlySent ||= batch.isPartlySent;
    next.isWaiting ||= batch.isWaiting;
    return true;
  }

  /** Whether the server has it after all. Without a line nobody knows: then the edit waits for one. */
  async function hasArrived(batch: Batch<Edit>): Promise<boolean> {
    const read = () =>
      rules.isSaved(batch.edit).catch((error) => {
        if (isUnreachable(error)) throw error;
        return false;
      });
    for (let waits = 0; batch.waiters.length > 0; waits++) {
      try {
        return await read();
      } catch {
        if (batch.waiters.length === 0) break;
        if (rules.isAwaited?.(batch.edit)) {
          readWhenBack(read);
          break;
        }
        batch.isWaiting = true;
        beginWaiting();
        // The usual message asks for a new sign-in.
        if (waits === 0 && store.getState().auth.isExpired) tellFailure();
        await lineBack(waits);
      }
    }
    return false;
  }

  const allBatches = () => [...underWay.values(), ...[...waiting.values()].flat()];

  /** All of them, for the later ones to win. */
  function showReplaced() {
    const batches = allBatches().filter(({ waiters }) => waiters.length > 0);
    if (!batches.some(({ shown }) => shown.some((edit) => edit.isReplaced()))) return;
    for (const batch of batches) change(batch, batch.edit);
  }

  /** Sends what waits behind a request, with all that this one carries: nobody may be left to hear of its end. */
  function hurry() {
    for (const [record, sent] of underWay) {
      // An app that is left may never get what is being read: the edit goes out without.
      if (!waiting.has(record) && !sent.isSent && !sent.isLeaving) {
        enqueue(record, { edit: sent.edit, shown: [], waiters: [], stop: new AbortController() });
      }
      const [next, ...later] = waiting.get(record) ?? [];
      if (!next || (sent.isSent && rules.isOnlyOnce?.(sent.edit))) continue;
      waiting.set(record, [next]);
      for (const taken of [sent, ...later]) {
        next.waiters.push(...taken.waiters.splice(0));
        next.isWaiting ||= taken.isWaiting;
        for (const shown of taken.shown) shown.undo();
        taken.shown = [];
      }
      change(
        next,
        [next, ...later].reduce((all, { edit }) => merge(all, edit), sent.edit),
      );
      next.isPartlySent = true;
      next.isLeaving = true;
      sent.stop.abort();
    }
  }

  function drop() {
    for (const batch of allBatches()) {
      batch.stop.abort();
      end(batch, false);
    }
    underWay.clear();
    waiting.clear();
  }

  function waitAll() {
    const others = allBatches().filter((batch) => !batch.isWaiting && !rules.isAwaited?.(batch.edit));
    for (const batch of others) batch.isWaiting = true;
    return others.length > 0;
  }

  function waitingEdits() {
    const records = [...new Set([...underWay.keys(), ...waiting.keys()])].filter(isWaiting);
    return new Map(records.map((record) => [record, batchesOf(record).map(({ edit }) => edit)]));
  }

  /** The server may have them all the same, and more: it is asked first. */
  function resume(edits: readonly Edit[]) {
    for (const edit of edits)
      add(recordOf(edit), edit, { isKept: true, isPartlySent: true, isWaiting: true });
  }

  queues.push({ name, hurry, drop, showReplaced, waitAll, waitingEdits, resume: resume as Queue['resume'] });
  return {
    save,
    isSaving: (record: string) => underWay.has(record) || waiting.has(record),
    /** Whether what the edit belongs to is marked as waiting for a line. */
    selectIsWaiting: (edit: Edit) => {
      const mark = markOf(name, recordOf(edit));
      return ({ appGeneral }: RootState) => appGeneral.waitingEdits.includes(mark);
    },
  };
}

/** Whoever waits for the end of a batch learns whether the server has it. */
function settled({ waiters }: Batch<unknown>): Promise<boolean> {
  const isSaved = new Promise<boolean>((resolve) => waiters.push(resolve));
  unsettled.add(isSaved);
  isSaved.then(() => unsettled.delete(isSaved));
  return isSaved;
}

/** For an edit that has failed although it may have arrived: the screens are right again once there is a line. */
async function readWhenBack(read: () => Promise<unknown>) {
  for (let waits = 0; ; waits++) {
    await lineBack(waits);
    const isRead = await read().then(
      () => true,
      () => false,
    );
    if (isRead) return;
  }
}

function senderFor(batch: Batch<unknown>, onSent: () => void): Send {
  const { signal } = batch.stop;
  return async (request) => {
    if (signal.aborted) throw new Error('The edit goes out in another way, or not at all');
    batch.isSent = true;
    const sent = store.dispatch(request);
    onSent();
    signal.addEventListener('abort', () => sent.abort());
    return sent.unwrap();
  };
}

function end(batch: Batch<unknown>, isSaved: boolean) {
  for (const edit of batch.shown) isSaved ? edit.confirm() : edit.undo();
  batch.shown = [];
  for (const resolve of batch.waiters.splice(0)) resolve(isSaved);
}
