/*
 * Defines the plan that the creation form edits and its starting values.
 */
import { format } from 'date-fns/format';
import type { PlayerSet, RuleSet } from '@/store/records/players';
import { DEFAULT_CREDITS } from '../strategies/strategyActions';

/** What the person says about the strategy to create. */
export interface NewStrategy {
  strategy_name: string;
  strategy_type: RuleSet;
  players_list: PlayerSet;
  credits: number;
}

/**
 * A function, so that the name carries the day of the call and not that of the module's loading.
 */
export const proposedStrategy = (): NewStrategy => ({
  strategy_name: `Strategia ${format(new Date(), 'dd/MM/yyyy')}`,
  strategy_type: 'classic',
  players_list: 'serie-a',
  credits: DEFAULT_CREDITS,
});
