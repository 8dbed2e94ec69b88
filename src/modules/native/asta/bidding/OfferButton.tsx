import { translation } from '@/i18n';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { offeredAmount } from './amounts';
import { TURN_BUTTON } from './biddingWidths';
import { RoomButton } from './RoomButton';
import type { Amount } from './useAmount';
import { useBuyers } from './useBuyers';
import { useHasPlayer } from './useHasPlayer';
import { useMyMaxOffer } from './useMaxAmount';

export function OfferButton({ amount }: { amount: Amount }) {
  const room = useRoom();
  const store = useAppStore();
  const max = useMyMaxOffer();
  const buyers = useBuyers();
  const player_id = useAppSelector(({ asta }) => asta.activePlayerId ?? undefined);
  const administrator = useAppSelector(selectIsAdministrator);
  const isOrdered = useAppSelector(({ asta }) => asta.asta?.raise_mode === 'ordered');
  const hasHim = useHasPlayer();

  /** The price of this very moment: with an older one, the room would add the difference to the bid. */
  function offer() {
    const price = store.getState().auction.auction?.price ?? 0;
    const offered = offeredAmount(amount.value, max, price);
    amount.setRefused(offered === null);
    return offered === null ? null : room.raiseOffer(offered - price);
  }
  return (
    <RoomButton
      control="offer"
      meaning={player_id}
      disabled={!player_id || hasHim || (!administrator && buyers.length === 0)}
      onPress={offer}
      width={isOrdered ? TURN_BUTTON : 120}
    >
      {translation.t('offer_label')}
    </RoomButton>
  );
}
