import type { EndpointRoutes } from './endpointRoutes';

export const rankingRoutes = {
  getBrvRanking: () => [],
  getBrvRankingPreview: () => [],
  getBrvLeaderboard: () => null,
  getBrvPrevLeaderboard: () => null,
  get_brv_division_calendar: () => ({ leaderboard: null, matches: [] }),
  getBrvPrevDivisionCalendar: () => ({ leaderboard: null, matches: [] }),
  getBrvDivisionRanking: () => [],
  getBrvPrevDivisionRanking: () => [],
} satisfies EndpointRoutes;
