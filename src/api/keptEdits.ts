import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { storage } from '@/platform/storage';

const KEY = 'waiting_edits';

/** What people edit on lists that show it at once. Installed apps may hold edits under these names. */
export type EditName =
  'player' | 'strategy' | 'roles' | 'squad' | 'roster' | 'advice' | 'forecast' | 'interest';

/** In the order in which they were made. */
export type KeptEdits = Partial<Record<EditName, readonly object[]>>;

/** Keeps edits that wait for a line, in case the app ends before there is one. */
export function keepEdits(edits: KeptEdits): void {
  if (Object.keys(edits).length === 0) {
    storage.remove(KEY);
    return;
  }
  try {
    storage.set(KEY, JSON.stringify({ user_id: storage.getString('user_id'), edits }));
  } catch (error) {
    crashReporter.report('Edits that wait for a line could not be kept', error);
  }
}

/** What an earlier run of the app has kept for whoever is signed in. */
export function readKeptEdits(): KeptEdits {
  const text = storage.getString(KEY);
  if (!text) return {};
  try {
    const { user_id, edits } = parseJson(text) as { user_id?: string; edits: KeptEdits };
    return user_id === storage.getString('user_id') ? edits : {};
  } catch (error) {
    crashReporter.report('Edits that waited for a line could not be read', error);
    return {};
  }
}
