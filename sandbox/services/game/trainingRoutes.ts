/*
 * Maps the endpoint names for training and scouting to their handlers, most of which live in the
 * training and scouts modules.
 */
import { dayNow } from '../../world/game/gameDay';
import { trainedFor } from './dayTraining';
import type { EndpointRoutes } from './endpointRoutes';
import { managerOf } from './managers';
import { refuse } from './refuse';
import { acceptFinding, callScoutBack, listScouts, sendScout } from './scouts';
import { endTraining, getTraining } from './training';

export const trainingRoutes = {
  get_brv_training: getTraining,
  // Starting is refused whatever is sent: `getTraining` supplies the day's session without a
  // request to start it.
  startTraining: () => refuse('BEGUN', "L'allenamento di ogni giornata inizia da solo"),
  endTraining,
  getTrainedPlayers: (call, account) => trainedFor(managerOf(call, account), dayNow(call.context)),
  getBrvScouting: listScouts,
  startScouting: sendScout,
  endScouting: callScoutBack,
  checkedScouting: acceptFinding,
} satisfies EndpointRoutes;
