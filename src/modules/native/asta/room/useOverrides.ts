import { useGetPlayerOverrides } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';

/** The roles that the open league has chosen for players with two, by `player_id`. */
export function useOverrides() {
  const owner_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id) ?? '';
  const lega = useAppSelector(({ asta }) => asta.asta?.revidazurid_lega_id);
  const [overrides] = useGetPlayerOverrides({ owner_id, lega }, { skip: !owner_id });
  return overrides;
}
