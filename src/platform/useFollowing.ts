import { useDeferredValue } from 'react';
import { useSettled } from './useSettled';

/** Follows a value that a control shows at once and a long list more slowly. */
export const useFollowing = <Value>(value: Value): Value => useSettled(useDeferredValue(value));
