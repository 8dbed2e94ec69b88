import { createSlice } from '@reduxjs/toolkit';

/** Only a part of the state's shape: no screen reads or writes it. */
const socketSlice = createSlice({
  name: 'socket',
  initialState: { isConnected: false, lastMessage: null, messages: [], error: null },
  reducers: {},
});

export const socketReducer = socketSlice.reducer;
