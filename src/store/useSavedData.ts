import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from './hooks';
import { type PersistedState, setData } from './slices/persisted';

type SavedValue<Key extends string> = Key extends keyof PersistedState ? PersistedState[Key] : unknown;
type SavedData<Key extends string> = { [Name in Key]?: SavedValue<Name> };
type Save = <Key extends string>(key: Key, data: SavedValue<Key>) => void;

/**
 * Values that survive a restart, under the names of the persisted members or under a screen's own key. Names that
 * hold nothing are left out of the record.
 */
export function useSavedData<Key extends string>(keys: readonly Key[]): [SavedData<Key>, Save] {
  const dispatch = useAppDispatch();
  const data = useAppSelector(({ persisted }) => pick<SavedData<Key>>(persisted, keys), shallowEqual);
  return [data, (key, value) => dispatch(setData({ key, data: value }))];
}

function pick<Picked>(source: object, keys: readonly string[]): Picked {
  return Object.fromEntries(
    Object.entries(source).filter(([key, value]) => keys.includes(key) && value !== undefined),
  ) as Picked;
}
