import { type EndpointRoutes, refuseEarly } from './endpointRoutes';

export const rewardRoutes = {
  getRewards: () => [],
  openReward: refuseEarly,
  getBrvPacks: () => [],
  openPack: refuseEarly,
  createPack: refuseEarly,
} satisfies EndpointRoutes;
