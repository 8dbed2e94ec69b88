import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { cachedReply, readAgain } from '@/api/cachedReply';
import { isBroken, isUnreachable } from '@/api/isFinal';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import { updateDraft } from '@/api/updateDraft';
import { playerRefusalText } from '@/players/refusalText';
import type { PlayerStrategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { type TagChoice, withTags } from './notes/tags';
import { withoutPrice, withShare } from './priceChange';
import { isStrategyGone } from './strategies/deletedStrategies';
import { arePricesMoving, pricesMoved } from './strategies/saveStrategy';
import { refreshOpenStrategy } from './strategies/useOwnStrategies';

/**
 * What the person changes for a player. Of his notes it is the tags that were switched on or off, of price and share
 * the one that was typed: the other one follows from the strategy's credits.
 */
export type PlayerStrategyChange = Omit<PlayerStrategy, 'notes' | 'percentage'> & { tags?: TagChoice };

type Entries = readonly PlayerStrategy[];

const { getStrategies, getAllPlayerStrategyByRole, getAllPlayerStrategy, updatePlayerStrategy } =
  generalApi.endpoints;
const rowOfEntry = { type: 'update_or_add', findKeys: ['player_id', 'strategy_id'] } as const;

/** As the server has them now. The planner's table and the other screens each keep their own reply. */
export async function readEntries(strategy_id: string): Promise<Entries> {
  const [entries] = await Promise.all([
    readAgain(getAllPlayerStrategyByRole, { strategy_id }),
    readAgain(getAllPlayerStrategy, { strategy_id }),
  ]);
  return entries;
}

const entryOf = ({ player_id }: PlayerStrategyChange, entries: Entries = []) =>
  entries.find((entry) => entry.player_id === player_id);

/** The strategy's, as this phone knows them. */
function creditsOf(strategy_id: string): number | undefined {
  const state = store.getState();
  const strategies = [...(getStrategies.select()(state).data ?? []), state.strategy.strategy];
  return strategies.find((strategy) => strategy?.strategy_id === strategy_id)?.credits;
}

/**
 * The server may have others: another phone has changed them, and with them all prices. Services that fail on the list
 * alone hold up no price.
 */
async function rereadCredits() {
  try {
    refreshOpenStrategy(await readAgain(getStrategies, undefined));
  } catch (error) {
    const reason = error as FetchBaseQueryError;
    if (isUnreachable(reason) && !isBroken(reason)) throw error;
  }
}

/** As the server takes it, which is with the player's whole list of notes. */
function inFull({ tags, ...change }: PlayerStrategyChange, entries?: Entries): PlayerStrategy {
  const priced = withShare(change, creditsOf(change.strategy_id));
  return tags ? { ...priced, notes: withTags(entryOf(change, entries)?.notes, tags) } : priced;
}

const edits = savedEdits<PlayerStrategyChange>({
  name: 'player',
  recordOf: ({ strategy_id, player_id }) => `${strategy_id} ${player_id}`,
  merge: (earlier, later) => ({
    ...(later.price === undefined && later.perc_price === undefined ? earlier : withoutPrice(earlier)),
    ...later,
    ...(earlier.tags && { tags: { ...earlier.tags, ...later.tags } }),
  }),
  isGone: isStrategyGone,
  refusalText: playerRefusalText,
  show: (change) =>
    [getAllPlayerStrategyByRole, getAllPlayerStrategy].map((query) => {
      const cached = cachedReply(generalApi, query, { strategy_id: change.strategy_id });
      return editOptimistically(cached, (entries) =>
        updateDraft(entries, rowOfEntry, inFull(change, entries)),
      );
    }),
  /** Another phone may have tagged the player too, so the tags are laid over what the server has by then. */
  async save(change, send, { isLeaving }) {
    const { strategy_id, price, tags } = change;
    // The services would move it with the others. If the app ends before they are done, its next start sends it.
    if (price !== undefined && (!isLeaving || arePricesMoving(strategy_id))) {
      do await rereadCredits();
      while (await pricesMoved(strategy_id));
    }
    const known = isLeaving && getAllPlayerStrategy.select({ strategy_id })(store.getState()).data;
    const entries = tags && (known || (await readEntries(strategy_id)));
    await send(updatePlayerStrategy.initiate(inFull(change, entries), { track: false }));
  },
  async isSaved(change) {
    const { tags, ...fields } = change;
    const entries = await readEntries(change.strategy_id);
    const notes = tags && inFull(change, entries).notes;
    return hasChange(entryOf(change, entries), { ...fields, notes });
  },
});

/** Shows an edit at once and takes it back if the server refuses it. */
export const savePlayerStrategy = edits.save;

/** Whether an edit of a player waits for a line. */
export const selectIsWaiting = edits.selectIsWaiting;
