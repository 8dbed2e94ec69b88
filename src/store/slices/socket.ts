import { createSlice } from '@reduxjs/toolkit';

/** Nothing reads or writes this part yet. */
const socketSlice = createSlice({
  name: 'socket',
  initialState: { isConnected: false, lastMessage: null, messages: [], error: null },
  reducers: {},
});

export const socketReducer = socketSlice.reducer;
