import type { Guard } from './Guard';

/** The first turn of a record that has neither turn nor player. */
export const guardFirstTurn =
  (next_turn: string): Guard =>
  (present) =>
    present.next_turn || present.player_id ? null : { next_turn, update_type: 'init' };

export const guardTurn =
  (next_turn: string, from?: string): Guard =>
  (present) =>
    from && (present.player_id || present.next_turn !== from)
      ? null
      : { next_turn, update_type: 'update_turn' };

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
