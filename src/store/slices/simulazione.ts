import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Simulation } from '../records/strategies';

export interface SimulazioneState {
  /** By `strategy_id`; null once a simulation was cleared. */
  simulations?: Record<string, Simulation | null>;
}

const initialState: SimulazioneState = { simulations: {} };

const simulazioneSlice = createSlice({
  name: 'simulazione',
  initialState,
  reducers: {
    setSimulazione(
      state,
      { payload }: PayloadAction<{ strategy_id: string; simulazione: Simulation | null }>,
    ) {
      state.simulations ??= {};
      state.simulations[payload.strategy_id] = payload.simulazione;
    },
  },
});

export const { setSimulazione } = simulazioneSlice.actions;
export const simulazioneReducer = simulazioneSlice.reducer;
