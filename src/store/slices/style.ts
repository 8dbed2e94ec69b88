import { createSlice } from '@reduxjs/toolkit';

/** Nothing reads or writes this part yet. */
const styleSlice = createSlice({
  name: 'style',
  initialState: { miniSidenav: true, onMouseEnter: false },
  reducers: {},
});

export const styleReducer = styleSlice.reducer;
