/*
 * Maps match endpoint names to handlers that take the call and the account. The lists for today,
 * yesterday and a requested day share matchesOf and differ just in the day they pass.
 */
import { dayNow, gameDay } from '../../world/game/gameDay';
import type { EndpointRoutes } from './endpointRoutes';
import { acceptEvent, drawCreator, getEvent, listAcceptedEvents } from './events';
import { calendarOf, matchesOf, medalsOf } from './matchViews';

export const matchRoutes = {
  getCurrentDay: ({ context }) => gameDay(context),
  getBrvMatches: (call, account) => matchesOf(call, account, dayNow(call.context)),
  getBrvPreviousMatches: (call, account) => matchesOf(call, account, dayNow(call.context) - 1),
  // A missing day becomes NaN, which equals no stored day, so the list is empty.
  getDayMatches: (call, account) => matchesOf(call, account, Number(call.fields.day)),
  getBrvCalendar: calendarOf,
  getBrvPointsHistory: () => [],
  extractCreator: drawCreator,
  getEvent,
  getUserEvents: listAcceptedEvents,
  updateMatch: acceptEvent,
  getMedals: ({ context }, { id }) => medalsOf(context, id),
} satisfies EndpointRoutes;
