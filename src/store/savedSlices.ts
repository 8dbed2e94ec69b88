import type { Storage } from 'redux-persist';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { inTime } from '@/platform/inTime';
import { parseJson } from '@/platform/json';
import { isRecord, savedKinds } from './savedKinds';
import { persistedReducer } from './slices/persisted';
import { simulazioneReducer } from './slices/simulazione';
import { strategyReducer } from './slices/strategy';

export const SAVED_UNDER = 'root';

const reducers = { simulazione: simulazioneReducer, persisted: persistedReducer, strategy: strategyReducer };

type SavedName = keyof typeof reducers;
export const savedNames = Object.keys(reducers) as SavedName[];

/** In ms. Nobody sees anything of the app before the storage has answered. */
const LONGEST_READ = 15_000;

/** Until the storage has told what it holds, nothing may be written over it. */
let isRead = false;

export const savedStorage: Storage = {
  getItem: asyncStorage.getItem,
  removeItem: asyncStorage.removeItem,
  async setItem(_key: string, text: string) {
    if (isRead) await asyncStorage.setItem(SAVED_UNDER, text);
  },
};

/** The saved slices that can be used. A storage that cannot be read keeps what it has, and this run saves nothing. */
export async function readSavedSlices(): Promise<Partial<Record<SavedName, object>>> {
  try {
    const text = await inTime(asyncStorage.getItem(SAVED_UNDER), LONGEST_READ);
    isRead = true;
    return text ? readRecord(text) : {};
  } catch (error) {
    crashReporter.report('The saved data could not be read', error);
    return {};
  }
}

/** Slices of the saved record that can be used. */
export function readRecord(text: string) {
  const record = parseJson(text);
  if (!isRecord(record)) throw new TypeError('They are no record');
  const slices: Partial<Record<SavedName, object>> = {};
  for (const name of savedNames) {
    if (!(name in record)) continue;
    try {
      slices[name] = readSlice(name, record[name]);
    } catch (error) {
      crashReporter.report(`The saved slice "${name}" could not be read`, error);
    }
  }
  return slices;
}

/** A member of the wrong kind starts afresh; the others stay. */
function readSlice(name: SavedName, text: unknown) {
  const slice = parseJson(String(text));
  if (!isRecord(slice)) throw new TypeError('It is no record');
  const initial: Record<string, unknown> = { ...reducers[name](undefined, { type: 'initial' }) };
  for (const [member, isRight] of Object.entries(savedKinds[name])) {
    if (!(member in slice) || isRight(slice[member])) continue;
    crashReporter.report(`The saved slice "${name}" is broken`, new TypeError(`Wrong kind of ${member}`));
    slice[member] = initial[member];
  }
  return slice;
}
