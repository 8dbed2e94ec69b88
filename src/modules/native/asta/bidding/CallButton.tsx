import { PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { RoomButton } from './RoomButton';
import type { Call } from './useCall';

/** Opens the bidding on the chosen player, at the price that it names. */
export function CallButton({ call: { price, leads, canPay } }: { call: Call }) {
  const room = useRoom();
  const player_id = useAppSelector(({ asta }) => asta.activePlayerId);
  const administrator = useAppSelector(selectIsAdministrator);
  return (
    <RoomButton
      control="call"
      disabled={!player_id || !(administrator || canPay)}
      onPress={() => (player_id ? room.callPlayer(leads ? price : 0, player_id) : null)}
      width={120}
    >
      <PlatformView style={{ alignItems: 'center' }}>
        <Typography fontSize={10} weight={600}>
          {translation.t('call_to_label')}
        </Typography>
        <Typography fontSize={17} weight={900}>
          ${price}
        </Typography>
      </PlatformView>
    </RoomButton>
  );
}
