/*
 * Maps the endpoint names for structures and achievements to the handlers that answer them.
 */
import type { EndpointRoutes } from './endpointRoutes';
import { buyStructure, listAchievements, listLevels, selectStructure } from './structures';

export const structureRoutes = {
  getAchievements: listAchievements,
  getPurchasesByCategory: listLevels,
  selectStructure,
  buyStructure,
} satisfies EndpointRoutes;
