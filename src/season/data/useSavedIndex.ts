import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSelectedIS } from '@/store/slices/season';
import { useIndexOptions } from './useIndexOptions';

/** After a start the person follows the index that he chose last, as soon as it is offered. */
export function useSavedIndex() {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ persisted }) => persisted.creatorIs);
  const option = useIndexOptions().find(({ id }) => id === saved);
  const isOffered = option !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: later choices are made by the chips, in their own time
  useEffect(() => {
    if (option) dispatch(setSelectedIS(option));
  }, [isOffered, dispatch]);
}
