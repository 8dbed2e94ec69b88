import type { BRVTrainingSession } from '@/api/game/development';
import type { TrainedPlayers } from '@/store/records/game';
import type { Manager } from '../../state/game';
import { seededRandom } from '../../world/random';

/** A manager's training of that match day, ended or not. */
export function dayTraining({ user_id, training }: Manager, day: number): BRVTrainingSession {
  if (training?.day === day) return training;
  return { id: Math.floor(seededRandom(`training/${user_id}/${day}`)() * 1e9), day };
}

/** Who has trained for that match day. */
export function trainedFor(manager: Manager | undefined, day: number): TrainedPlayers {
  const players = (manager && dayTraining(manager, day).brv_training_players) ?? [];
  return Object.fromEntries(players.map(({ player_id, value }) => [player_id, { value }]));
}
