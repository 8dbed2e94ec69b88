import { dayNow, gameDay } from '../../world/game/gameDay';
import type { EndpointRoutes } from './endpointRoutes';
import { acceptEvent, drawCreator, getEvent, listAcceptedEvents } from './events';
import { managerOf } from './managers';
import { calendarOf, matchesOf } from './matchViews';

export const matchRoutes = {
  getCurrentDay: ({ context }) => gameDay(context),
  getBrvMatches: (call, account) => matchesOf(call, account, dayNow(call.context)),
  getBrvPreviousMatches: (call, account) => matchesOf(call, account, dayNow(call.context) - 1),
  getDayMatches: (call, account) => matchesOf(call, account, Number(call.fields.day)),
  getBrvCalendar: calendarOf,
  getBrvPointsHistory: () => [],
  extractCreator: drawCreator,
  getEvent,
  getUserEvents: listAcceptedEvents,
  updateMatch: acceptEvent,
  /** Every creator, with whether his medal is won. */
  getMedals: (call, account) =>
    Object.keys(call.context.state.creators.experts).map((medal_id) => ({
      medal_id,
      achieved: managerOf(call, account)?.medals.includes(medal_id) ?? false,
    })),
} satisfies EndpointRoutes;
