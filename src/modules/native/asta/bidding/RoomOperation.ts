import { createContext, use, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { FooterControl } from './footerControls';
import { useLasting } from './useLasting';

/** In ms; a room on a good line answers within a tenth of it. */
const PATIENCE = 3000;

export interface RoomOperation {
  /** Whose press the room has not answered yet. */
  waiting: FooterControl | null;
  isOverdue: boolean;
  /** Does nothing while another press waits. An operation without a promise had nothing to ask the room. */
  start(control: FooterControl, operation: () => Promise<unknown> | null): Promise<void>;
}

interface Press {
  control: FooterControl;
  /** In play when it came; null between two calls. */
  player_id: string | null;
}

/**
 * The footer's presses, of which the room answers one at a time. Nobody has to wait in the bidding for one player until
 * the sale of the one before is written down.
 */
export function useRoomOperation(): RoomOperation {
  const player_id = useAppSelector(({ auction }) => auction.auction?.player_id ?? null);
  const [last, setLast] = useState<Press | null>(null);
  const isPast = last?.player_id && player_id && last.player_id !== player_id;
  const waiting = last && !isPast ? last.control : null;
  const isOverdue = useLasting(waiting, PATIENCE) && waiting !== null;

  async function start(control: FooterControl, operation: () => Promise<unknown> | null) {
    if (waiting) return;
    const answer = operation();
    if (!answer) return;
    const press = { control, player_id };
    setLast(press);
    try {
      await answer;
    } finally {
      setLast((present) => (present === press ? null : present));
    }
  }
  return { waiting, isOverdue, start };
}

const RoomOperationContext = createContext<RoomOperation | null>(null);
export const RoomOperationProvider = RoomOperationContext.Provider;

export function useFooterOperation(): RoomOperation {
  const operation = use(RoomOperationContext);
  if (!operation) throw new Error("This button stands outside the room's footer");
  return operation;
}
