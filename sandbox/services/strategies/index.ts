/*
 * Joins the handlers of the neighbouring modules into one route table, in which each key is an
 * address and each value the function that answers it. Strategies, the players planned in them,
 * role overrides, simulations and the guide meet here. The public list is the one entry wrapped in
 * `anyone`.
 */
import { anyone, type Routes } from '../../http/routes';
import { readGuide } from './guide';
import { listOverrides, listPlayers, replaceOverrides, updatePlayer } from './players';
import { readSimulation, saveSimulation } from './simulation';
import {
  createStrategy,
  deleteStrategy,
  listPublicStrategies,
  listStrategies,
  removeTier,
  unarchiveStrategy,
  updateStrategy,
} from './strategies';

export const strategiesRoutes: Routes = {
  'v2/strategy': listStrategies,
  'v2/strategy/create': createStrategy,
  'v2/strategy/update': updateStrategy,
  'v2/strategy/delete': deleteStrategy,
  'v2/strategy/unarchive': unarchiveStrategy,
  'strategy/public': anyone(listPublicStrategies),
  'strategy/remove_fascia': removeTier,
  'v2/player-strategy': listPlayers,
  'v2/player-strategy/update': updatePlayer,
  'players/override': listOverrides,
  'players/override/update': replaceOverrides,
  simulation: readSimulation,
  'simulation/update': saveSimulation,
  guida: readGuide,
};
