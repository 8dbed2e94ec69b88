import type { Strategy } from '@/store/records/strategies';

type DraftedField = 'strategy_name' | 'strategy_type' | 'participants' | 'period' | 'mod';

/** A strategy's settings while they are being edited. */
export interface StrategyDraft extends Pick<Strategy, DraftedField> {
  /** As typed. */
  credits: string;
}

export const draftOf = (strategy: Strategy): StrategyDraft => ({
  strategy_name: strategy.strategy_name,
  strategy_type: strategy.strategy_type,
  credits: String(strategy.credits),
  participants: strategy.participants || '10',
  period: strategy.period || 'all',
  mod: strategy.mod || 'no_mod',
});

/** What to save beside the credits. The default shown for a missing value counts as chosen. */
export function changesIn(
  { strategy_name, strategy_type, participants, period, mod }: StrategyDraft,
  strategy: Strategy,
) {
  return {
    strategy_id: strategy.strategy_id,
    ...(strategy_name !== strategy.strategy_name && { strategy_name }),
    ...(strategy_type !== strategy.strategy_type && { strategy_type }),
    ...(participants !== strategy.participants && { participants }),
    ...(period !== strategy.period && { period }),
    ...(mod !== strategy.mod && { mod }),
  };
}
