import { deepEqual } from 'fast-equals';
import { crashReporter } from '@/platform/crashReporter';
import type { RootState } from '@/store/store';
import { type EditQueue, type EditRules, openQueue } from './editQueue';
import type { KeptEdit } from './keptEdits';
import { addFeature, markOf, noteNewEdit } from './unsavedEdits';

/** Whether a record that was read has all that an edit was to change. */
export function hasChange<Change extends object>(record: Change | undefined, change: Change): boolean {
  const changed = Object.entries(change).filter(([, value]) => value !== undefined);
  return !!record && deepEqual({ ...record, ...Object.fromEntries(changed) }, record);
}

/**
 * Edits that are shown at once and saved one after the other. Each is written down on the device until the services
 * have accepted or refused it: what finds no answer is sent again, after growing pauses, if need be by the app's next
 * run. What is edited meanwhile goes out with it, unless an edit is sent alone. The person is told of a refusal.
 */
export function savedEdits<Edit extends object>(rules: EditRules<Edit>) {
  const { name, recordOf } = rules;
  const queues = new Map<string, EditQueue<Edit>>();
  const all = () => [...queues.values()];

  function queueOf(edit: Edit): EditQueue<Edit> {
    const record = recordOf(edit);
    const known = queues.get(record);
    if (known) return known;
    const queue = openQueue(rules, () => {
      if (queues.get(record) === queue) queues.delete(record);
    });
    queues.set(record, queue);
    return queue;
  }

  /** Resolves to whether the server has the edit in the end. */
  function save(edit: Edit): Promise<boolean> {
    const isSaved = new Promise<boolean>((resolve) => queueOf(edit).add(edit, resolve));
    noteNewEdit();
    return isSaved;
  }

  addFeature({
    name,
    edits: () => all().flatMap((queue) => queue.edits()),
    waitingRecords: () => [...queues].filter(([, queue]) => queue.isWaiting()).map(([record]) => record),
    end: () => Promise.all(all().map((queue) => queue.end())),
    leave() {
      for (const queue of all()) queue.leave();
    },
    overtake() {
      for (const queue of all()) queue.overtake();
    },
    drop() {
      for (const queue of all()) queue.drop();
      queues.clear();
    },
    shown: () => all().flatMap((queue) => queue.shown()),
    awaitLine() {
      for (const queue of all()) queue.awaitLine();
    },
    /** The server may have them all the same, and more: it is asked first. */
    resume(edits) {
      for (const kept of edits as readonly KeptEdit<Edit>[]) {
        try {
          queueOf(kept.edit).resume(kept);
        } catch (error) {
          crashReporter.report('A kept edit could not be read', error);
        }
      }
    },
  });
  return {
    save,
    isSaving: (record: string) => queues.has(record),
    /** Whether what the edit belongs to is marked as waiting for a line. */
    selectIsWaiting: (edit: Edit) => {
      const mark = markOf(name, recordOf(edit));
      return ({ appGeneral }: RootState) => appGeneral.waitingEdits.includes(mark);
    },
  };
}
