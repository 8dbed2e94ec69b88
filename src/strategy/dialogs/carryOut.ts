import type { PublicStrategy } from '@/api/main/strategies';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { changeCredits, saveStrategy } from '../strategies/saveStrategy';
import { createOneNewStrategy, deleteOneStrategy } from '../strategies/strategyActions';
import type { ActionRequest } from './elementAction';

/** Does what was confirmed for a strategy. Returns the copy, if one was made; rejects when it could not be done. */
export async function carryOut(
  request: ActionRequest,
  strategy: Strategy,
  published?: readonly PublicStrategy[],
): Promise<Strategy | undefined> {
  const { strategy_id, strategy_type } = strategy;
  const isOpen = () => store.getState().strategy.strategy?.strategy_id === strategy_id;
  if (request.type === 'delete') {
    await deleteOneStrategy(strategy_id);
    if (isOpen()) store.dispatch(setStrategy(null));
    return;
  }
  const { name, credits } = request;
  if (request.type === 'copy') {
    const copy = { strategy_id: request.copyId, strategy_name: name, strategy_type, credits };
    return createOneNewStrategy(copy, strategy, published);
  }
  if (!isOpen()) selectStrategy(strategy);
  // Whatever the dialog does not ask for may have been changed on another phone since it was opened.
  if (request.type === 'update_credits') await changeCredits(strategy_id, credits);
  else if (name !== strategy.strategy_name) saveStrategy({ strategy_id, strategy_name: name });
}
