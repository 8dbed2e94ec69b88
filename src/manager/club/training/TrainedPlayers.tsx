/*
 * Draws the three places of a training session and joins what the session records with the
 * season's players. A place's entry gives the player_id by which the player is looked up, and a
 * value that goes both to the card and to the verdict beside it. Without an entry the place
 * remains as an empty card with no verdict.
 */
import { StyleSheet } from 'react-native';
import type { BRVTrainingSession } from '@/api/game/development';
import { PlatformView, rgba } from '@/components/MD';
import { useSeasonPlayers } from '../../shared/useSeasonPlayers';
import { TrainingPlayer } from './TrainingPlayer';
import { trainingSentence } from './trainingSentence';
import { Verdict } from './Verdict';

/**
 * The number of places is fixed here and not taken from the session: a null session still draws
 * three empty cards, and a list of one fills place 0 and leaves 1 and 2 empty.
 */
const places = [0, 1, 2];

interface TrainedPlayersProps {
  training: BRVTrainingSession | null;
  isCompleted: boolean;
}

/** Those who train: unknown before the training has ended, and then with what came of it. */
export function TrainedPlayers({ training, isCompleted }: TrainedPlayersProps) {
  const players = useSeasonPlayers();
  return (
    <PlatformView style={isCompleted ? styles.column : styles.row}>
      {places.map((place) => {
        const trained = training?.brv_training_players?.[place];
        return (
          <PlatformView key={place} style={styles.entry}>
            <TrainingPlayer
              player={trained && players[trained.player_id]}
              trainingValue={trained?.value}
              minWidth={85}
              minHeight={70}
              imageSize={62}
              fontSize={11}
            />
            {trained ? (
              <Verdict
                value={trained.value}
                sentence={trainingSentence(training?.id, trained)}
                signHeight={45}
              />
            ) : null}
          </PlatformView>
        );
      })}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: 16,
    borderRadius: 12,
    backgroundColor: rgba('white', 0.1),
  },
  column: { gap: 24 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
