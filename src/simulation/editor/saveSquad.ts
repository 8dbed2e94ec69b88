import { deepEqual } from 'fast-equals';
import { cachedReply, readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import { inTime } from '@/platform/inTime';
import type { Simulation } from '@/store/records/strategies';
import { store } from '@/store/store';
import { dumbSimulation } from '../squad/simulation';
import { readSquad, withChanges } from './shownSquad';

interface SavedSquad {
  strategy_id: string;
  simulation: Simulation;
}

interface SquadEdit {
  squad: SavedSquad;
  /** What the person saw when he made the edit. */
  before: Simulation;
}

const { getSimulation, updateSimulation } = generalApi.endpoints;

/** The squad as this phone shows it. */
const shownSquad = (strategy_id: string) =>
  readSquad(getSimulation.select({ strategy_id })(store.getState()).data?.simulation);

/** An edit of a squad that another phone may have changed since the person saw it. */
function laidOver(present: Simulation | undefined, squad: SavedSquad, before: Simulation): SavedSquad {
  if (!present || deepEqual(present, before)) return squad;
  return { ...squad, simulation: withChanges(present, before, squad.simulation) };
}

const readNow = async (strategy_id: string) =>
  readSquad((await readAgain(getSimulation, { strategy_id }))?.simulation);

const edits = savedEdits<SquadEdit>({
  name: 'squad',
  recordOf: ({ squad }) => squad.strategy_id,
  isSentAlone: () => true,
  // The later one has its own changes alone, and may have been made in a tab that did not know of the earlier one.
  merge: (earlier, { squad, before }) => {
    const simulation = withChanges(earlier.squad.simulation, before, squad.simulation);
    return { squad: { ...squad, simulation }, before: earlier.before };
  },
  show: ({ squad, before }) => {
    const cached = cachedReply(generalApi, getSimulation, { strategy_id: squad.strategy_id });
    return [
      editOptimistically(cached, (saved) => ({
        ...saved,
        ...laidOver(readSquad(saved?.simulation), squad, before),
      })),
    ];
  },
  async save({ squad, before }, send, { isLeaving }) {
    const saved = isLeaving ? undefined : await readNow(squad.strategy_id);
    return send(updateSimulation.initiate(laidOver(saved, squad, before), { track: false }));
  },
  async isSaved({ squad, before }) {
    const saved = await readNow(squad.strategy_id);
    return saved !== undefined && deepEqual(withChanges(saved, before, squad.simulation), saved);
  },
});

/**
 * Shows a strategy's squad at once and takes it back if the server refuses it. Places that were not changed here stay
 * as another phone may have left them.
 */
export function saveSquad(squad: SavedSquad): Promise<boolean> {
  return edits.save({ squad, before: shownSquad(squad.strategy_id) ?? dumbSimulation() });
}

/** In ms. Somebody waits for his squad to be completed. */
const PATIENCE = 5000;

/** The squad with what another phone has put into it by now; without a good connection, as it is known here. */
export async function readLatestSquad(strategy_id: string): Promise<Simulation | undefined> {
  await inTime(readNow(strategy_id), PATIENCE).catch(() => undefined);
  // By the next frame, edits that are still to be saved are in it again.
  await new Promise(requestAnimationFrame);
  return shownSquad(strategy_id);
}

/** In ms. What was read so lately is not read again. */
const FRESH = 1000;

/** Reads a squad that another phone may have changed. Resolves to whether it is as the server has it. */
export async function rereadSquad(strategy_id: string): Promise<boolean> {
  const { fulfilledTimeStamp = 0 } = getSimulation.select({ strategy_id })(store.getState());
  if (fulfilledTimeStamp > Date.now() - FRESH) return true;
  const again = getSimulation.initiate({ strategy_id }, { forceRefetch: true, subscribe: false });
  return (await store.dispatch(again)).isSuccess;
}
