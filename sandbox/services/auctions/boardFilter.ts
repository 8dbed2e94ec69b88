/*
 * Decides whether a league on the public board matches the filter sent with the request.
 * givenFilter only makes sure that the filter is an object; its values stay unknown, and each
 * check in isWanted copes with whatever type it meets. A condition that is missing lets the league
 * through, so an empty filter matches every league.
 */
import type { LeagueFilter } from '@/api/main/leagueBoard';
import type { Fantaleague } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { isRecord, isText } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { localTime } from '../../world/clock';

type GivenFilter = { [Name in keyof LeagueFilter]?: unknown };

/** The last number of each range; the ones not named have no end. */
const creditsUntil: Record<number, number> = { 100: 499, 500: 999 };
const fewestTeams = 6;
const mostTeams = 12;

export function givenFilter({ fields }: Call): GivenFilter {
  const { filter } = fields;
  if (filter === undefined || filter === null) return {};
  if (!isRecord(filter)) throw new Refusal(400, '"filter" cannot be read');
  return filter;
}

/**
 * Both ends are included, and an end that is not text leaves that side open. Comparing as text
 * follows the order of time only with zero-padded values, as in '09:30' <= '18:00'.
 */
const isWithin = (value: string, from: unknown, to: unknown) =>
  (!isText(from) || from <= value) && (!isText(to) || value <= to);

/**
 * Days and hours are tested separately: 18:00 to 22:00 means those hours on each day of the date
 * range.
 */
function startsWithin(start: string, { dateFrom, dateTo, timeFrom, timeTo }: GivenFilter): boolean {
  const local = localTime(Date.parse(start));
  return isWithin(local.slice(0, 10), dateFrom, dateTo) && isWithin(local.slice(11, 16), timeFrom, timeTo);
}

function hasCredits(credits: number, wanted: unknown): boolean {
  if (typeof wanted !== 'number') return true;
  // 500 accepts 500 to 999 credits. 1000 has no entry, so the upper end becomes the league's own
  // credits and 1000 or more pass.
  return credits >= wanted && credits <= (creditsUntil[wanted] ?? credits);
}

function hasTeams(count: number, wanted: unknown): boolean {
  if (typeof wanted !== 'number') return true;
  // The extremes are open: 6 also takes smaller leagues and 12 larger ones, while 8 takes exactly
  // 8.
  if (wanted === fewestTeams) return count <= wanted;
  return wanted === mostTeams ? count >= wanted : count === wanted;
}

type FilterOfRange = 'dateFrom' | 'dateTo' | 'timeFrom' | 'timeTo' | 'auctionCredits' | 'teamsNumber';

export function isWanted(start: string, league: Fantaleague, filter: GivenFilter): boolean {
  // The type asks for an entry for each filter that is not a range, so a new name in LeagueFilter
  // does not compile until it is handled here or added to FilterOfRange. Fields that the league
  // lacks get the value a filter would name.
  const choices: Record<Exclude<keyof LeagueFilter, FilterOfRange>, unknown> = {
    type: league.asta_type,
    players_list: league.players_list ?? 'serie-a',
    callingMode: league.asta_mode ?? 'chiamata',
    raiseMode: league.raise_mode ?? 'free',
    mod: league.mod || 'no_mod',
    callAtQuotaz: league.call_at_quotaz,
  };
  const names = Object.keys(choices) as (keyof typeof choices)[];
  return (
    startsWithin(start, filter) &&
    names.every((name) => !filter[name] || filter[name] === choices[name]) &&
    hasCredits(league.num_credits ?? 0, filter.auctionCredits) &&
    hasTeams(league.num_teams ?? 0, filter.teamsNumber)
  );
}
