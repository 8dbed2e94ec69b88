import type { PublicStrategy } from '@/api/main/strategies';
import { uuid } from '@/platform/uuid';
import type { Strategy } from '@/store/records/strategies';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { createOneNewStrategy, deleteOneStrategy, updateOneStrategy } from '../strategies/strategyActions';
import type { ActionRequest } from './elementAction';

/** Does what was confirmed for a strategy. Returns the copy, if one was made; rejects when it could not be done. */
export async function carryOut(
  request: ActionRequest,
  strategy: Strategy,
  published?: readonly PublicStrategy[],
): Promise<Strategy | undefined> {
  const { strategy_id, strategy_type } = strategy;
  if (request.type === 'delete') {
    await deleteOneStrategy(strategy_id);
    if (store.getState().strategy.strategy?.strategy_id === strategy_id) store.dispatch(setStrategy(null));
    return;
  }
  const { name, credits } = request;
  if (request.type === 'copy') {
    const copy = { strategy_id: uuid(), strategy_name: name, strategy_type, credits };
    return createOneNewStrategy(copy, strategy, published);
  }
  await updateOneStrategy(strategy, name, credits);
}
