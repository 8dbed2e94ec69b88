import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RuleSet } from '../records/players';
import type { PlayerStrategy, Strategy } from '../records/strategies';
import { settersOf } from '../setters';

export interface StrategyState {
  /** The rule set of the open strategy or auction. */
  strategyType: RuleSet;
  strategy?: Strategy | null;
  /** The open strategy's rows by `player_id`. */
  playerStrategy?: Record<string, PlayerStrategy>;
}

const initialState: StrategyState = { strategyType: 'classic' };

const { set } = settersOf<StrategyState>();

const strategySlice = createSlice({
  name: 'strategy',
  initialState,
  reducers: {
    /** The rows go with their strategy: those of another one are to be loaded first. */
    setStrategy(state, { payload }: PayloadAction<Strategy | null>) {
      if (payload?.strategy_id !== state.strategy?.strategy_id) delete state.playerStrategy;
      state.strategy = payload;
    },
    setStrategyType: set('strategyType'),
    setPlayerStrategy: set('playerStrategy'),
  },
});

export const { setStrategy, setStrategyType, setPlayerStrategy } = strategySlice.actions;
export const strategyReducer = strategySlice.reducer;
