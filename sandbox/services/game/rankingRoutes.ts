/*
 * Serves the general ranking and a manager's division: its leaderboard, its matches and its table.
 * The routes for the running stage and for earlier ones share the same functions and differ in the
 * day, which then selects the stage. Group, place and standings come from the stages module, while
 * names, badges and colours are added here. Days before the first stage have groups but no
 * division, so the division functions answer those with nothing.
 */
import type { BRVLeaderboard, DivisionRankingRow, RankingRow } from '@/api/game/rankings';
import type { BRVMatch, MatchSide } from '@/store/records/game';
import type { Context } from '../../context';
import type { Call } from '../../http/call';
import { type Account, lookUp } from '../../state/state';
import { gameItem } from '../../world/game/catalogue';
import { divisionAt } from '../../world/game/divisions';
import { dayNow, firstStage, stageLength, stageStart } from '../../world/game/gameDay';
import { lastDay } from '../../world/season';
import type { EndpointRoutes } from './endpointRoutes';
import { fullMatch, nameOf } from './matchViews';
import { rankingRow } from './rankingRow';
import { groupMatches, groupOf, placeOf, standings } from './stages';

/** In no order: whoever shows them sorts them. */
function generalRanking({ context }: Pick<Call, 'context'>): RankingRow[] {
  const { managers } = context.state.game;
  const yesterday = dayNow(context) - 1;
  // A gain counts as the latest change if it was made yesterday; an older one, or none, shows as
  // 0.
  return Object.values(managers).map(({ user_id, points, gains }) =>
    rankingRow(context, user_id, points, gains?.day === yesterday ? gains.points : 0),
  );
}

const lookOf = (division: number, day: number) => {
  const [main_color = '', secondary_color = ''] = divisionAt(division)?.colours ?? [];
  const start_day = stageStart(day);
  // Both ends belong to the stage: one of three days that starts on 21 ends on 23.
  return { main_color, secondary_color, start_day, end_day: start_day + stageLength - 1 };
};

/** The groups of the days before the first stage are in no division. */
const divisionPlace = (context: Context, user_id: string, day: number) =>
  day < firstStage ? undefined : placeOf(context, user_id, day);

function leaderboard(context: Context, { id }: Account, day: number): BRVLeaderboard | null {
  const now = divisionPlace(context, id, day);
  const division = now && divisionAt(now.group.division);
  // Null stands for no group, a day before the first stage, or a number without a division.
  if (!now || !division) return null;
  // The first day of the stage before. It is undefined for the first stage or if the manager was
  // in no group then, and the previous place is left out.
  const before = divisionPlace(context, id, stageStart(day) - stageLength);
  const number = now.group.division;
  // Division numbers grow downwards: the one above has the lower number. At either end of the
  // scale there is no neighbour, and its fields are left out.
  const above = divisionAt(number - 1);
  const below = divisionAt(number + 1);
  // Going from division 4 to 3 is a rise. Somebody who rose without being among the first three is
  // marked as a lucky loser below.
  const hasRisen = before && before.group.division > number;
  return {
    brv_league_id: number,
    name: division.name,
    bonus: division.bonus,
    ...lookOf(number, day),
    ...(above && {
      promotion: above.name,
      promotion_main_color: above.colours[0],
      promotion_secondary_color: above.colours[1],
      promotion_bonus: above.bonus,
    }),
    ...(below && {
      relegation: below.name,
      regation: below.name,
      regation_main_color: below.colours[0],
      regation_secondary_color: below.colours[1],
      regation_bonus: below.bonus,
    }),
    participants: String(now.group.members.length),
    position: now.position,
    ...(before && { prev_leaderboard: before.group.division, prev_position: before.position }),
    ...(hasRisen && before.position > 3 && { lucky_loser: true }),
    ...(dayNow(context) > lastDay && stageStart(day) === stageStart(lastDay) && { end_season: true }),
  };
}

/** Divisions know a manager's badge by its picture alone. */
function teamInfo(context: Context, user_id: string, origin: string): DivisionRankingRow['team_info'] {
  // Without a manager or a badge no item is found, and userItems stays undefined.
  const badge = gameItem(lookUp(context.state.game.managers, user_id)?.badge_id ?? '', origin);
  const userItems = badge && [
    { level: badge.level, item: { item_type: badge.item.item_type, url: badge.item.url } },
  ];
  return { username: nameOf(context, user_id), userItems };
}

function calendar({ context, origin }: Call, { id }: Account, day: number) {
  const group = day < firstStage ? undefined : groupOf(context, id, day);
  if (!group) return { leaderboard: {}, matches: [] };
  // A lighter side than the one in matchViews: name and badge, without points or the manager's
  // other items.
  const side = (user_id: string): MatchSide => ({ user_id, ...teamInfo(context, user_id, origin) });
  const matches = groupMatches(context, group, day).map((match): BRVMatch => {
    // Takes the lineups out of the reply; both team infos are replaced in the next step, so
    // fullMatch needs no origin here.
    const { team_home_lineup, team_away_lineup, ...known } = fullMatch(context, match);
    return { ...known, team_home_info: side(match.team_home), team_away_info: side(match.team_away) };
  });
  return { leaderboard: lookOf(group.division, day), matches };
}

function divisionRanking({ context, origin }: Call, { id }: Account, day: number): DivisionRankingRow[] {
  const group = day < firstStage ? undefined : groupOf(context, id, day);
  if (!group) return [];
  // The standings arrive in order, so the index gives the position: index 0 is place 1.
  return standings(context, group, day).map(({ user_id, ...row }, place) => {
    return {
      team_id: user_id,
      position: String(place + 1),
      team_info: teamInfo(context, user_id, origin),
      matches_won: row.won,
      matches_drawn: row.drawn,
      matches_lost: row.lost,
      total_points: row.points,
      calculated_ranking_points: row.rankingPoints,
    };
  });
}

/**
 * A day that is missing or no number becomes 0, which lies before the first stage and gives the
 * empty replies.
 */
const wantedDay = ({ fields }: Call) => Number(fields.day) || 0;

export const rankingRoutes = {
  getBrvRanking: generalRanking,
  // Sorting in place is fine here, because generalRanking builds a new array on each call. Entry 1
  // of a row holds the points.
  getBrvRankingPreview: (call) =>
    generalRanking(call)
      .sort((one, other) => other[1] - one[1])
      .slice(0, 10),
  getBrvLeaderboard: ({ context }, account) => leaderboard(context, account, dayNow(context)),
  getBrvPrevLeaderboard: (call, account) => leaderboard(call.context, account, wantedDay(call)),
  get_brv_division_calendar: (call, account) => calendar(call, account, dayNow(call.context)),
  getBrvPrevDivisionCalendar: (call, account) => calendar(call, account, wantedDay(call)),
  getBrvDivisionRanking: (call, account) => divisionRanking(call, account, dayNow(call.context)),
  getBrvPrevDivisionRanking: (call, account) => divisionRanking(call, account, wantedDay(call)),
} satisfies EndpointRoutes;
