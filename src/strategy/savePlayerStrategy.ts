import { cachedReply, readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import type { PlayerStrategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { type TagChoice, withTags } from './notes/tags';
import { deletedStrategies } from './strategies/deletedStrategies';

/** What the person changes for a player. Of his notes it is the tags that were switched on or off. */
export type PlayerStrategyChange = Omit<PlayerStrategy, 'notes'> & { tags?: TagChoice };

type Entries = readonly PlayerStrategy[];

const { getAllPlayerStrategyByRole, getAllPlayerStrategy, updatePlayerStrategy } = generalApi.endpoints;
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

/** As the server takes it, which is with the player's whole list of notes. */
function inFull({ tags, ...change }: PlayerStrategyChange, entries?: Entries): PlayerStrategy {
  return tags ? { ...change, notes: withTags(entryOf(change, entries)?.notes, tags) } : change;
}

const edits = savedEdits<PlayerStrategyChange>({
  recordOf: ({ strategy_id, player_id }) => `${strategy_id} ${player_id}`,
  merge: (earlier, later) => ({
    ...earlier,
    ...later,
    ...(earlier.tags && { tags: { ...earlier.tags, ...later.tags } }),
  }),
  isGone: deletedStrategies.has,
  show: (change) =>
    [getAllPlayerStrategyByRole, getAllPlayerStrategy].map((query) => {
      const cached = cachedReply(generalApi, query, { strategy_id: change.strategy_id });
      return editOptimistically(cached, rowOfEntry, inFull(change, cached.read() as Entries | undefined));
    }),
  /** Another phone may have tagged the player too, so the tags are laid over what the server has by then. */
  async save(change, send, { isLeaving }) {
    const { strategy_id, tags } = change;
    const known = isLeaving && getAllPlayerStrategy.select({ strategy_id })(store.getState()).data;
    const entries = tags && (known || (await readEntries(strategy_id)));
    await send(updatePlayerStrategy.initiate(inFull(change, entries), { track: false }));
  },
  async isSaved(change) {
    const entries = await readEntries(change.strategy_id);
    return hasChange(entryOf(change, entries), inFull(change, entries));
  },
});

/** Shows an edit at once and takes it back if the server refuses it. */
export const savePlayerStrategy = edits.save;
