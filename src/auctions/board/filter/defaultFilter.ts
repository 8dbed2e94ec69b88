/*
 * Builds the filter's initial value: a range of local calendar days and no other restriction.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import type { LeagueFilter } from '@/api/main/leagueBoard';

const day = (date: Date) => format(date, 'yyyy-MM-dd');

/** Every league that starts within the coming weeks. */
export function defaultFilter(today = new Date()): LeagueFilter {
  // From 31 December, two months lead to 28 February, and 15 more days to 15 March.
  return {
    dateFrom: day(today),
    dateTo: day(addDays(addMonths(today, 2), 15)),
    timeFrom: '00:00',
    timeTo: '23:59',
    type: null,
    players_list: null,
    callingMode: null,
    raiseMode: null,
    auctionCredits: null,
    mod: null,
    teamsNumber: null,
    callAtQuotaz: false,
  };
}
