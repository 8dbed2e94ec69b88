import { cachedReply, readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { hasChange, savedEdits } from '@/api/savedEdits';
import type { PlayerStrategy } from '@/store/records/strategies';
import { deletedStrategies } from './strategies/deletedStrategies';

const { getAllPlayerStrategyByRole, getAllPlayerStrategy, updatePlayerStrategy } = generalApi.endpoints;
const rowOfEntry = { type: 'update_or_add', findKeys: ['player_id', 'strategy_id'] } as const;

const edits = savedEdits<PlayerStrategy>({
  recordOf: ({ strategy_id, player_id }) => `${strategy_id} ${player_id}`,
  isGone: deletedStrategies.has,
  show: (change) =>
    [getAllPlayerStrategyByRole, getAllPlayerStrategy].map((query) =>
      editOptimistically(
        cachedReply(generalApi, query, { strategy_id: change.strategy_id }),
        rowOfEntry,
        change,
      ),
    ),
  save: (change, send) => send(updatePlayerStrategy.initiate(change, { track: false })),
  async isSaved(change) {
    const of = { strategy_id: change.strategy_id };
    const [entries] = await Promise.all([
      readAgain(getAllPlayerStrategyByRole, of),
      readAgain(getAllPlayerStrategy, of),
    ]);
    return hasChange(
      entries.find(({ player_id }) => player_id === change.player_id),
      change,
    );
  },
});

/** Shows an edit at once and takes it back if the server refuses it. */
export const savePlayerStrategy = edits.save;
