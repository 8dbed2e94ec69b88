/*
 * Builds the table of bonuses shown beside the players' scores, one row per kind with a figure for
 * each side. A day that is over takes its figures from the match record, a running one from the
 * live points. The reserve and away bonus rows appear only when they apply, so callers can't rely
 * on a row's position.
 */
import type { TextKey } from '@/i18n';
import type { BRVMatch, LivePoints, PlayingTeams } from '@/store/records/game';
import { badgeLevel, getAwayBonus } from '../../core/rules/awayBonus';
import { type MatchDayKind, signed } from '../../shared/matchSides';

export interface BonusRow {
  title: TextKey;
  home: string | number;
  away: string | number;
}

/** An official reserve's points; one in goal has one less. */
const RESERVE = 4;

/**
 * Index 0 is the goalkeeper's place. Reserves in goal and in two other places give 4 * 3 - 1 = 11;
 * an empty eleven gives 0.
 */
function reservesOf(eleven: readonly string[]): number {
  const count = eleven.filter((id) => id === 'riserva').length;
  return RESERVE * count - (eleven[0] === 'riserva' ? 1 : 0);
}

/** What both sides get beside their players' scores. */
export function bonusRows(
  match: BRVMatch,
  type: MatchDayKind,
  teams: PlayingTeams,
  points?: LivePoints,
): BonusRow[] {
  // Stored figures stay plain numbers, while live ones are raised to at least 0 and passed through
  // signed, so 0.5 reads "+0.5".
  const isOver = type === 'prev';
  const figure = (stored: number | undefined, live: number | undefined) =>
    isOver ? (stored ?? 0) : signed(Math.max(0, live ?? 0));
  const reserves = { home: reservesOf(teams.homeTeam), away: reservesOf(teams.awayTeam) };
  const hasAwayBonus =
    match.type === 'creator' && (isOver ? match.away_bonus : badgeLevel(match.team_away_info) > 0);
  return [
    { title: 'current_formation_label', home: teams.homeFormation, away: teams.awayFormation },
    ...(reserves.home || reserves.away ? [{ title: 'official_reserve_bonus', ...reserves } as const] : []),
    { title: 'home_advantage_label', home: figure(match.home_bonus, points?.homeBonus), away: 0 },
    ...(hasAwayBonus
      ? [{ title: 'bonus_against_gym_leader_label', home: 0, away: getAwayBonus(match, type) } as const]
      : []),
    {
      title: 'defense_modifier',
      home: figure(match.defense_bonus_home, points?.homeDefenseBonus),
      away: figure(match.defense_bonus_away, points?.awayDefenseBonus),
    },
    {
      title: 'goalkeeper_imbattibility_label',
      home: figure(match.goalkeeper_bonus_home, points?.homeGoalkeeper),
      away: figure(match.goalkeeper_bonus_away, points?.awayGoalkeeper),
    },
  ];
}
