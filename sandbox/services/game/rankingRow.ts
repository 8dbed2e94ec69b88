/*
 * Builds one row of a ranking from the stored manager, the account's name and the creator that the
 * user owns, if there is one.
 */
import type { RankingRow } from '@/api/game/rankings';
import type { Context } from '../../context';
import { lookUp } from '../../state/state';
import { badges } from '../../world/game/catalogue';
import { nameOf } from './matchViews';

/** Anybody in a ranking, with the points that count there and how they changed last. */
export function rankingRow(context: Context, user_id: string, points: number, change: number): RankingRow {
  const { game, creators } = context.state;
  const badge_id = lookUp(game.managers, user_id)?.badge_id ?? null;
  const creator = Object.values(creators.experts).find(({ owner_id }) => owner_id === user_id);
  // A row is read by index, such as 1 for the points and 6 for the creator, so the order must
  // stay.
  return [
    user_id,
    points,
    change,
    nameOf(context, user_id),
    badge_id,
    badges.find(({ item_id }) => item_id === badge_id)?.level ?? 0,
    creator?.expert_id ?? null,
  ];
}
