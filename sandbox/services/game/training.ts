/*
 * Shows the training of the current match day and completes it by drawing which players gain or
 * lose. Both functions start from `dayTraining`; the finished session is stored on the manager,
 * and its `end_date` marks it as done.
 */
import type { BRVTrainingSession } from '@/api/game/development';
import type { Call } from '../../http/call';
import type { Account } from '../../state/state';
import { dayNow, deadline } from '../../world/game/gameDay';
import { seededRandom, shuffled } from '../../world/random';
import { lastDay } from '../../world/season';
import { dayTraining } from './dayTraining';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';

/** In the order in which the players are shown. */
const values = [0.5, 0.5, -0.5];

export function getTraining(call: Call, account: Account): BRVTrainingSession | null {
  const manager = managerOf(call, account);
  return manager ? dayTraining(manager, dayNow(call.context)) : null;
}

export function endTraining(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const { clock } = call.context;
  const day = dayNow(call.context);
  const training = dayTraining(manager, day);
  // Tested before the draw, so a finished training is not replaced.
  if (training.end_date) return refuse('TRAINED', 'Hai già allenato la squadra per questa giornata');
  if (day > lastDay)
    return refuse('SEASON_OVER', 'Il campionato è finito: gli allenamenti riprendono con il prossimo');
  if (clock.now() >= deadline(call.context, day)) {
    return refuse('MARKET_CLOSED', 'Le partite della giornata sono già iniziate');
  }
  // The seed consists of manager and day, so the same roster gives the same result again. Both
  // shuffles draw from this one generator, which makes their order part of the result.
  const random = seededRandom(`trained/${manager.user_id}/${day}`);
  const players = shuffled(manager.roster, random);
  // Three values are dealt to the first three shuffled players; with fewer players the spare
  // values are dropped.
  manager.training = {
    ...training,
    end_date: new Date(clock.now()).toISOString(),
    brv_training_players: shuffled(values, random).flatMap((value, place) => {
      const player = players[place];
      return player ? { player_id: player.player_id, value } : [];
    }),
  };
  return {};
}
