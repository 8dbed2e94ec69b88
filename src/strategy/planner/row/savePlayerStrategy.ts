import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
import type { PlayerStrategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** The entries of which an edit is on its way to the server. */
const underWay = new Set<string>();
/** What has been edited in them since. */
const waiting = new Map<string, PlayerStrategy>();
let isAnyRefused = false;

/**
 * Shows an edit at once and takes it back if the server refuses it. An entry's edits go out one after the other: a
 * request that is tried again could else arrive after a newer one and win.
 */
export function savePlayerStrategy(change: PlayerStrategy) {
  const entry = `${change.strategy_id} ${change.player_id}`;
  if (underWay.has(entry)) {
    showEdit(change);
    waiting.set(entry, { ...waiting.get(entry), ...change });
  } else {
    send(entry, change);
  }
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

  const next = waiting.get(entry);
  const isOutdated = next && Object.keys(change).every((name) => name in next);
  if (!isSaved && !isOutdated) {
    isAnyRefused = true;
    store.dispatch(setShowSnackbar({ message: translation.t('change_refused_text'), withMargin: true }));
  }
  if (next) {
    waiting.delete(entry);
    send(entry, next);
  }
  // Any earlier, the reply would lack the edits that are still under way.
  if (isAnyRefused && underWay.size === 0) {
    isAnyRefused = false;
    store.dispatch(util.invalidateTags(['PlayerStrategy']));
  }
}

/** What the request itself does as soon as it is sent. */
function showEdit(change: PlayerStrategy) {
  const { player_id, strategy_id } = change;
  for (const query of ['getAllPlayerStrategyByRole', 'getAllPlayerStrategy'] as const) {
    store.dispatch(
      generalApi.util.updateQueryData(query, { strategy_id }, (entries) => {
        const known = entries.find((one) => one.player_id === player_id);
        if (known) Object.assign(known, change);
        else entries.push(change);
      }),
    );
  }
}
