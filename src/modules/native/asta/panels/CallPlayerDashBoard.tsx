import { StyleSheet } from 'react-native';
import { PlatformView, Typography, theme } from '@/components/MD';
import { selectEndOfCalls } from '@/modules/shared/asta/room/rules/endOfCalls';
import { isMine, selectIsAdministrator, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { PlayerToCall } from './PlayerToCall';
import { useCallHint } from './useCallHint';

/** Whose turn it is to call while no player is in play, and the search for whoever may pick one. */
export function CallPlayerDashBoard() {
  const league = useAppSelector(({ asta }) => asta.asta);
  const next_turn = useAppSelector(({ auction }) => auction.auction?.next_turn ?? null);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const fantateam_id = useAppSelector(selectMyTeam)?.fantateam_id;
  const end = useAppSelector(selectEndOfCalls);
  const hint = useCallHint();
  if (!league || !hint) return null;
  const isDrawing = league.asta_mode === 'random' || league.asta_mode === 'alphabetic';
  const isCalling = league.auction_running && !end && !isDrawing && isMine(next_turn, fantateam_id);
  return (
    <PlatformView style={styles.panel}>
      <PlatformView style={styles.lines}>
        <Typography weight={600} maxLines={3}>
          {hint.title}
        </Typography>
        {hint.text ? (
          <Typography variant="body2" color="textSecondary" maxLines={2}>
            {hint.text}
          </Typography>
        ) : null}
      </PlatformView>
      {isAdministrator || isCalling ? <PlayerToCall isMantra={league.asta_type === 'mantra'} /> : null}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: 95,
    marginBottom: 5,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: theme.palette.background.secondary,
  },
  lines: { flex: 1, gap: 4 },
});
