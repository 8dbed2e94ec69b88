import { createSlice } from '@reduxjs/toolkit';

/** Only a part of the state's shape: no screen reads or writes it. */
const styleSlice = createSlice({
  name: 'style',
  initialState: { miniSidenav: true, onMouseEnter: false },
  reducers: {},
});

export const styleReducer = styleSlice.reducer;
