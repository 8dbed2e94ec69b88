import { createSlice } from '@reduxjs/toolkit';
import type { Purchase } from '../records/auctions';
import { settersOf } from '../setters';

export interface PurchasesState {
  /** The open auction's; null while none is open. */
  purchases: Purchase[] | null;
}

const initialState: PurchasesState = { purchases: null };

const purchasesSlice = createSlice({
  name: 'purchases',
  initialState,
  reducers: { setPurchases: settersOf<PurchasesState>().set('purchases') },
});

export const { setPurchases } = purchasesSlice.actions;
export const purchasesReducer = purchasesSlice.reducer;
