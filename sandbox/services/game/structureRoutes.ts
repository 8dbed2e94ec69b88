import { type EndpointRoutes, refuseEarly } from './endpointRoutes';

export const structureRoutes = {
  getAchievements: () => [],
  getPurchasesByCategory: () => [],
  selectStructure: refuseEarly,
  buyStructure: refuseEarly,
} satisfies EndpointRoutes;
