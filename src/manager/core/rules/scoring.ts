import type { LivePlayerEvents } from '@/store/records/matches';
import type { ClassicRole } from '@/store/records/players';

/** What a player has earned on the running match day. */
export interface PlayerInfo {
  vote?: LivePlayerEvents['vote'] | null;
  bonusList?: LivePlayerEvents['bonusList'];
  /** His club's match is postponed. */
  politico?: boolean;
}

type ByPlayer<Value> = Readonly<Record<string, Value | undefined>>;

/** What a vote counts as where there is none. */
export const DEFAULT_VOTE = 6;

const CLEAN_SHEET = 0.5;
const GOAL_CONCEDED = 'gol_subito';

/** The vote, unless there is none, or none that counts. */
export const ratedVote = (vote: PlayerInfo['vote']) => (typeof vote === 'number' && vote ? vote : undefined);

/** What a defence is worth, by the mean vote of the goalkeeper and the three best defenders. */
export function calcolaBonus(mean: number): number {
  if (mean >= 7) return 6;
  if (mean >= 6.5) return 3;
  return mean >= 6 ? 1 : 0;
}

/** `eleven` are the `player_id`s who play. Official reserves have no record and defend nothing. */
export function getDefenseBonus(
  eleven: readonly string[],
  infos: ByPlayer<PlayerInfo>,
  players: ByPlayer<{ role: ClassicRole }>,
): { goalkeeperBonus: number; defenseBonus: number } {
  const playing = (role: ClassicRole) =>
    eleven.flatMap((id) => (players[id]?.role === role ? [infos[id] ?? {}] : []));
  const [goalkeeper] = playing('P');
  if (!goalkeeper) return { goalkeeperBonus: 0, defenseBonus: 0 };

  const defenders = playing('D').map(({ vote }) => ratedVote(vote) ?? DEFAULT_VOTE);
  const best = defenders.sort((one, other) => other - one).slice(0, 3);
  const sum = best.reduce((total, vote) => total + vote, ratedVote(goalkeeper.vote) ?? 0);
  const isClean = !goalkeeper.politico && !goalkeeper.bonusList?.includes(GOAL_CONCEDED);
  return {
    goalkeeperBonus: isClean ? CLEAN_SHEET : 0,
    defenseBonus: defenders.length >= 4 ? calcolaBonus(sum / 4) : 0,
  };
}

/** The goals that a side's points are worth. */
export const getScore = (points: number) => (points >= 66 ? Math.floor((points - 60) / 6) : 0);
