import { createContext } from 'react';

interface OrderDraftValue {
  /** Team ids; none until a team has been moved. */
  draft: readonly string[];
  setDraft: (order: readonly string[]) => void;
}

/** The call order that the administrator is making. It outlives its dialog, and goes with the menu. */
export const OrderDraft = createContext<OrderDraftValue>({ draft: [], setDraft: () => {} });
