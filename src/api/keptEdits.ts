import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { isTabClosed, nameTab } from '@/platform/openTabs';
import { storage } from '@/platform/storage';
import type { KeptEditsKey } from '@/platform/storedKeys';
import { uuid } from '@/platform/uuid';

const PREFIX = 'waiting_edits';

/** Each run of the app keeps its own: two tabs of a browser don't know of each other's edits. */
const ownList: KeptEditsKey = `${PREFIX} ${Date.now()} ${uuid()}`;

/** What people edit on lists that show it at once. Installed apps may hold edits under these names. */
export type EditName =
  'player' | 'strategy' | 'roles' | 'squad' | 'roster' | 'advice' | 'forecast' | 'interest';

/** When the person has made an edit, and what has become of it since. */
export interface EditNote {
  /** In ms. */
  madeAt: number;
  /** How often the services have failed on it just after they had saved another one of its kind. */
  doubts?: number;
}

export interface KeptEdit<Edit = object> extends EditNote {
  edit: Edit;
}

/** In the order in which they were made. */
export type KeptEdits = Partial<Record<EditName, readonly KeptEdit[]>>;

interface List {
  user_id?: string;
  edits: KeptEdits;
}

/** As it is stored. */
interface StoredList {
  user_id?: string;
  edits: Partial<Record<EditName, readonly object[]>>;
  /** One for each edit, at the same place. Earlier versions had none. */
  notes?: Partial<Record<EditName, readonly EditNote[]>>;
}

/** Writes down what the services have neither accepted nor refused so far, for a later run of the app. */
export function keepEdits(user_id: string | undefined, edits: KeptEdits): void {
  if (Object.keys(edits).length > 0) nameTab(ownList);
  writeList(ownList, { user_id, edits });
}

/**
 * What earlier runs of the app have left of this person's edits, and what gives them up for good. Whatever they hold of
 * somebody else is given up at once: he has gone.
 */
export async function findKeptEdits(user_id: string): Promise<{ edits: KeptEdits; forget(): void }> {
  const names = otherLists();
  const areClosed = await Promise.all(names.map(isTabClosed));
  const lists = names.filter((_, place) => areClosed[place]).map((name) => ({ name, ...readList(name) }));
  const own = lists.filter((list) => list.user_id === user_id);
  for (const { name } of lists.filter((list) => !own.includes(list))) storage.remove(name);
  const edits: KeptEdits = {};
  for (const list of own) {
    for (const [key, kept] of Object.entries(list.edits)) {
      const name = key as EditName;
      // Two tabs may have edited the same record.
      edits[name] = [...(edits[name] ?? []), ...kept].sort((one, other) => one.madeAt - other.madeAt);
    }
  }
  return {
    edits,
    forget() {
      for (const { name } of own) storage.remove(name);
    },
  };
}

/** What other tabs have still to save, closed ones too. */
export const keptElsewhere = (name: EditName): readonly KeptEdit[] =>
  otherLists().flatMap((list) => readList(list).edits[name] ?? []);

/** Changes that, or takes out of it what `change` gives nothing for. */
export function changeKeptElsewhere(name: EditName, change: (kept: KeptEdit) => KeptEdit | undefined): void {
  for (const key of otherLists()) {
    const { user_id, edits } = readList(key);
    const { [name]: before = [], ...others } = edits;
    const after = before.flatMap((kept) => {
      try {
        return change(kept) ?? [];
      } catch (error) {
        crashReporter.report('A kept edit could not be read', error);
        return kept;
      }
    });
    if (after.length === before.length && after.every((kept, place) => kept === before[place])) continue;
    writeList(key, { user_id, edits: after.length > 0 ? { ...others, [name]: after } : others });
  }
}

const listsOf = (user_id: string | undefined) =>
  listNames().filter((name) => readList(name).user_id === user_id);

export const isAnythingKept = (user_id: string | undefined): boolean => listsOf(user_id).length > 0;

/** Gives up all that a person has not got saved, in whatever tab. */
export function forgetKeptEdits(user_id: string | undefined): void {
  for (const name of listsOf(user_id)) storage.remove(name);
}

/** The oldest first: their names begin with the time. Earlier versions had one without. */
const listNames = () =>
  storage
    .getAllKeys()
    .filter((key): key is KeptEditsKey => key.startsWith(PREFIX))
    .sort();

const otherLists = () => listNames().filter((name) => name !== ownList);

function readList(name: KeptEditsKey): List {
  try {
    const stored = parseJson(storage.getString(name) ?? '') as Partial<StoredList>;
    const edits = Object.entries(stored.edits ?? {}).map(([key, all]) => {
      const notes = stored.notes?.[key as EditName];
      return [key, all.map((edit, place) => ({ madeAt: 0, ...notes?.[place], edit }))];
    });
    return { user_id: stored.user_id, edits: Object.fromEntries(edits) };
  } catch (error) {
    crashReporter.report('Kept edits could not be read', error);
    return { edits: {} };
  }
}

function writeList(name: KeptEditsKey, { user_id, edits }: List): void {
  const all = Object.entries(edits);
  if (all.length === 0) {
    storage.remove(name);
    return;
  }
  try {
    const list: StoredList = {
      user_id,
      edits: Object.fromEntries(all.map(([key, kept]) => [key, kept.map(({ edit }) => edit)])),
      notes: Object.fromEntries(all.map(([key, kept]) => [key, kept.map(({ edit: _, ...note }) => note)])),
    };
    storage.set(name, JSON.stringify(list));
  } catch (error) {
    crashReporter.report('Edits could not be kept', error);
  }
}
