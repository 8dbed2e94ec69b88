import { StyleSheet } from 'react-native';
import { PlayerMainInfo } from '@/browser/PlayerMainInfo';
import { PlatformView, rgba, Transition, theme } from '@/components/MD';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { CloseBannerButton } from './CloseBannerButton';
import { PlayerCreditsInfo } from './PlayerCreditsInfo';
import { UnknownPlayer } from './UnknownPlayer';

/** The player in play, or whom this person is about to call. */
export function AstaPlayerInfoBanner() {
  const activePlayerId = useAppSelector(({ asta }) => asta.activePlayerId);
  const player = useAppSelector(selectActivePlayer);
  const isMantra = useAppSelector(({ asta }) => asta.asta?.asta_type === 'mantra');
  const isTarget = useAppSelector(
    ({ persisted }) => player && persisted.allPlayersTargets?.includes(player.player_id),
  );
  if (!activePlayerId) return null;
  return (
    <Transition in timeout={500} sx={{ height: 100 }}>
      <PlatformView style={[styles.row, isTarget && styles.target]}>
        {player ? (
          <>
            <PlayerMainInfo type="astaSelection" player={player} isMantra={isMantra} />
            <PlayerCreditsInfo />
          </>
        ) : (
          <>
            <UnknownPlayer player_id={activePlayerId} />
            <PlatformView style={styles.corner}>
              <CloseBannerButton />
            </PlatformView>
          </>
        )}
      </PlatformView>
    </Transition>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 95,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: theme.palette.colors.bluegrey[800],
    backgroundColor: rgba(theme.palette.info.main, 0.2),
  },
  corner: { alignSelf: 'flex-start' },
  target: { borderColor: theme.palette.error.main },
});
