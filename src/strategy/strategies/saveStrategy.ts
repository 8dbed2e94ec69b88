import { readAgain } from '@/api/cachedReply';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { confirmedValue, editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import { selectStrategy } from '@/auth/selectStrategy';
import type { Strategy } from '@/store/records/strategies';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { deletedStrategies } from './deletedStrategies';

type StrategyChange = ArgumentOf<(typeof methodsMap)['updateStrategy']>;

const { getStrategies, updateStrategy, updateStrategyAndGetPlayerStrategy } = generalApi.endpoints;

/** The list's latest request when a strategy's last save ended: its reply may be older than the save. */
const outdatedLists = new Map<string, string | undefined>();

const latestListRequest = () => getStrategies.select()(store.getState()).requestId;

/** Whether the list was read after everything that this phone has changed in a strategy. */
export function isListUpToDate(strategy_id: string): boolean {
  return !edits.isSaving(strategy_id) && outdatedLists.get(strategy_id) !== latestListRequest();
}

const edits = savedEdits<StrategyChange>({
  recordOf: ({ strategy_id }) => strategy_id,
  isGone: deletedStrategies.has,
  show: (change) => [editOptimistically(openStrategy(change.strategy_id), { type: 'update' }, change)],
  async save(change, send) {
    const { strategy_id } = change;
    // The server rescales the prices from the credits that it has.
    const old_credits = change.old_credits && (savedCredits(strategy_id) ?? change.old_credits);
    const isRepriced = change.credits !== old_credits;
    const endpoint = isRepriced ? updateStrategyAndGetPlayerStrategy : updateStrategy;
    try {
      await send(endpoint.initiate({ ...change, ...(old_credits && { old_credits }) }, { track: false }));
    } finally {
      outdatedLists.set(strategy_id, latestListRequest());
    }
  },
  async isSaved({ old_credits: _, ...change }) {
    const strategies = await readAgain(getStrategies, undefined);
    return hasChange(
      strategies.find(({ strategy_id }) => strategy_id === change.strategy_id),
      change,
    );
  },
});

/**
 * Changes a strategy. If it is open, the screens show the change at once, and the old values again when the server
 * refuses it; the person is told.
 */
export const saveStrategy = edits.save;

function findOpen(strategy_id: string): Strategy | undefined {
  const { strategy } = store.getState().strategy;
  return strategy?.strategy_id === strategy_id ? strategy : undefined;
}

const openStrategy = (strategy_id: string) => ({
  read: () => findOpen(strategy_id),
  write: (strategy: unknown) => showChanged(strategy as Strategy),
});

const savedCredits = (strategy_id: string) => confirmedValue(findOpen(strategy_id))?.credits;

/** Shows the open strategy's new values. An auction room has its own rule set, which other changes leave alone. */
export function showChanged(strategy: Strategy) {
  const isSameType = findOpen(strategy.strategy_id)?.strategy_type === strategy.strategy_type;
  if (isSameType) store.dispatch(setStrategy(strategy));
  else selectStrategy(strategy);
}
