import { createContext, type Dispatch, type SetStateAction } from 'react';

interface OrderDraftValue {
  /** Team ids; none until a team has been moved. */
  draft: readonly string[];
  setDraft: Dispatch<SetStateAction<readonly string[]>>;
}

/** The call order that the administrator is making. It outlives its dialog, and goes with the menu. */
export const OrderDraft = createContext<OrderDraftValue>({ draft: [], setDraft: () => {} });
