import type { Line } from '../line/Line';
import { followRecord } from './followRecord';
import { openLiveSwitch } from './liveSwitch';
import { openDesk } from './openDesk';
import { openAssigning } from './operations/assigning';
import { openBidding } from './operations/bidding';
import { openDrawing } from './operations/drawing';
import { openSelling } from './operations/selling';
import type { Room, RoomServices } from './Room';
import type { Scene } from './rules/Scene';

/** Where one of these is new, the room is derived anew. */
const marksOf = ({ auction, assignment, isConnected, offset, summaries }: Scene) =>
  [auction, assignment, isConnected, offset, auction.player_id ? null : summaries] as const;

/** The room of a league whose line is open. */
export function openRoomOn(line: Line, fantaleague_id: string, services: RoomServices): Room {
  const desk = openDesk({ fantaleague_id, line, services, settle: () => follower.follow() });
  const follower = followRecord(desk);
  let marks: readonly unknown[] = [];

  function onChange(): void {
    const scene = desk.look();
    if (!scene) return;
    const present = marksOf(scene);
    const isKnown = present.every((mark, index) => mark === marks[index]);
    marks = present;
    if (!isKnown) follower.follow();
  }

  const unsubscribe = services.store.subscribe(onChange);
  onChange();

  return {
    ...openBidding(desk),
    ...openSelling(desk, openLiveSwitch(services)),
    ...openAssigning(desk, services),
    ...openDrawing(desk, services),
    handleEndOfTimer: follower.handleEndOfTimer,
    line,
    close() {
      unsubscribe();
      follower.close();
      desk.close();
      line.close();
    },
  };
}
