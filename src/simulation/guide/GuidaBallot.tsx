import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { PlatformView, rgba, Typography, theme } from '@/components/MD';
import { fittingFontSize } from '@/lineup/card/names';
import type { ClubGuide } from '@/store/records/strategies';
import type { PlayersById } from './clubPlayers';
import { PlayerImageWithRole } from './PlayerImageWithRole';
import { playerName } from './playerName';

interface GuidaBallotProps {
  players: NonNullable<ClubGuide['ballottaggi']>[number]['players'];
  playersById: PlayersById;
  isMantra: boolean;
  /** In px. */
  width: number;
}

/** A place in the eleven that several players contend for, the favourite first. */
export function GuidaBallot({ players, playersById, isMantra, width }: GuidaBallotProps) {
  const contenders = [...players].sort((one, other) => other.perc - one.perc);
  const place = Math.floor(width / contenders.length);
  return (
    <PlatformView style={{ width, gap: 6 }}>
      <PlatformView style={styles.row}>
        {contenders.map(({ player_id }) => (
          <PlatformView key={player_id} style={[styles.contender, { width: place }]}>
            <PlayerImageWithRole
              player={playersById[player_id]}
              size={Math.min(FACE, place - 8)}
              isMantra={isMantra}
            />
            <ContenderName name={playerName(playersById[player_id])} width={Math.min(80, place - 4)} />
          </PlatformView>
        ))}
      </PlatformView>
      <PlatformView style={styles.bar}>
        {contenders.map(({ player_id, perc }, index) => (
          <PlatformView key={player_id} style={[styles.share, { width: `${perc}%` }]}>
            {index === 0 ? (
              <LinearGradient
                colors={[theme.palette.warning.main, theme.palette.error.gradient]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
            <Typography fontSize={11} weight={600} noWrap>{`${perc}%`}</Typography>
          </PlatformView>
        ))}
      </PlatformView>
    </PlatformView>
  );
}

function ContenderName({ name, width }: { name: string; width: number }) {
  return (
    <Typography align="center" noWrap fontSize={fittingFontSize(name, width, 11)} style={{ maxWidth: width }}>
      {name}
    </Typography>
  );
}

/** In px. */
const FACE = 50;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  contender: { alignItems: 'center', gap: 4, paddingTop: 16 },
  bar: {
    height: 20,
    flexDirection: 'row',
    borderRadius: 100,
    overflow: 'hidden',
    backgroundColor: rgba('white', 0.08),
  },
  share: { alignItems: 'center', justifyContent: 'center' },
});
