import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { deepEqual } from 'fast-equals';
import { onAppLeave } from '@/platform/appLeave';
import { crashReporter } from '@/platform/crashReporter';
import { inTime } from '@/platform/inTime';
import { createTurns } from '@/platform/turns';
import { type RootState, store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { isFinal, isRefusal } from './isFinal';
import type { ShownEdit } from './optimisticEdit';
import { createRetries } from './retries';

/** How long a restart waits for what is still to be saved, in ms. */
const LONGEST_WAIT = 3000;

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
  /** The callers tell the person by themselves when an edit is refused. */
  isQuiet?: boolean;
}

/** Edits of one record that go out together. */
interface Batch<Edit> extends Sending {
  edit: Edit;
  shown: readonly ShownEdit[];
  /** Whoever waits for its end. Nobody does once another batch has taken it over, or nobody wants it. */
  waiters: ((isSaved: boolean) => void)[];
  /** Its request has gone out. Until then `save` may be reading something. */
  isSent?: boolean;
  stop: AbortController;
}

const queues: { hurry(): void; drop(): void; showReplaced(): void }[] = [];
const unsettled = new Set<Promise<boolean>>();

let isLookDue = false;
// What is read while edits are under way lacks them. By the next microtask nothing has been drawn of it.
store.subscribe(() => {
  if (isLookDue || unsettled.size === 0) return;
  isLookDue = true;
  queueMicrotask(() => {
    isLookDue = false;
    for (const { showReplaced } of queues) showReplaced();
  });
});

function hurryAll() {
  for (const { hurry } of queues) hurry();
}
onAppLeave(hurryAll);

/** For whoever restarts the app: resolves when every edit is saved or refused, or after a while without a network. */
export async function saveWaitingEdits(): Promise<void> {
  hurryAll();
  await inTime(Promise.all(unsettled), LONGEST_WAIT).catch(() => undefined);
}

/** For when the person signs out: nothing may go out in the next one's name, nor be told to him. */
export function dropWaitingEdits(): void {
  for (const { drop } of queues) drop();
}

/** Whether a record that was read has all that an edit was to change. */
export function hasChange<Change extends object>(record: Change | undefined, change: Change): boolean {
  const changed = Object.entries(change).filter(([, value]) => value !== undefined);
  return !!record && deepEqual({ ...record, ...Object.fromEntries(changed) }, record);
}

/**
 * Edits that are shown at once and saved one after the other. What is edited while a record's request is under way
 * goes out when that one has ended, together unless an edit is sent alone, or at once when the app is left. The
 * person is told of a refusal.
 */
export function savedEdits<Edit extends object>(rules: EditRules<Edit>) {
  const { recordOf, merge = (earlier, later) => ({ ...earlier, ...later }), show = () => [] } = rules;
  const inTurn = createTurns();
  const underWay = new Map<string, Batch<Edit>>();
  /** In the order in which they go out; a record without any has no entry. */
  const waiting = new Map<string, Batch<Edit>[]>();
  const { retryLater, forgetAll } = createRetries();

  /** Resolves to whether the server has the edit in the end. */
  function save(edit: Edit): Promise<boolean> {
    const record = recordOf(edit);
    const isSaved = new Promise<boolean>((resolve) => {
      const last = waiting.get(record)?.at(-1);
      if (last && !rules.isSentAlone?.(edit)) {
        last.waiters.push(resolve);
        change(last, merge(last.edit, edit));
        return;
      }
      enqueue(record, { edit, shown: show(edit), waiters: [resolve], stop: new AbortController() });
    });
    unsettled.add(isSaved);
    isSaved.then(() => unsettled.delete(isSaved));
    return isSaved;
  }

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
    underWay.delete(record);
    end(batch, isSaved);
  }

  async function carryOut(record: string, batch: Batch<Edit>): Promise<boolean> {
    try {
      await rules.save(batch.edit, senderFor(batch), batch);
      return true;
    } catch (error) {
      const isOpen = batch.isPartlySent || isFinal(error as FetchBaseQueryError, 'mutation');
      const [next] = waiting.get(record) ?? [];
      if (next && deepEqual(merge(batch.edit, next.edit), next.edit)) {
        next.isPartlySent ||= isOpen;
        return false;
      }
      if (isOpen && (await isThereAfterAll(record, batch))) return true;
      if (batch.waiters.length === 0 || rules.isGone?.(batch.edit)) return false;
      crashReporter.report('An edit was not saved', error);
      if (!rules.isQuiet) {
        tellFailure('change_refused_text', true);
      }
      return false;
    }
  }

  async function isThereAfterAll(record: string, { edit, waiters }: Batch<Edit>): Promise<boolean> {
    const read = () =>
      rules.isSaved(edit).catch((error) => {
        if (isRefusal(error)) return false;
        throw error;
      });
    try {
      return await read();
    } catch {
      // Else it is another batch's to find out, or nobody's.
      if (waiters.length > 0) retryLater(record, read);
      return false;
    }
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
    forgetAll();
    for (const batch of allBatches()) {
      batch.stop.abort();
      end(batch, false);
    }
    waiting.clear();
  }

  queues.push({ hurry, drop, showReplaced });
  return { save, isSaving: (record: string) => underWay.has(record) || waiting.has(record) };
}

function senderFor(batch: Batch<unknown>): Send {
  const { signal } = batch.stop;
  return async (request) => {
    if (signal.aborted) throw new Error('The edit goes out in another way, or not at all');
    batch.isSent = true;
    const sent = store.dispatch(request);
    signal.addEventListener('abort', () => sent.abort());
    return sent.unwrap();
  };
}

function end(batch: Batch<unknown>, isSaved: boolean) {
  for (const edit of batch.shown) isSaved ? edit.confirm() : edit.undo();
  batch.shown = [];
  for (const resolve of batch.waiters.splice(0)) resolve(isSaved);
}
