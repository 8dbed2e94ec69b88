/*
 * Turns an auction's calling mode into its translated label, with free call for a missing mode or
 * one without an entry.
 */
import { type TextKey, translation } from '@/i18n';
import type { Fantaleague } from '@/store/records/auctions';

const names: Partial<Record<NonNullable<Fantaleague['asta_mode']>, TextKey>> = {
  draft: 'draft_label',
  alphabetic: 'alphabetical_order',
  random: 'random_label',
};

/** How the next player is found. */
export const callingMode = (asta_mode: Fantaleague['asta_mode']): string =>
  translation.t((asta_mode && names[asta_mode]) || 'free_call');
