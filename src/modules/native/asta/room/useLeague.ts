import { useGetCurrentFantaleague } from '@/api/main/hooks';
import { isMine } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Fantaleague } from '@/store/records/auctions';

/** The league as the services hold it, and whether the person takes part in it or watches. */
export function useLeague(fantaleague_id: string) {
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const [record, status, refetch] = useGetCurrentFantaleague(
    { fantaleague_id },
    { refetchOnMountOrArgChange: true },
  );
  return { record, isMember: record && isMember(record, uid), hasFailed: status === 'rejected', refetch };
}

const isMember = (league: Fantaleague, uid?: string): boolean =>
  isMine(league.admin_id, uid) || Boolean(league.fantateams?.some(({ user_id }) => isMine(user_id, uid)));
