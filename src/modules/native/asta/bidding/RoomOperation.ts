import { createContext, use, useState } from 'react';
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

/** The footer's presses, of which the room answers one at a time. */
export function useRoomOperation(): RoomOperation {
  const [waiting, setWaiting] = useState<FooterControl | null>(null);
  const isOverdue = useLasting(waiting, PATIENCE) && waiting !== null;

  async function start(control: FooterControl, operation: () => Promise<unknown> | null) {
    if (waiting) return;
    const answer = operation();
    if (!answer) return;
    setWaiting(control);
    try {
      await answer;
    } finally {
      setWaiting(null);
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
