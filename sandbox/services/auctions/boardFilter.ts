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

const isWithin = (value: string, from: unknown, to: unknown) =>
  (!isText(from) || from <= value) && (!isText(to) || value <= to);

function startsWithin(start: string, { dateFrom, dateTo, timeFrom, timeTo }: GivenFilter): boolean {
  const local = localTime(Date.parse(start));
  return isWithin(local.slice(0, 10), dateFrom, dateTo) && isWithin(local.slice(11, 16), timeFrom, timeTo);
}

function hasCredits(credits: number, wanted: unknown): boolean {
  if (typeof wanted !== 'number') return true;
  return credits >= wanted && credits <= (creditsUntil[wanted] ?? credits);
}

function hasTeams(count: number, wanted: unknown): boolean {
  if (typeof wanted !== 'number') return true;
  if (wanted === fewestTeams) return count <= wanted;
  return wanted === mostTeams ? count >= wanted : count === wanted;
}

export function isWanted(start: string, league: Fantaleague, filter: GivenFilter): boolean {
  const choices = [
    [filter.type, league.asta_type],
    [filter.players_list, league.players_list ?? 'serie-a'],
    [filter.callingMode, league.asta_mode ?? 'chiamata'],
    [filter.raiseMode, league.raise_mode ?? 'free'],
    [filter.mod, league.mod || 'no_mod'],
    [filter.callAtQuotaz || null, league.call_at_quotaz],
  ];
  return (
    startsWithin(start, filter) &&
    choices.every(([wanted, value]) => wanted === undefined || wanted === null || wanted === value) &&
    hasCredits(league.num_credits ?? 0, filter.auctionCredits) &&
    hasTeams(league.num_teams ?? 0, filter.teamsNumber)
  );
}
