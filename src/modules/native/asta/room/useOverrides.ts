import { useGetPlayerOverrides } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { Fantaleague } from '@/store/records/auctions';

export const overridesOwner = ({
  fantaleague_id,
  revidazurid_lega_id,
}: Pick<Fantaleague, 'fantaleague_id' | 'revidazurid_lega_id'>) => ({
  owner_id: fantaleague_id,
  lega: revidazurid_lega_id,
});

const nobody = { owner_id: '' };

/** The roles that the open league has chosen for players with two, by `player_id`. */
export function useOverrides() {
  const league = useAppSelector(({ asta }) => asta.asta);
  const [overrides] = useGetPlayerOverrides(league ? overridesOwner(league) : nobody, { skip: !league });
  return overrides;
}
