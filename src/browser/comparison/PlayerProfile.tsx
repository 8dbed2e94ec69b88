import { StyleSheet } from 'react-native';
import { PlatformView } from '@/components/MD';
import { Chart } from '@/components/MD/Chart/Chart';
import { profileChart } from '@/players/charts/profileChart';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { SeasonCode } from '@/store/records/players';

interface PlayerProfileProps {
  player_id: string;
  season: SeasonCode;
}

/** What a season says of a player at a glance. Its place stays empty where he did not play, and while it loads. */
export function PlayerProfile({ player_id, season }: PlayerProfileProps) {
  const player = useAppSelector((state) =>
    playersOfSeason(state, season)?.find((other) => other.player_id === player_id),
  );
  const bounds = useAppSelector((state) => player && state.player.min_max?.[season]?.[player.role]);
  return (
    <PlatformView style={styles.place} testID="player-profile">
      {player ? <Chart type="polar" {...profileChart(player, bounds)} /> : null}
    </PlatformView>
  );
}

/** In px: the labels run around the chart. */
const LABEL_ROOM = 10;

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 360, aspectRatio: 1, padding: LABEL_ROOM },
});
