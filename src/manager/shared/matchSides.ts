import type { BRVMatch, LivePoints } from '@/store/records/game';

export type Side = 'home' | 'away';

/** A strip's match day: the coming one, the running one, the one before, or a look back at the day's opponents. */
export type MatchDayKind = 'next' | 'live' | 'prev' | 'recap';

/** The user's side. In a match against a creator he is the guest. */
export const sideOf = ({ team_home }: Pick<BRVMatch, 'team_home'>, user_id?: string): Side =>
  team_home === user_id ? 'home' : 'away';

export const otherSide = (side: Side): Side => (side === 'home' ? 'away' : 'home');

/** The final goals, or those of now. Nothing for a match that is over and not settled yet. */
export function goalsOf(match: BRVMatch, points?: LivePoints): Partial<Record<Side, number>> {
  return {
    home: match.result_home ?? points?.homeScore,
    away: match.result_away ?? points?.awayScore,
  };
}

/** What the user has won in the ranking. Nobody loses points against a creator. */
export function rankingPoints(match: BRVMatch, user_id?: string): number {
  const points = match[`ranking_points_${sideOf(match, user_id)}`] ?? 0;
  return match.type === 'creator' ? Math.max(0, points) : points;
}

/** With its sign, unless it is 0. */
export const signed = (figure: number) => (figure > 0 ? `+${figure}` : String(figure));
