import { carriedOut } from '@/api/carriedOut';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { type CachedValue, editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import { areEditsSaved } from '@/api/unsavedEdits';
import { inTime } from '@/platform/inTime';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { type TierChanges, withTierChanges } from '../tiers';
import { isStrategyGone } from './deletedStrategies';
import { readStrategy } from './readStrategy';

/** What the person has changed. The server takes the tiers' names as a whole, but he changes one at a time. */
type StrategyChange = Omit<
  ArgumentOf<(typeof methodsMap)['updateStrategy']>,
  'custom_fasce' | 'credits' | 'old_credits'
> & { tiers?: TierChanges };

const { getStrategies, updateStrategy, updateStrategyAndGetPlayerStrategy } = generalApi.endpoints;

/** In ms. A request may hang for a minute, and nothing is lost by then. */
const LONGEST_READ = 5000;

/** What new credits move, and what a copy takes over. */
export const editsOfPlan = ['player', 'strategy', 'roles'] as const;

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
  async save(change, send, { isLeaving }) {
    const { strategy_id } = change;
    // Another phone may have named other tiers.
    const named = change.tiers && (isLeaving ? findKnown(strategy_id) : await readStrategy(strategy_id));
    if (change.tiers && !named) throw new Error('The strategy whose tiers were named is gone');
    try {
      await send(updateStrategy.initiate(fieldsOf(change, named), { track: false }));
    } finally {
      outdatedLists.set(strategy_id, latestListRequest());
    }
  },
  /** Earlier versions of the app have kept new credits as edits, with the old ones. */
  async isSaved({ old_credits: _, ...change }: StrategyChange & { old_credits?: number }) {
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

/**
 * The services move all prices from the old credits to the new ones, so nothing may be on its way then: this is no edit
 * that waits for a line. Rejects when the strategy has not got the credits.
 */
export async function changeCredits(change: { strategy_id: string; credits: number }): Promise<void> {
  if (!(await areEditsSaved(editsOfPlan)))
    throw new Error('Prices that are still to be saved would be moved wrongly');
  const { strategy_id, credits } = change;
  // Another phone may have changed them, and so may an earlier try whose answer was lost.
  const { credits: old_credits } = (await inTime(readStrategy(strategy_id), LONGEST_READ)) ?? {};
  const fields = { ...change, ...(credits !== old_credits && { old_credits }) };
  const request = updateStrategyAndGetPlayerStrategy.initiate(fields, { track: false });
  const isDone = async () => hasChange(await readStrategy(strategy_id), change);
  await carriedOut(store.dispatch(request).unwrap(), isDone);
  outdatedLists.set(strategy_id, latestListRequest());
  const open = findOpen(strategy_id);
  if (open) showChanged({ ...open, ...change });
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

/** Shows the open strategy's new values. An auction room has its own rule set, which other changes leave alone. */
export function showChanged(strategy: Strategy) {
  const isSameType = findOpen(strategy.strategy_id)?.strategy_type === strategy.strategy_type;
  if (isSameType) store.dispatch(setStrategy(strategy));
  else selectStrategy(strategy);
}
