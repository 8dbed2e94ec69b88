import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { selectStrategy } from '@/auth/selectStrategy';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';

type StrategyChange = ArgumentOf<(typeof methodsMap)['updateStrategy']>;

interface Save {
  change: StrategyChange;
  /** The open strategy as the server has it, if it is this one. */
  before?: Strategy;
  isSaved: Promise<boolean>;
}

/** The saves under way, the last one of each strategy. */
const lastSaves = new Map<string, Promise<boolean>>();
/** What is changed while a strategy's request is under way, gathered for the next one. */
const waitingSaves = new Map<string, Save>();
/** The list's latest request when a strategy's last save ended: its reply may be older than the save. */
const outdatedLists = new Map<string, string | undefined>();

const latestListRequest = () => generalApi.endpoints.getStrategies.select()(store.getState()).requestId;

/** Whether the list was read after everything that this phone has changed in a strategy. */
export function isListUpToDate(strategy_id: string): boolean {
  return !lastSaves.has(strategy_id) && outdatedLists.get(strategy_id) !== latestListRequest();
}

/**
 * Changes a strategy. If it is open, the screens show the change at once, and the old values again when the server
 * refuses it; the person is told. One request at a time goes out, so the newest state is saved last.
 */
export function saveStrategy(change: StrategyChange): Promise<boolean> {
  const { strategy_id } = change;
  const before = openStrategy(strategy_id);
  if (before) showChanged({ ...before, ...change });

  const waiting = waitingSaves.get(strategy_id);
  if (waiting) {
    const old_credits = waiting.change.old_credits ?? change.old_credits;
    Object.assign(waiting.change, change, old_credits && { old_credits });
    return waiting.isSaved;
  }
  const isSaved = (lastSaves.get(strategy_id) ?? Promise.resolve()).then(() => send(strategy_id));
  lastSaves.set(strategy_id, isSaved);
  waitingSaves.set(strategy_id, { change: { ...change }, before, isSaved });
  return isSaved;
}

function openStrategy(strategy_id: string): Strategy | undefined {
  const { strategy } = store.getState().strategy;
  return strategy?.strategy_id === strategy_id ? strategy : undefined;
}

/** Shows the open strategy's new values. An auction room has its own rule set, which other changes leave alone. */
export function showChanged(strategy: Strategy) {
  const isSameType = openStrategy(strategy.strategy_id)?.strategy_type === strategy.strategy_type;
  if (isSameType) store.dispatch(setStrategy(strategy));
  else selectStrategy(strategy);
}

async function send(strategy_id: string): Promise<boolean> {
  const save = waitingSaves.get(strategy_id);
  if (!save) return false;
  waitingSaves.delete(strategy_id);
  try {
    await request(save.change);
    return true;
  } catch {
    if (store.getState().auth.token) {
      takeBack(save);
      store.dispatch(setShowSnackbar({ message: translation.t('change_refused_text'), withMargin: true }));
    } else {
      // The person has signed out: what is left to save must not go out in the next one's name.
      waitingSaves.delete(strategy_id);
    }
    return false;
  } finally {
    outdatedLists.set(strategy_id, latestListRequest());
    if (!waitingSaves.has(strategy_id)) lastSaves.delete(strategy_id);
  }
}

function request(change: StrategyChange): Promise<unknown> {
  const { updateStrategy, updateStrategyAndGetPlayerStrategy } = generalApi.endpoints;
  const isRepriced = change.credits !== change.old_credits;
  const endpoint = isRepriced ? updateStrategyAndGetPlayerStrategy : updateStrategy;
  return store.dispatch(endpoint.initiate(change, { track: false })).unwrap();
}

/** Changes made since then stay, and fall back to the same values if they are refused too. */
function takeBack({ change, before }: Save) {
  if (!before) return;
  const names = Object.keys(change) as (keyof StrategyChange)[];
  const old = Object.fromEntries(names.map((name) => [name, before[name]]));

  const waiting = waitingSaves.get(change.strategy_id);
  if (waiting?.before) {
    waiting.before = { ...waiting.before, ...old };
    // From these the server rescales the prices.
    if (waiting.change.old_credits) waiting.change.old_credits = waiting.before.credits;
  }
  const open = openStrategy(change.strategy_id);
  if (open) showChanged({ ...open, ...old, ...waiting?.change });
}
