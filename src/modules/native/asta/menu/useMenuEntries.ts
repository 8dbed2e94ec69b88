import { isUnsold } from '@/modules/shared/asta/room/rules/sales';
import { selectIsAdministrator, selectPlayersById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { type MenuEntry, type MenuScene, menuEntries } from './menuEntries';

/** What the person may do with the open auction now, each with the look that it has now. */
export function useMenuEntries(): { entry: MenuEntry; scene: MenuScene }[] {
  const league = useAppSelector(({ asta }) => asta.asta);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const state = useAppSelector(({ asta }) => asta.auctionState);
  const playerName = useAppSelector(
    (root) => selectPlayersById(root)[root.auction.auction?.player_id ?? '']?.name ?? '',
  );
  const hasUnsold = useAppSelector(({ purchases }) => purchases.purchases?.some(isUnsold) ?? false);
  if (!league) return [];
  const scene = { league, isAdministrator, state, playerName, hasUnsold };
  return menuEntries(scene).map((entry) => ({ entry, scene }));
}
