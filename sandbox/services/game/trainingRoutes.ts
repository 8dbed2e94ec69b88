import { type EndpointRoutes, refuseEarly } from './endpointRoutes';

export const trainingRoutes = {
  get_brv_training: () => null,
  startTraining: refuseEarly,
  endTraining: refuseEarly,
  getTrainedPlayers: () => ({}),
  getBrvScouting: () => [],
  startScouting: refuseEarly,
  endScouting: refuseEarly,
  checkedScouting: refuseEarly,
} satisfies EndpointRoutes;
