import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { type CachedValue, confirmedValue, editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { type TierChanges, withTierChanges } from '../tiers';
import { isStrategyGone } from './deletedStrategies';
import { readStrategy } from './readStrategy';

/** What the person has changed. The server takes the tiers' names as a whole, but he changes one at a time. */
type StrategyChange = Omit<ArgumentOf<(typeof methodsMap)['updateStrategy']>, 'custom_fasce'> & {
  tiers?: TierChanges;
};

const { getStrategies, updateStrategy, updateStrategyAndGetPlayerStrategy } = generalApi.endpoints;

/** The list's latest request when a strategy's last save ended: its reply may be older than the save. */
const outdatedLists = new Map<string, string | undefined>();

export const latestListRequest = () => getStrategies.select()(store.getState()).requestId;

/** Whether the list was read after everything that this phone has changed in a strategy. */
export function isListUpToDate(strategy_id: string): boolean {
  return !edits.isSaving(strategy_id) && outdatedLists.get(strategy_id) !== latestListRequest();
}

const edits = savedEdits<StrategyChange>({
  name: 'strategy',
  recordOf: ({ strategy_id }) => strategy_id,
  isGone: isStrategyGone,
  merge: (earlier, later) => {
    const tiers = (earlier.tiers || later.tiers) && { ...earlier.tiers, ...later.tiers };
    return { ...earlier, ...later, ...(tiers && { tiers }) };
  },
  show: (change) => [
    editOptimistically(openStrategy(change.strategy_id), (strategy) => ({
      ...strategy,
      ...fieldsOf(change, strategy),
    })),
  ],
  isSentAlone: ({ budget }) => budget !== undefined,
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
    // Another phone may have named other tiers.
    const named = change.tiers && (isLeaving ? findKnown(strategy_id) : await readStrategy(strategy_id));
    if (change.tiers && !named) throw new Error('The strategy whose tiers were named is gone');
    const fields = { ...fieldsOf(change, named), ...(old_credits && { old_credits }) };
    try {
      await send(endpoint.initiate(fields, { track: false }));
    } finally {
      outdatedLists.set(strategy_id, latestListRequest());
    }
  },
  async isSaved({ old_credits: _, ...change }) {
    const strategy = await readStrategy(change.strategy_id);
    return hasChange(strategy, fieldsOf(change, strategy));
  },
});

/**
 * Changes a strategy. If it is open, the screens show the change at once, and the old values again when the server
 * refuses it; the person is told. Whatever he has not changed stays out: another phone may have.
 */
export async function saveStrategy({ strategy_id, ...changes }: StrategyChange): Promise<boolean> {
  return Object.keys(changes).length === 0 || edits.save({ strategy_id, ...changes });
}

function findOpen(strategy_id: string): Strategy | undefined {
  const { strategy } = store.getState().strategy;
  return strategy?.strategy_id === strategy_id ? strategy : undefined;
}

const openStrategy = (strategy_id: string): CachedValue<Strategy> => ({
  read: () => findOpen(strategy_id),
  write: showChanged,
});

/** The change as the server takes it, for a strategy with these tiers. */
function fieldsOf({ tiers, ...fields }: StrategyChange, strategy: Strategy | undefined) {
  return tiers ? { ...fields, custom_fasce: withTierChanges(strategy?.custom_fasce, tiers) } : fields;
}

function findKnown(strategy_id: string): Strategy | undefined {
  const strategies = getStrategies.select()(store.getState()).data;
  return findOpen(strategy_id) ?? strategies?.find((strategy) => strategy.strategy_id === strategy_id);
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
