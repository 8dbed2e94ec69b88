import { generalApi } from '@/api/main/generalApi';
import { unwrap } from '@/plain/rows';
import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { substitutePurchases } from '../line/substitutePurchases';

const KEY = 'started_import';
const { addFantaleague } = generalApi.endpoints;

type Creation = Parameters<typeof addFantaleague.initiate>[0];

/**
 * The services tell an imported auction's rosters in the reply to its creation alone. Until the room has them, the app
 * may end, and has to ask for the same auction again.
 */
export function keepImport(creation: Creation) {
  try {
    storage.set(KEY, JSON.stringify(creation));
  } catch (error) {
    crashReporter.report('A started import could not be kept', error);
  }
}

export const forgetImport = () => storage.remove(KEY);

/** Gives the open room the rosters that the app's end has kept from it, unless somebody has bought a player since. */
export async function bringMissingRosters(): Promise<void> {
  const record = storage.getString(KEY);
  const { asta, purchases, auth } = store.getState();
  if (!record || !asta.asta || !purchases.purchases) return;
  const creation = parseJson(record) as Creation;
  const { fantaleague_id, admin_id } = asta.asta;
  if (creation.fantaleague_id !== fantaleague_id || admin_id !== auth.user?.uid) return;
  if (purchases.purchases.length === 0) {
    const created = await store.dispatch(addFantaleague.initiate(creation, { track: false })).unwrap();
    await substitutePurchases(fantaleague_id, unwrap(created.purchases ?? [], 'purchase_id'), created.db);
  }
  forgetImport();
}
