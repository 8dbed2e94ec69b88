import type { Guard } from './Guard';

/** The first turn of a record that has neither turn nor player. */
export const guardFirstTurn =
  (next_turn: string): Guard =>
  (present) =>
    present.next_turn || present.player_id ? null : { next_turn, update_type: 'init' };

export const guardTurn =
  (next_turn: string): Guard =>
  () => ({ next_turn, update_type: 'update_turn' });

export const guardSkippedTeam =
  (fantateam_id: string, isSkipped: boolean): Guard =>
  ({ teamsToSkip }) => {
    const others = teamsToSkip.filter((id) => id !== fantateam_id);
    return { teamsToSkip: isSkipped ? [...others, fantateam_id] : others, update_type: 'teams_to_skip' };
  };
