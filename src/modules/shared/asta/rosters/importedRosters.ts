import { generalApi } from '@/api/main/generalApi';
import { unwrap } from '@/plain/rows';
import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { storage } from '@/platform/storage';
import type { AuctionLeague } from '@/store/records/auctions';
import { store } from '@/store/store';
import { settingsFields, settingsOf } from '../league/settings';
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

/** The services make the auction anew: it has to begin as it is by now. */
function asItIs(creation: Creation, league: AuctionLeague): Creation {
  const present = new Map(league.fantateams.map((team) => [team.fantateam_id, team]));
  return {
    ...creation,
    ...settingsFields(settingsOf(league)),
    fantaleague_name: league.fantaleague_name,
    num_credits: league.num_credits,
    fanta_teams: creation.fanta_teams.map((team) => {
      const { team_name, max_credits } = present.get(String(team.fantateam_id)) ?? team;
      return { ...team, team_name, max_credits };
    }),
  };
}

/**
 * Gives the open room the rosters that the app's end has kept from it, unless somebody has bought a player since, or
 * joined: he would lose his team.
 */
export async function bringMissingRosters(): Promise<void> {
  const record = storage.getString(KEY);
  const { asta, purchases, auth } = store.getState();
  const league = asta.asta;
  if (!record || !league || !purchases.purchases) return;
  const creation = parseJson(record) as Creation;
  const { fantaleague_id, admin_id, fantateams } = league;
  if (creation.fantaleague_id !== fantaleague_id || admin_id !== auth.user?.uid) return;
  const isAlone = fantateams.every(({ user_id }) => !user_id || user_id === admin_id);
  if (purchases.purchases.length === 0 && isAlone) {
    const request = addFantaleague.initiate(asItIs(creation, league), { track: false });
    const created = await store.dispatch(request).unwrap();
    await substitutePurchases(fantaleague_id, unwrap(created.purchases ?? [], 'purchase_id'), created.db);
  }
  forgetImport();
}
