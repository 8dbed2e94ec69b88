/*
 * Maps the market endpoint names to their handlers; unlocked players come as an empty list when
 * there is no manager.
 */
import type { EndpointRoutes } from './endpointRoutes';
import { managerOf } from './managers';
import { getTransfers, getUsedPlayers, saveTransfers } from './transfers';

export const marketRoutes = {
  getCurrentTransfers: getTransfers,
  saveTransfers,
  getUsedPlayers,
  getUnlockedPlayers: (call, account) => managerOf(call, account)?.unlockedPlayers ?? [],
} satisfies EndpointRoutes;
