import { onValue } from '@/api/realtime';
import type { LeagueAddress } from './notifyRooms';

/** Calls back at once, and whenever somebody has changed the league, its members or its teams. The result ends it. */
export const listenToNotices = ({ fantaleague_id, db }: LeagueAddress, callback: () => void): (() => void) =>
  onValue(`auction/${fantaleague_id}/last_update_asta`, callback, db);
