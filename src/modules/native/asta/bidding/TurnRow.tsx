import { PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { selectTeamsById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { BIDDING_PLACE, BUTTON_GAP } from './biddingWidths';
import type { FooterControl } from './footerControls';
import { RoomButton } from './RoomButton';

interface TurnRowProps {
  controls: readonly FooterControl[];
  /** Whose turn it is to raise or fold; null once everybody has. */
  onTurn: string | null;
}

export function TurnRow({ controls, onTurn }: TurnRowProps) {
  const room = useRoom();
  const teamName = useAppSelector((state) => onTurn && selectTeamsById(state)[onTurn]?.team_name);
  const isAssigning = useAppSelector(({ asta }) => asta.auctionState === 'assign');
  if (!onTurn || !teamName) {
    return (
      <Typography align="center">
        {translation.t(isAssigning ? 'admin_assigning_player_text' : 'no_more_bids_text')}
      </Typography>
    );
  }
  const canSkip = controls.includes('skipTurn');
  return (
    <PlatformView style={styles.row}>
      {canSkip ? (
        <RoomButton
          control="skipTurn"
          meaning={onTurn}
          color="light"
          onPress={() => room.foldOffer(onTurn)}
          width="rest"
        >
          <Typography variant="h8" align="center" color="black" maxLines={2} style={styles.label}>
            {translation.t('skip_turn_team_label', { teamName })}
          </Typography>
        </RoomButton>
      ) : null}
      <PlatformView style={canSkip ? styles.place : styles.text}>
        {controls.includes('turnText') ? (
          <Typography variant="h7" align="center" maxLines={2}>
            {translation.t('turn_to_play', { teamName })}
          </Typography>
        ) : null}
      </PlatformView>
    </PlatformView>
  );
}

const styles = {
  row: { flexDirection: 'row', alignItems: 'center', gap: BUTTON_GAP },
  place: { width: BIDDING_PLACE },
  text: { flex: 1 },
  label: { flexShrink: 1 },
} as const;
