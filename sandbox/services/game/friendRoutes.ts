import { type EndpointRoutes, refuseEarly } from './endpointRoutes';
import { answerFriendship, createFriendship, listFriendships } from './friends';

export const friendRoutes = {
  getFriendships: listFriendships,
  createFriendReq: createFriendship,
  respondFriendReq: answerFriendship,
  getRecommendedFriends: () => [],
  getFriendlyMatchRequests: () => [],
  requestFriendMatch: refuseEarly,
  updateFriendMatch: refuseEarly,
  getBrvUser: () => null,
} satisfies EndpointRoutes;
