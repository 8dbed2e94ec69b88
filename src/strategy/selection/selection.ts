import type { Strategy } from '@/store/records/strategies';

/** What is marked in the dialog: one of the person's own strategies, or a creator and what he has published. */
export type Selection =
  { kind: 'own'; strategy_id?: string } | { kind: 'published'; strategy_id: string; creator_id: string };

export function selectionOf(open: Strategy | null | undefined): Selection {
  const { strategy_id, app_user } = open ?? {};
  if (!strategy_id || !app_user) return { kind: 'own', strategy_id };
  return { kind: 'published', strategy_id, creator_id: app_user.creator_id };
}
