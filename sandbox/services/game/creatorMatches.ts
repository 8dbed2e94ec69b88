/*
 * Makes the stored matches of the game and gives a manager's daily match its creator as opponent.
 * A creator match starts with an empty home side; `openCreatorMatch` finds it while the day's
 * market is open, and `meetCreator` then fills it in. A caller gets either the match or a refusal
 * and tells them apart by `errorCode`.
 */
import type { BRVMatch } from '@/store/records/game';
import type { Context } from '../../context';
import type { Call } from '../../http/call';
import type { StoredMatch } from '../../state/game';
import type { Account } from '../../state/state';
import { dayNow, deadline } from '../../world/game/gameDay';
import { seededId } from '../../world/random';
import { refuse } from './refuse';

/**
 * The id follows from type, day and both sides, so the same pairing on the same day gives the same
 * id again.
 */
export const newMatch = (match: Pick<BRVMatch, 'type' | 'day' | 'team_home' | 'team_away'>): StoredMatch => ({
  match_id: seededId(`game/${match.type}/${match.day}/${match.team_home}/${match.team_away}`),
  result_home: null,
  result_away: null,
  ranking_points_home: null,
  ranking_points_away: null,
  ...match,
});

/** Against a creator who is still to be drawn. */
export const creatorMatch = (team_away: string, day: number): StoredMatch => ({
  ...newMatch({ type: 'creator', day, team_home: '', team_away }),
  creator_id: null,
  extracted: false,
});

/** Makes the creator the opponent of the day. */
export function meetCreator({ state }: Context, match: StoredMatch, expert_id: string) {
  // Changes the stored match in place. Its `match_id` stays the one made with the empty home side,
  // so whatever refers to the match still finds it.
  match.creator_id = expert_id;
  // A creator who is not known leaves the home side empty.
  match.team_home = state.creators.experts[expert_id]?.owner_id ?? '';
  match.extracted = true;
}

/**
 * Compares strictly, so a level that came as text has to be turned into a number first. An unknown
 * level gives an empty list.
 */
export const creatorsOfLevel = ({ state }: Context, level: number) =>
  Object.values(state.creators.experts).filter((expert) => expert.level === level);

/** What every change of the day's opponent needs. */
export function openCreatorMatch({ context }: Call, { id }: Account) {
  const today = dayNow(context);
  // The manager is the away side of his creator match, and that does not change when the opponent
  // is drawn. A match with a creator already in it is therefore found too, and callers who mind
  // have to look at `extracted`.
  const match = context.state.game.matches.find(
    ({ day, type, team_away }) => day === today && type === 'creator' && team_away === id,
  );
  if (!match) return refuse('NO_MATCH', 'Per questa giornata non hai partite');
  // The very moment of the deadline already counts as closed.
  if (context.clock.now() >= deadline(context, today)) {
    return refuse('MARKET_CLOSED', 'Le partite della giornata sono già iniziate');
  }
  return match;
}
