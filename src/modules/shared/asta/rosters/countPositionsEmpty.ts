import type { RosterSlot } from '@/store/records/auctions';
import { countTaken } from './slots';

export const countPositionsEmpty = (slots: readonly RosterSlot[] = []): number =>
  slots.length - countTaken(slots);
