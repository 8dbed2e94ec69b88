import type { TeamChanges } from '@/modules/shared/asta/league/saveTeams';
import type { PurchaseChanges } from '@/modules/shared/asta/rosters/editor/getNewPurchases';
import { noEdits, type RosterEdits } from '@/modules/shared/asta/rosters/editor/RosterEdits';
import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { storage } from '@/platform/storage';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import { store } from '@/store/store';

const KEY = 'started_rosters';

/** What the next start of the app needs to see how far a save of rosters has come. */
interface StartedSave {
  fantaleague_id: string;
  /** By `purchase_id`: the time in its new record, or null where the player is released. */
  sales: Record<string, number | null>;
  /** By `fantateam_id`. */
  budgets: Record<string, { from: number; to: number }>;
}

/** The room takes the sales at once, the services the budgets after them: in between the app may end. */
export function keepStarted(league: AuctionLeague, purchases: PurchaseChanges, budgets: TeamChanges) {
  const changed = league.fantateams.flatMap(({ fantateam_id, max_credits: from }) => {
    const to = budgets[fantateam_id]?.max_credits;
    return to === undefined ? [] : [[fantateam_id, { from, to }]];
  });
  if (changed.length === 0) return;
  const sales = Object.entries(purchases).map(([id, record]) => [id, record?.updated_at ?? null]);
  const { fantaleague_id } = league;
  const started = {
    fantaleague_id,
    sales: Object.fromEntries(sales),
    budgets: Object.fromEntries(changed),
  } satisfies StartedSave;
  try {
    storage.set(KEY, JSON.stringify(started));
  } catch (error) {
    crashReporter.report('A started save of rosters could not be kept', error);
  }
}

export const forgetStarted = () => storage.remove(KEY);

/** Whether the room has the sales: some may have changed or gone since. */
function areWritten({ sales }: StartedSave, purchases: readonly Purchase[]): boolean {
  const held = new Map(purchases.map((purchase) => [purchase.purchase_id, purchase.updated_at]));
  const written = Object.entries(sales).filter(([, time]) => time !== null);
  return written.length > 0
    ? written.some(([id, time]) => held.get(id) === time)
    : Object.keys(sales).every((id) => !held.has(id));
}

/**
 * What is still to be saved of rosters that were confirmed when the app ended: the budgets that the services have not
 * got, unless somebody has changed them since. Null when there is nothing, or no room is open.
 */
export function cutOffEdits(): RosterEdits | null {
  const { asta, purchases } = store.getState();
  const record = storage.getString(KEY);
  if (!record || !asta.asta || !purchases.purchases) return null;
  const started = parseJson(record) as StartedSave;
  const { fantaleague_id, fantateams } = asta.asta;
  if (started.fantaleague_id !== fantaleague_id || !areWritten(started, purchases.purchases)) return null;
  const missing = fantateams.flatMap(({ fantateam_id, max_credits }) => {
    const budget = started.budgets[fantateam_id];
    return budget?.from === max_credits ? [[fantateam_id, budget.to - budget.from]] : [];
  });
  return missing.length > 0 ? { ...noEdits, credits: Object.fromEntries(missing) } : null;
}
