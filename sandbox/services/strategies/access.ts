import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import { type Account, lookUp } from '../../state/state';
import type { StoredStrategy } from '../../state/strategies';

function strategyWith(call: Call, strategy_id: string): StoredStrategy {
  const strategy = lookUp(call.context.state.strategies.byId, strategy_id);
  if (!strategy) throw new Refusal(404, 'Questa strategia non esiste');
  return strategy;
}

/** The strategy that the call wants to change. */
export function ownStrategy(call: Call, { id }: Account): StoredStrategy {
  const strategy = strategyWith(call, call.requiredText('strategy_id'));
  if (strategy.record.user_id !== id) throw new Refusal(403, 'Questa strategia non è tua');
  return strategy;
}

/** The strategy that the call wants to see or copy. */
export function readableStrategy(
  call: Call,
  { id }: Account,
  strategy_id = call.requiredText('strategy_id'),
): StoredStrategy {
  const strategy = strategyWith(call, strategy_id);
  if (!strategy.isPublic && strategy.record.user_id !== id) {
    throw new Refusal(403, 'Questa strategia non è pubblica');
  }
  return strategy;
}

/** Marks the strategy as just edited, which brings it to the top of its owner's list. */
export function touch({ record }: StoredStrategy, now: number) {
  record.last_update = new Date(now).toISOString();
  record.updated_at = record.last_update;
}
