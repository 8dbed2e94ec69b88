import { useGetDeployability, useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';

/** A signed-in creator's values and advice for the next match day, by `player_id`; `retry` if they could not be read. */
export function useOwnTable() {
  const creator_id = useAppSelector((state) => selectCurrentUser(state)?.creator_id) ?? '';
  const [next] = useGetNextMatches({ season: appConfig.season });
  const day = next?.day;
  const [table, status, reread] = useGetDeployability(
    { creator_id, day },
    // He may have advised on another phone.
    { skip: !creator_id || !day, refetchOnFocus: true, refetchOnMountOrArgChange: 60 },
  );
  return { creator_id, day, table, retry: !table && status === 'rejected' ? reread : undefined };
}
