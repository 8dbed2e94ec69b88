import { type EndpointRoutes, refuseEarly } from './endpointRoutes';

export const choiceRoutes = {
  getBrvConfirmations: () => [],
  upsertBrvConfirmation: refuseEarly,
  getBrvChoiceUser: () => [],
  updateChoice: refuseEarly,
  getUserQuests: () => [],
  redeemQuest: refuseEarly,
  replaceQuest: refuseEarly,
} satisfies EndpointRoutes;
