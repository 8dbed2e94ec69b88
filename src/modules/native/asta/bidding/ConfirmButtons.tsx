import { PlatformView } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { BIDDING_PLACE, BUTTON_GAP } from './biddingWidths';
import { RoomButton } from './RoomButton';

/** In ms: after the end, a bid that was still meant arrives within this time. */
const LATE_BID = 1500;

/** The administrator's last word on a bidding that is over. */
export function ConfirmButtons() {
  const room = useRoom();
  const price = useAppSelector(({ auction }) => auction.auction?.price ?? 0);
  const fantateam_id = useAppSelector(({ auction }) => auction.auction?.fantateam_id ?? null);
  return (
    <PlatformView style={{ flexDirection: 'row', gap: BUTTON_GAP }}>
      <RoomButton
        control="confirmPurchase"
        color="success"
        onPress={() => room.confirmPurchase({ price, fantateam_id })}
        width="rest"
      >
        {translation.t('confirm_purchase_btn')}
      </RoomButton>
      <RoomButton
        control="reopen"
        color="white"
        timeToSee={LATE_BID}
        onPress={room.handleReopenAsta}
        width={BIDDING_PLACE}
      >
        {translation.t('reopen_auction')}
      </RoomButton>
    </PlatformView>
  );
}
