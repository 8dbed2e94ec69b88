import { createContext, useContext } from 'react';
import type { Room } from '@/modules/shared/asta/room/Room';

/** The open room, from the moment that its league is known. */
export const RoomContext = createContext<Room | null>(null);

export function useRoom(): Room {
  const room = useContext(RoomContext);
  if (!room) throw new Error('There is no auction room around this');
  return room;
}
