/*
 * Joins the route groups of the game into one table keyed by URL, taking each URL from
 * gameMethodsMap by method name. Each handler function is wrapped so that playOn runs before it.
 */
import { gameMethodsMap } from '@/api/game/gameMethodsMap';
import type { Routes } from '../../http/routes';
import { choiceRoutes } from './choiceRoutes';
import type { EndpointRoutes } from './endpointRoutes';
import { friendRoutes } from './friendRoutes';
import { marketRoutes } from './marketRoutes';
import { matchRoutes } from './matchRoutes';
import { playOn } from './playOn';
import { rankingRoutes } from './rankingRoutes';
import { rewardRoutes } from './rewardRoutes';
import { roomRoutes } from './roomRoutes';
import { structureRoutes } from './structureRoutes';
import { teamRoutes } from './teamRoutes';
import { trainingRoutes } from './trainingRoutes';

/**
 * Required makes the type check ask for every endpoint. If two groups had the same name, the later
 * one would win.
 */
const endpoints: Required<EndpointRoutes> = {
  ...teamRoutes,
  ...matchRoutes,
  ...rankingRoutes,
  ...rewardRoutes,
  ...structureRoutes,
  ...marketRoutes,
  ...trainingRoutes,
  ...choiceRoutes,
  ...friendRoutes,
  ...roomRoutes,
};

/** Whoever asks finds the game as it stands now. */
function upToDate(route: Routes[string]): Routes[string] {
  // Anything but a function is passed on as it is, without playOn.
  if (typeof route !== 'function') return route;
  return (call, account) => {
    // Has to come first, as the route reads the state that playOn may change.
    playOn(call.context);
    return route(call, account);
  };
}

export const gameRoutes: Routes = Object.fromEntries(
  Object.entries(gameMethodsMap).map(([name, { url }]) => [
    url,
    upToDate(endpoints[name as keyof typeof gameMethodsMap]),
  ]),
);
