import { deepEqual } from 'fast-equals';
import { cachedReply, readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import type { Simulation } from '@/store/records/strategies';
import { store } from '@/store/store';
import { readSquad } from './shownSquad';

interface SavedSquad {
  strategy_id: string;
  simulation: Simulation;
}

const { getSimulation, updateSimulation } = generalApi.endpoints;
const record = { type: 'update_or_add', findKeys: ['strategy_id'] } as const;

const edits = savedEdits<SavedSquad>({
  recordOf: ({ strategy_id }) => strategy_id,
  isSentAlone: () => true,
  show: (squad) => [
    editOptimistically(
      cachedReply(generalApi, getSimulation, { strategy_id: squad.strategy_id }),
      record,
      squad,
    ),
  ],
  save: (squad, send) => send(updateSimulation.initiate(squad, { track: false })),
  async isSaved({ strategy_id, simulation }) {
    const saved = await readAgain(getSimulation, { strategy_id });
    return deepEqual(readSquad(saved?.simulation), readSquad(simulation));
  },
});

/** Shows a strategy's squad at once and takes it back if the server refuses it. */
export const saveSquad = edits.save;

/** In ms. What was read so lately is not read again. */
const FRESH = 1000;

/** Reads a squad that another phone may have changed. Resolves to whether it is as the server has it. */
export async function rereadSquad(strategy_id: string): Promise<boolean> {
  const { fulfilledTimeStamp = 0 } = getSimulation.select({ strategy_id })(store.getState());
  if (fulfilledTimeStamp > Date.now() - FRESH) return true;
  const again = getSimulation.initiate({ strategy_id }, { forceRefetch: true, subscribe: false });
  return (await store.dispatch(again)).isSuccess;
}
