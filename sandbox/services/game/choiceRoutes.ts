/*
 * Ties the app's endpoint names to the handlers of renewals, choices and quests. `satisfies` makes
 * a name outside the app's own map fail to compile, yet keeps the exact keys in the type.
 */
import { listChoices, makeChoice } from './choices';
import type { EndpointRoutes } from './endpointRoutes';
import { listQuests, redeemQuest, replaceQuest } from './quests';
import { listRenewals, saveRenewals } from './renewals';

export const choiceRoutes = {
  getBrvConfirmations: listRenewals,
  upsertBrvConfirmation: saveRenewals,
  getBrvChoiceUser: listChoices,
  updateChoice: makeChoice,
  getUserQuests: listQuests,
  redeemQuest,
  replaceQuest,
} satisfies EndpointRoutes;
