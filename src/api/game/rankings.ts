import { numberOf } from '@/plain/numbers';
import type { BRVMatch, BRVUserItem, MatchSide, RankingPoints } from '@/store/records/game';
import { rowsTagged } from '../endpoint';
import { list, orElse, orEmpty, orNull, present, record } from '../replies';
import type { GameTag } from '../tags';
import type { BRVMedal } from './structures';

export const rankingNames = {
  GET_BRV_RANKING: 'getBrvRanking',
  GET_BRV_RANKING_PREVIEW: 'getBrvRankingPreview',
  GET_BRV_LEADERBOARD: 'getBrvLeaderboard',
  GET_BRV_PREV_LEADERBOARD: 'getBrvPrevLeaderboard',
  GET_BRV_DIVISION_CALENDAR: 'get_brv_division_calendar',
  GET_BRV_PREV_DIVISION_CALENDAR: 'getBrvPrevDivisionCalendar',
  GET_BRV_DIVISION_RANKING: 'getBrvDivisionRanking',
  GET_BRV_PREV_DIVISION_RANKING: 'getBrvPrevDivisionRanking',
  GET_BRV_USER: 'getBrvUser',
} as const;

export type RankingRow = [
  user_id: string,
  points: number,
  /** Since the last update. */
  change: number,
  username: string | null,
  badge_id: string | null,
  badge_level: number | null,
  creator_id: string | null,
];

interface StageLook {
  /** First and last match day. */
  start_day: number;
  end_day: number;
  main_color: string;
  secondary_color: string;
}

/** How the manager stands in one stage of the divisions. */
export interface BRVLeaderboard extends StageLook {
  /** 1 is the top division. */
  brv_league_id: number;
  name: string;
  /** Next season's credits for those who end the season here. */
  bonus: number;
  /** The divisions above and below; absent at the ends. */
  promotion?: string;
  promotion_main_color?: string;
  promotion_secondary_color?: string;
  promotion_bonus?: number;
  /** The ranking reads one spelling, the home's card the other. */
  relegation?: string;
  regation?: string;
  regation_main_color?: string;
  regation_secondary_color?: string;
  regation_bonus?: number;
  participants: number | string;
  position: number;
  /** The division and place of the stage before. */
  prev_leaderboard?: number;
  prev_position?: number;
  /** Promoted in place of another team. */
  lucky_loser?: boolean;
  /** The season's last stage is over. */
  end_season?: boolean;
}

export interface DivisionStage {
  /** Null for a manager without a division. */
  leaderboard: StageLook | null;
  matches: BRVMatch[];
}

export interface DivisionRankingRow {
  /** A user id. */
  team_id: string;
  position: number | string;
  team_info: Pick<MatchSide, 'username' | 'userItems'>;
  matches_won: number;
  matches_drawn: number;
  matches_lost: number;
  total_points: number;
  calculated_ranking_points: number;
}

export interface BRVUser {
  username: string;
  brv_points: RankingPoints;
  items: BRVUserItem[];
  medals: BRVMedal[];
}

interface StageKey {
  /** Any match day of the stage. */
  day: number;
}

const { query } = rowsTagged<GameTag>();

const standing = orNull<BRVLeaderboard>(record({ brv_league_id: present }));
const stage = orElse<DivisionStage>(
  { leaderboard: null, matches: [] },
  record(
    { leaderboard: orNull(record({ start_day: present })), matches: orEmpty(list) },
    'leaderboard',
    'matches',
  ),
);

/** By place, so that no name tells the figures from a manager who is called "1899". */
export const ranking = (json: unknown): RankingRow[] =>
  list<RankingRow>(json).map(([user_id, points, change, username, badge_id, badge_level, creator_id]) => [
    user_id,
    numberOf(points),
    numberOf(change),
    username,
    badge_id,
    numberOf(badge_level),
    creator_id,
  ]);

export const rankingEndpoints = {
  [rankingNames.GET_BRV_RANKING]: query<void, RankingRow[]>({
    url: '/get-brv-ranking-new',
    method: 'GET',
    reply: ranking,
    tags: ['Ranking'],
  }),
  [rankingNames.GET_BRV_RANKING_PREVIEW]: query<void, RankingRow[]>({
    url: '/get-brv-ranking-preview-new',
    method: 'GET',
    reply: ranking,
  }),
  [rankingNames.GET_BRV_LEADERBOARD]: query<void, BRVLeaderboard | null>({
    url: '/get-leaderboard',
    reply: standing,
  }),
  [rankingNames.GET_BRV_PREV_LEADERBOARD]: query<StageKey, BRVLeaderboard | null>({
    url: '/get-prev-leaderboard',
    reply: standing,
  }),
  [rankingNames.GET_BRV_DIVISION_CALENDAR]: query<void, DivisionStage>({
    url: '/get-division-matches',
    reply: stage,
  }),
  [rankingNames.GET_BRV_PREV_DIVISION_CALENDAR]: query<StageKey, DivisionStage>({
    url: '/get-prev-division-matches',
    reply: stage,
  }),
  [rankingNames.GET_BRV_DIVISION_RANKING]: query<void, DivisionRankingRow[]>({
    url: '/get-division-ranking',
    reply: orEmpty(list),
  }),
  [rankingNames.GET_BRV_PREV_DIVISION_RANKING]: query<StageKey, DivisionRankingRow[]>({
    url: '/get-prev-division-ranking',
    reply: orEmpty(list),
  }),
  [rankingNames.GET_BRV_USER]: query<{ user_id: string }, BRVUser | null>({
    url: '/get-brv-user',
    reply: orNull(
      record({ items: orEmpty(list), medals: orEmpty(list), brv_points: orEmpty(list) }, 'username', 'items'),
    ),
  }),
};
