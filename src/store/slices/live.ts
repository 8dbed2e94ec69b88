import { createSlice } from '@reduxjs/toolkit';
import { settersOf } from '../setters';

export interface LiveState {
  /** The `fantateam_id` that is followed while watching somebody else's auction. */
  favTeam?: string;
}

const initialState: LiveState = {};

const liveSlice = createSlice({
  name: 'live',
  initialState,
  reducers: { setFavTeam: settersOf<LiveState>().set('favTeam') },
});

export const { setFavTeam } = liveSlice.actions;
export const liveReducer = liveSlice.reducer;
