import type { BRVLeaderboard, DivisionRankingRow } from '@/api/game/rankings';
import type { TextKey } from '@/i18n';
import type { BRVMatch } from '@/store/records/game';

/** A gradient from one corner to the other. */
export type Colors = readonly [from: string, to: string];

const TOP_DIVISION = 1;
const LAST_PROMOTED = 3;
const LAST_SAFE = 7;
/** In the top division. */
const LAST_WITH_PRIZE = 2;
const RELEGATED = 3;

/** "last" for the last places where there is no division below. */
export type Zone = 'promotion' | 'prize' | 'relegation' | 'last';

/** What a place in the table leads to; nothing for those in the middle. */
export function zoneOf(
  place: number,
  { promotion, relegation, participants }: Partial<BRVLeaderboard>,
): Zone | undefined {
  if (place <= (promotion ? LAST_PROMOTED : LAST_WITH_PRIZE)) return promotion ? 'promotion' : 'prize';
  const teams = Number.parseInt(String(participants), 10);
  if (place > teams - RELEGATED) return relegation ? 'relegation' : 'last';
  return undefined;
}

/** Places in the short table. */
const WINDOW = 5;

/** The places around the manager's own; all of them if he is not in the table. */
export function nearestRows(
  rows: readonly DivisionRankingRow[],
  user_id?: string,
): readonly DivisionRankingRow[] {
  const placeOf = ({ position }: DivisionRankingRow) => Number.parseInt(String(position), 10);
  const ownRow = rows.find(({ team_id }) => team_id === user_id);
  if (!ownRow) return rows;
  const lastStart = Math.max(1, rows.length - WINDOW + 1);
  const first = Math.min(Math.max(1, placeOf(ownRow) - Math.floor(WINDOW / 2)), lastStart);
  return rows.filter((row) => placeOf(row) >= first && placeOf(row) < first + WINDOW);
}

/** The ranking points that the day has brought, by team. */
export function gainsOn(day: number, matches: readonly BRVMatch[]): Record<string, number> {
  const gains: Record<string, number> = {};
  for (const match of matches) {
    if (match.day !== day) continue;
    for (const side of ['home', 'away'] as const) {
      const team = match[`team_${side}`];
      gains[team] = (gains[team] ?? 0) + (match[`ranking_points_${side}`] ?? 0);
    }
  }
  return gains;
}

export interface Outcome {
  label: TextKey;
  look: 'up' | 'reinstated' | 'same' | 'down';
  /** The division that the label speaks of. */
  name?: string;
  colors: Colors;
}

/** How the last stage, or the season, has ended; nothing while there is no news. */
export function outcomeOf(leaderboard: BRVLeaderboard, day?: number): Outcome | undefined {
  const { end_season, prev_leaderboard, start_day, name } = leaderboard;
  const own = { name, colors: colorsOf(leaderboard.main_color, leaderboard.secondary_color) };
  if (end_season) return seasonOutcome(leaderboard, own);
  if (!prev_leaderboard || day !== start_day) return undefined;
  const { brv_league_id, prev_position, lucky_loser } = leaderboard;
  if (prev_leaderboard === brv_league_id) {
    const hasWon = brv_league_id === TOP_DIVISION && Number(prev_position) === 1;
    return hasWon
      ? { label: 'you_won_text', look: 'up', ...own }
      : { label: 'confirmed_text', look: 'same', ...own };
  }
  if (prev_leaderboard < brv_league_id) return { label: 'relegated_in_label', look: 'down', ...own };
  return lucky_loser
    ? { label: 'reinstated_in_label', look: 'reinstated', ...own }
    : { label: 'promoted_in_label', look: 'up', ...own };
}

function seasonOutcome(leaderboard: BRVLeaderboard, own: Pick<Outcome, 'name' | 'colors'>): Outcome {
  const { brv_league_id, regation, promotion } = leaderboard;
  const place = Number.parseInt(String(leaderboard.position), 10);
  if (brv_league_id === TOP_DIVISION && place === 1) return { label: 'you_won_text', look: 'up', ...own };
  if (brv_league_id !== TOP_DIVISION && place <= LAST_PROMOTED) {
    const { promotion_main_color, promotion_secondary_color } = leaderboard;
    const colors = colorsOf(promotion_main_color, promotion_secondary_color);
    return { label: 'promoted_in_label', look: 'up', name: promotion, colors };
  }
  // Nobody falls out of the lowest division.
  if (place > LAST_SAFE && regation) {
    const colors = colorsOf(leaderboard.regation_main_color, leaderboard.regation_secondary_color);
    return { label: 'relegated_in_label', look: 'down', name: regation, colors };
  }
  return { label: 'confirmed_text', look: 'same', ...own };
}

export const colorsOf = (main = '#FFFFFF', secondary = main): Colors => [main, secondary];
