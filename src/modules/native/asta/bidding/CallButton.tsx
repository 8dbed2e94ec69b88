import { PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import {
  isMine,
  selectActivePlayer,
  selectIsAdministrator,
  selectMyTeam,
} from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { calledAmount } from './amounts';
import { RoomButton } from './RoomButton';
import { useBuyers } from './useBuyers';
import { useListedPrice } from './useListedPrice';

/** `amount`: what the person wants to open at. */
export function CallButton({ amount }: { amount: number }) {
  const room = useRoom();
  const player = useAppSelector(selectActivePlayer);
  const administrator = useAppSelector(selectIsAdministrator);
  const myTeam = useAppSelector(selectMyTeam);
  const callsNext = useAppSelector(({ auction }) => isMine(auction.auction?.next_turn, myTeam?.fantateam_id));
  const buyers = useBuyers();
  const listed = useListedPrice();

  const canBuy = buyers.some(({ fantateam_id }) => isMine(fantateam_id, myTeam?.fantateam_id));
  const leads = canBuy && (callsNext || !administrator);
  const shown = calledAmount({ amount, listed, leads });
  return (
    <RoomButton
      control="call"
      disabled={!player || (!administrator && buyers.length === 0)}
      onPress={() => (player ? room.callPlayer(leads ? shown : 0, player.player_id) : null)}
      width={120}
    >
      <PlatformView style={{ alignItems: 'center' }}>
        <Typography fontSize={10} weight={600}>
          {translation.t('call_to_label')}
        </Typography>
        <Typography fontSize={17} weight={900}>
          ${shown}
        </Typography>
      </PlatformView>
    </RoomButton>
  );
}
