import { type EndpointRoutes, refuseEarly } from './endpointRoutes';

export const marketRoutes = {
  getCurrentTransfers: () => ({ old_players: [], new_players: [] }),
  saveTransfers: refuseEarly,
  getUsedPlayers: () => [],
  getUnlockedPlayers: () => [],
} satisfies EndpointRoutes;
