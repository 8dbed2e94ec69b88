import { useEffect, useEffectEvent } from 'react';
import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { useGetSeasons } from '@/api/main/hooks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSeason } from '@/store/slices/persisted';
import { replaceIfGone } from '../data/useGoneLeague';

/** Other phones may have changed them. */
const options = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

export type FollowedLeagues = ReturnType<typeof useFollowedLeagues>;

/** The person's leagues. Whenever they change one of them is selected, if there are any. */
export function useFollowedLeagues(onNone: () => void) {
  const dispatch = useAppDispatch();
  const [leagues, status, reload] = useGetSeasons(undefined, options);
  const selectedId = useAppSelector(({ persisted }) => persisted.season?.season_id);
  const selected = selectedId === undefined ? undefined : leagues?.[selectedId];
  const isEmpty = leagues !== undefined && Object.keys(leagues).length === 0;

  const selectOne = useEffectEvent(() => {
    const [first] = Object.values(leagues ?? {});
    if (!first || selected) return;
    if (selectedId === undefined) dispatch(setSeason(first));
    else replaceIfGone(selectedId);
  });
  // Not when the selection changes: chips select nothing for a moment, between two leagues.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list decides when, not what
  useEffect(() => selectOne(), [leagues]);

  const reportNone = useEffectEvent(() => {
    dispatch(setSeason(null));
    onNone();
  });
  useEffect(() => {
    if (!isEmpty) return;
    // What was read before this page opened may be outdated.
    readAgain(generalApi.endpoints.getSeasons, undefined).then(
      (present) => present.length === 0 && reportNone(),
      () => undefined,
    );
  }, [isEmpty]);

  return { leagues, selected, isEmpty, hasFailed: !leagues && status === 'rejected', reload };
}
