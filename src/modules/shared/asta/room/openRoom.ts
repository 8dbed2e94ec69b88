import type { AuctionLeague } from '@/store/records/auctions';
import { openLine } from '../line/openLine';
import { isMine } from '../selectors';
import { openRoomOn } from './openRoomOn';
import type { Room, RoomServices } from './Room';

/** Opens the league's line and keeps the room up with it. Of this league only the id and the database stay. */
export function openRoom(league: AuctionLeague, services: RoomServices): Room {
  const { store, reloadLeague, say, client } = services;
  const uid = store.getState().auth.user?.uid ?? '';
  const isParticipant = league.fantateams.some(({ user_id }) => isMine(user_id, uid));
  const line = openLine({ store, league, uid, isParticipant, reloadLeague, say, client });
  return openRoomOn(line, league.fantaleague_id, services);
}
