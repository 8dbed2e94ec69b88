import { PlatformView } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { RoomButton } from './RoomButton';

/** The administrator's last word on a bidding that is over. */
export function ConfirmButtons() {
  const room = useRoom();
  const price = useAppSelector(({ auction }) => auction.auction?.price ?? 0);
  const fantateam_id = useAppSelector(({ auction }) => auction.auction?.fantateam_id ?? null);
  return (
    <PlatformView style={{ flexDirection: 'row', gap: 8 }}>
      <RoomButton control="reopen" color="white" onPress={room.handleReopenAsta}>
        {translation.t('reopen_auction')}
      </RoomButton>
      <RoomButton
        control="confirmPurchase"
        color="success"
        onPress={() => room.confirmPurchase({ price, fantateam_id })}
        width="rest"
      >
        {translation.t('confirm_purchase_btn')}
      </RoomButton>
    </PlatformView>
  );
}
