/*
 * Maps the endpoint names for rewards and packs to their handlers; creating a pack goes to
 * refuseEarly.
 */
import { type EndpointRoutes, refuseEarly } from './endpointRoutes';
import { listPacks, openPack } from './packs';
import { listRewards, openReward } from './rewards';

export const rewardRoutes = {
  getRewards: listRewards,
  openReward,
  getBrvPacks: listPacks,
  openPack,
  createPack: refuseEarly,
} satisfies EndpointRoutes;
