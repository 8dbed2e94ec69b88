import type { Guard } from './Guard';
import { isBeingSold } from './guardSale';

/** Whoever is writing down a purchase moves the turn himself. */
export const guardPassedTurn =
  (from: string | null, next_turn: string): Guard =>
  (present, now) =>
    present.next_turn !== from || present.player_id || isBeingSold(present, now)
      ? null
      : { next_turn, update_type: from ? 'update_turn' : 'init' };

export const guardTurn =
  (next_turn: string): Guard =>
  () => ({ next_turn, update_type: 'update_turn' });

/** A team that is taken out while everybody waits for its call hands the turn on; `callerAfter` tells to whom. */
export const guardSkippedTeam =
  (
    fantateam_id: string,
    isSkipped: boolean,
    callerAfter: (teamsToSkip: readonly string[]) => string | null,
  ): Guard =>
  (present) => {
    const others = present.teamsToSkip.filter((id) => id !== fantateam_id);
    const teamsToSkip = isSkipped ? [...others, fantateam_id] : others;
    const isAwaited = isSkipped && !present.player_id && present.next_turn === fantateam_id;
    const next_turn = isAwaited ? callerAfter(teamsToSkip) : null;
    return { teamsToSkip, ...(next_turn && { next_turn }), update_type: 'teams_to_skip' };
  };
