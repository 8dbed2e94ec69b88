import { carriedOut } from '@/api/carriedOut';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { type CachedValue, editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import { inTime } from '@/platform/inTime';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { type TierChanges, withTierChanges } from '../tiers';
import { isStrategyGone } from './deletedStrategies';
import { arePricesSaved } from './isStrategySaved';
import { readStrategy } from './readStrategy';

/** What the person has changed. The server takes the tiers' names as a whole, but he changes one at a time. */
type StrategyChange = Omit<
  ArgumentOf<(typeof methodsMap)['updateStrategy']>,
  'custom_fasce' | 'credits' | 'old_credits'
> & { tiers?: TierChanges };

/** New credits are no edits any more, but installed apps may have kept some. */
type KeptChange = StrategyChange & Partial<Pick<Strategy, 'credits' | 'old_credits'>>;

const { getStrategies, updateStrategy, updateStrategyAndGetPlayerStrategy } = generalApi.endpoints;

/** In ms. A request may hang for a minute, and nothing is lost by then. */
const LONGEST_READ = 20_000;

const untracked = { track: false };

/** The list's latest request when a strategy's last save ended: its reply may be older than the save. */
const outdatedLists = new Map<string, string | undefined>();

export const latestListRequest = () => getStrategies.select()(store.getState()).requestId;

/** Whether the list was read after everything that this phone has changed in a strategy. */
export function isListUpToDate(strategy_id: string): boolean {
  return !edits.isSaving(strategy_id) && outdatedLists.get(strategy_id) !== latestListRequest();
}

const edits = savedEdits<KeptChange>({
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
    const { strategy_id, tiers, credits } = change;
    // They move the prices that the services have by then.
    while (credits && !(await arePricesSaved(strategy_id, ['player'])));
    let present: Strategy | undefined;
    if (tiers || credits) {
      // Another phone may have named other tiers, or changed the credits.
      present = isLeaving && !credits ? findKnown(strategy_id) : await readStrategy(strategy_id);
      if (!present) throw new Error('The strategy that was changed is gone');
    }
    const fields = fieldsOf(change, present);
    const request = credits
      ? updateStrategyAndGetPlayerStrategy.initiate({ ...fields, old_credits: present?.credits }, untracked)
      : updateStrategy.initiate(fields, untracked);
    try {
      await send(request);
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

/** What the services are doing with whole plans, by `strategy_id`. */
const moves = new Map<string, Promise<unknown>>();

export const arePricesMoving = (strategy_id: string) => moves.has(strategy_id);

/** Resolves once the services are no longer moving a strategy's prices, to whether they were. */
export async function pricesMoved(strategy_id: string): Promise<boolean> {
  const move = moves.get(strategy_id);
  await move?.catch(() => undefined);
  return move !== undefined;
}

/**
 * The services move all prices from the old credits to the new ones, so this is no edit that may go out some day.
 * Rejects when the strategy has not got the credits.
 */
export async function changeCredits(strategy_id: string, credits: number): Promise<void> {
  do {
    await pricesMoved(strategy_id);
    if (!(await arePricesSaved(strategy_id))) throw new Error('Prices are still to be saved');
  } while (moves.has(strategy_id));
  // Prices that are typed from here on wait for it.
  const move = moveCredits(strategy_id, credits).finally(() => moves.delete(strategy_id));
  moves.set(strategy_id, move);
  await move;
  outdatedLists.set(strategy_id, latestListRequest());
  const open = findOpen(strategy_id);
  if (open) showChanged({ ...open, credits });
}

async function moveCredits(strategy_id: string, credits: number) {
  // Another phone may have changed them, and so may an earlier try whose answer was lost: then no price moves.
  const old_credits = (await inTime(readStrategy(strategy_id), LONGEST_READ))?.credits;
  const change = { strategy_id, credits };
  const request = updateStrategyAndGetPlayerStrategy.initiate({ ...change, old_credits }, untracked);
  await carriedOut(store.dispatch(request).unwrap(), async () =>
    hasChange(await readStrategy(strategy_id), change),
  );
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
