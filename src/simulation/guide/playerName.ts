import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import type { PlayerWithStats } from '@/store/records/players';

/** The player files write names in capitals. Nobody has no name. */
export const playerName = (player: PlayerWithStats | undefined): string =>
  capitalizeFirstLetter((player?.name ?? '').toLowerCase());
