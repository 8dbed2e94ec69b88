import { type EndpointRoutes, refuseEarly } from './endpointRoutes';

export const roomRoutes = {
  getPrizeRooms: () => [],
  joinRoom: refuseEarly,
  getRoomRanking: () => [],
} satisfies EndpointRoutes;
