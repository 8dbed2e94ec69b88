import { type TextKey, translation } from '@/i18n';
import type { Fantateam } from '@/store/records/auctions';

/** Why something is not done; null where the room already shows the reason, or is about to. */
export interface Refusal {
  refusal: string | null;
}

export const silently: Refusal = { refusal: null };

export const refuse = (key: TextKey, values?: Record<string, unknown>): Refusal => ({
  refusal: translation.t(key, values),
});

export const tooDear = (team: Pick<Fantateam, 'team_name'>, credits: number): Refusal =>
  refuse('team_spending_limit_text', { teamName: team.team_name, credits });

export const isRefusal = (decision: object): decision is Refusal => 'refusal' in decision;
