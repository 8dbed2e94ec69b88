import type { TextKey } from '@/i18n';

export const ALL_SOUNDS = 'all_sounds';

/** The tags that clips have, in the order in which the board offers them. */
export const soundFilterOptions = [
  { id: ALL_SOUNDS, label: 'all_label' },
  { id: 'esultanza', label: 'celebration_sound' },
  { id: 'risposta', label: 'response_sound' },
  { id: 'in asta', label: 'in_auction_sound' },
  { id: 'dravoni', label: 'dravoni_sound' },
  { id: 'a caso', label: 'random_sound' },
  { id: 'rilancio', label: 'bid_sound' },
  { id: 'rimpianto', label: 'regret_sound' },
] as const satisfies readonly { id: string; label: TextKey }[];
