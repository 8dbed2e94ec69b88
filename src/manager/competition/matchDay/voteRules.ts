import type { assets } from '@/assets';
import appConfig from '@/config';
import { calculateFantaMedia } from '@/players/score/fantasyScore';
import type { MatchDayFigures } from '@/store/records/playerFile';
import { DEFAULT_VOTE } from '../../core/rules/scoring';
import type { Side } from '../../shared/matchSides';
import type { MatchDayPlayer } from './matchDayPlayers';

/** "SV" for somebody without a rating, "-" as long as there is none. */
export type Figure = number | 'SV' | '-';
export type EventIcon = keyof typeof assets.icons.colored;

const TRAINING = 0.5;

/** In all of these a match day that is over is told by its number; without one it is the running day. */
type OverDay = number | undefined;

const statisticsOf = ({ gamestats }: MatchDayPlayer, day: number) =>
  gamestats?.find((row) => row.day === day && row.season === appConfig.currentSeason);

const trainingOf = (player: MatchDayPlayer, side: Side) => player[`${side}TrainingBonus`] ?? 0;

/** What stands for both figures of somebody who has not earned his own. */
function fixedFigure(player: MatchDayPlayer, day: OverDay): Figure | undefined {
  if (day !== undefined) {
    const statistics = statisticsOf(player, day);
    if (statistics?.politico) return DEFAULT_VOTE;
    return typeof statistics?.vote !== 'number' || statistics.no_vote ? 'SV' : undefined;
  }
  if (player.match?.phase === 'postponed') return DEFAULT_VOTE;
  if (player.isPlaying) return player.vote === 'SV' ? 'SV' : undefined;
  return player.match?.phase === 'over' ? 'SV' : '-';
}

const isToCome = ({ match }: MatchDayPlayer, day: OverDay) => day === undefined && match?.phase === 'toCome';

/** The rating. */
export function getVote(player: MatchDayPlayer, day: OverDay): Figure {
  if (isToCome(player, day)) return '-';
  const earned = day === undefined ? player.vote : statisticsOf(player, day)?.vote;
  return fixedFigure(player, day) ?? earned ?? DEFAULT_VOTE;
}

/** The rating with what he has done and how he has trained. */
export function getBonusVote(player: MatchDayPlayer, side: Side, day: OverDay): Figure {
  // It counts from the first whistle.
  if (isToCome(player, day)) return DEFAULT_VOTE;
  const statistics = day === undefined ? undefined : statisticsOf(player, day);
  if (statistics?.politico) return DEFAULT_VOTE;
  const score = fixedFigure(player, day) ?? earnedScore(player, statistics);
  return typeof score === 'number' ? score + TRAINING * Math.sign(trainingOf(player, side)) : score;
}

function earnedScore({ vote, bonus = 0 }: MatchDayPlayer, statistics?: MatchDayFigures): number {
  if (statistics) return calculateFantaMedia(statistics);
  return (typeof vote === 'number' ? vote : DEFAULT_VOTE) + bonus;
}

/** His events from left to right, or that he was awarded a rating for a match that was not played. */
export function getBonuses(player: MatchDayPlayer, side: Side, day: OverDay): readonly string[] | 'politico' {
  const training = trainingOf(player, side);
  const trained: EventIcon[] = training ? [training > 0 ? 'bonus' : 'malus'] : [];
  if (day === undefined) {
    const events = [...trained, ...(player.bonusList ?? [])];
    return side === 'home' ? events : events.reverse();
  }
  const statistics = statisticsOf(player, day);
  if (!statistics) return [];
  if (statistics.politico) return 'politico';
  return [...trained, ...eventsOf(statistics).reverse()];
}

const counted = [
  ['gol_fatto', 'gol_fatti'],
  ['penalty_fatto', 'rigori_fatti'],
  ['penalty_sbagliato', 'rigori_sbagliati'],
  ['gol_subito', 'gol_subiti'],
  ['autogol', 'autogol'],
  ['assist', 'ass'],
  ['penalty_parato', 'rigori_parati'],
  ['yellow_card', 'amm'],
  ['red_card', 'esp'],
] as const satisfies readonly [EventIcon, keyof MatchDayFigures][];

const eventsOf = (statistics: MatchDayFigures): EventIcon[] => [
  ...(statistics.sub_in ? (['sub_in'] as const) : []),
  ...counted.flatMap(([icon, figure]) => Array<EventIcon>(statistics[figure] || 0).fill(icon)),
  ...(statistics.sub_out ? (['sub_out'] as const) : []),
];

/** Whoever does not count for his side is faint. */
export const getOpacity = (counts: boolean) => (counts ? 1 : 0.3);
