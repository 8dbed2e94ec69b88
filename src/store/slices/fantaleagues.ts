import { createSlice } from '@reduxjs/toolkit';

/** Only a part of the state's shape: no screen reads or writes it. */
const fantaleaguesSlice = createSlice({
  name: 'fantaleagues',
  initialState: { fantaleagues: null },
  reducers: {},
});

export const fantaleaguesReducer = fantaleaguesSlice.reducer;
