import { createSlice } from '@reduxjs/toolkit';

/** Nothing reads or writes this part yet. */
const fantaleaguesSlice = createSlice({
  name: 'fantaleagues',
  initialState: { fantaleagues: null },
  reducers: {},
});

export const fantaleaguesReducer = fantaleaguesSlice.reducer;
