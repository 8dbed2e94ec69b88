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
  // The server rescales the prices from the old credits to the new ones, each time that it is asked.
  isOnlyOnce: (change) => change.credits !== undefined && change.credits !== creditsBefore(change),
  async save(change, send, { isPartlySent, isLeaving }) {
    const { strategy_id } = change;
    let old_credits = creditsBefore(change);
    if (old_credits && isPartlySent && !isLeaving) {
      old_credits = (await readStrategy(strategy_id))?.credits ?? old_credits;
    }
    const isRepriced = change.credits !== old_credits;
    const endpoint = isRepriced ? updateStrategyAndGetPlayerStrategy : updateStrategy;
    try {
      await send(endpoint.initiate({ ...change, ...(old_credits && { old_credits }) }, { track: false }));
    } finally {
      outdatedLists.set(strategy_id, latestListRequest());
    }
  },
  async isSaved({ old_credits: _, ...change }) {
    return hasChange(await readStrategy(change.strategy_id), change);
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

async function readStrategy(strategy_id: string): Promise<Strategy | undefined> {
  const strategies = await readAgain(getStrategies, undefined);
  return strategies.find((strategy) => strategy.strategy_id === strategy_id);
}

/** Those that the prices on the server belong to, as far as this phone knows. */
const creditsBefore = ({ strategy_id, old_credits }: StrategyChange) =>
  old_credits && (confirmedValue(findOpen(strategy_id))?.credits ?? old_credits);

/** Shows the open strategy's new values. An auction room has its own rule set, which other changes leave alone. */
export function showChanged(strategy: Strategy) {
  const isSameType = findOpen(strategy.strategy_id)?.strategy_type === strategy.strategy_type;
  if (isSameType) store.dispatch(setStrategy(strategy));
  else selectStrategy(strategy);
}
