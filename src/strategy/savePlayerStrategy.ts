import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { translation } from '@/i18n';
import type { PlayerStrategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

interface WaitingEdit {
  change: PlayerStrategy;
  /** Takes back what the cache shows of it. */
  hide: () => void;
}

/** The entries of which an edit is on its way to the server. */
const underWay = new Set<string>();
/** What has been edited in them since. */
const waiting = new Map<string, WaitingEdit>();
let isAnyRefused = false;

/**
 * Shows an edit at once and takes it back if the server refuses it. An entry's edits go out one after the other: a
 * request that is tried again could else arrive after a newer one and win.
 */
export function savePlayerStrategy(change: PlayerStrategy) {
  const entry = `${change.strategy_id} ${change.player_id}`;
  if (!underWay.has(entry)) {
    send(entry, change);
    return;
  }
  const earlier = waiting.get(entry);
  const changes = { ...earlier?.change, ...change };
  waiting.set(entry, { change: changes, hide: showEdit(changes) });
  earlier?.hide();
}

async function send(entry: string, change: PlayerStrategy) {
  underWay.add(entry);
  const { endpoints, util } = generalApi;
  const request = endpoints.updatePlayerStrategy.initiate(change, { track: false });
  const isSaved = await store
    .dispatch(request)
    .unwrap()
    .then(
      () => true,
      () => false,
    );
  underWay.delete(entry);
  if (!store.getState().auth.token) {
    // The person has signed out: what is left to save must not go out in the next one's name.
    waiting.delete(entry);
    return;
  }

  const next = waiting.get(entry);
  const isOutdated = next && Object.keys(change).every((name) => name in next.change);
  if (!isSaved && !isOutdated) {
    isAnyRefused = true;
    store.dispatch(setShowSnackbar({ message: translation.t('change_refused_text'), withMargin: true }));
  }
  if (next) {
    waiting.delete(entry);
    send(entry, next.change);
    // The request shows it from now on, until it is refused.
    next.hide();
  }
  // Any earlier, the reply would lack the edits that are still under way.
  if (isAnyRefused && underWay.size === 0) {
    isAnyRefused = false;
    store.dispatch(util.invalidateTags(['PlayerStrategy']));
  }
}

const rowOfEntry = { type: 'update_or_add', findKeys: ['player_id', 'strategy_id'] } as const;

/** What the request itself does as soon as it is sent. Returns what takes it back. */
function showEdit(change: PlayerStrategy) {
  const { endpoints, util } = generalApi;
  const of = { strategy_id: change.strategy_id };
  const edits = (['getAllPlayerStrategyByRole', 'getAllPlayerStrategy'] as const).map((query) =>
    editOptimistically(
      {
        read: () => endpoints[query].select(of)(store.getState()).data,
        write: (entries) =>
          store.dispatch(util.updateQueryData(query, of, () => entries as PlayerStrategy[])),
      },
      rowOfEntry,
      change,
    ),
  );
  return () => {
    for (const edit of edits) edit.undo();
  };
}
