/*
 * Fades in the facts about one trained player, part after part, and reports when the last has come
 * in. A table holds the start of each part, and fade turns the name of a part into the props of
 * its Transition. The player and the prices come from hooks of their own and may be missing at
 * first; the timetable does not wait for them, and the parts fill in once the data is there.
 */
import { StyleSheet } from 'react-native';
import { useGetPlayersPrices } from '@/api/game/hooks';
import {
  Coin,
  PlatformView,
  RoleIcon,
  TeamWithColor,
  Transition,
  Typography,
  useDelay,
} from '@/components/MD';
import { getShortFromRole } from '@/players/roles/roleLabels';
import { mapTeams } from '@/store/records/teams';
import { useSeasonPlayers } from '../../shared/useSeasonPlayers';
import { TrainingPlayer } from './TrainingPlayer';
import { Verdict } from './Verdict';

interface RevealProps {
  trained: { player_id: string; value: number };
  sentence?: string;
  /**
   * Tied to the time since mounting and not to the data, so it comes even if the player is still
   * unknown.
   */
  onRevealed: () => void;
}

/** In ms. */
const FADE = 500;
/**
 * 500 ms to fade in and 500 ms of rest before the next part: the role starts at 1000 ms and the
 * verdict at 5000 ms.
 */
const STEP = 2 * FADE;

/** When each part begins to come in. */
const starts = { frame: 0, role: STEP, club: 2 * STEP, price: 3 * STEP, player: 4 * STEP, verdict: 5 * STEP };

/** One player of the training, bit by bit. */
export function Reveal({ trained, sentence, onRevealed }: RevealProps) {
  // Undefined for an id that is not among the season's players, hence the optional reads below.
  const player = useSeasonPlayers()[trained.player_id];
  const [prices] = useGetPlayersPrices();
  // The verdict is fully there after 5000 + 500 = 5500 ms.
  useDelay(starts.verdict + FADE, onRevealed);
  // The transitions are "in" from the first render, so the delay alone sets their order.
  const fade = (part: keyof typeof starts) => ({ in: true, timeout: FADE, delay: starts[part] });
  // The empty TrainingPlayer stands in the flow and gives the place its size. The filled one lies
  // over it with absoluteFill, so it appears in the frame without moving anything.
  return (
    <PlatformView style={styles.page}>
      <PlatformView style={styles.facts}>
        <Transition {...fade('role')} sx={styles.fact}>
          <Label text={player && getShortFromRole(player.role)} />
          {player ? <RoleIcon position={player.role} size={50} fontSize={24} /> : null}
        </Transition>
        <Transition {...fade('club')} sx={styles.fact}>
          <Label text={player?.team_name_short} />
          <TeamWithColor
            team={mapTeams[player?.team_name_short ?? '']}
            logo="official"
            noText
            noBackground
            logoSize={50}
          />
        </Transition>
        <Transition {...fade('price')} sx={styles.fact}>
          <Label text={prices?.[trained.player_id]?.price} />
          <Coin size={50} />
        </Transition>
      </PlatformView>
      <PlatformView>
        <Transition {...fade('frame')}>
          <TrainingPlayer />
        </Transition>
        <Transition {...fade('player')} sx={StyleSheet.absoluteFill}>
          <TrainingPlayer player={player} trainingValue={trained.value} />
        </Transition>
      </PlatformView>
      <Transition {...fade('verdict')} sx={styles.verdict}>
        <Typography variant="h5" align="center">
          {trained.value > 0 ? 'Bonus di' : 'Malus di'}
        </Typography>
        <Verdict value={trained.value} sentence={sentence} signHeight={40} />
      </Transition>
    </PlatformView>
  );
}

/**
 * Takes undefined and null, for which React draws no text, so callers can pass what has not loaded
 * yet.
 */
function Label({ text }: { text?: string | number | null }) {
  return (
    <Typography variant="h5" uppercase>
      {text}
    </Typography>
  );
}

/**
 * The facts share the row in equal thirds, so the width of one label does not shift the others.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 40, padding: 16 },
  facts: { flexDirection: 'row', alignSelf: 'stretch' },
  fact: { flex: 1, alignItems: 'center' },
  // Room for the longest sentence: whoever comes next stands in the same place.
  verdict: { width: '100%', maxWidth: 280, minHeight: 150 },
});
