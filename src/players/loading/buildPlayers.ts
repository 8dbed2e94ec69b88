/*
 * Turns raw file records into the players that the store holds. One function prepares a season
 * (order, earlier changes, reuse of stored objects), the other runs any such conversion record by
 * record, with pauses. Nothing is dispatched here; the caller stores the result.
 */
import { deepEqual } from 'fast-equals';
import appConfig from '@/config';
import { startPacing } from '@/platform/pacing';
import type { PlayerFileRecord } from '@/store/records/playerFile';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import { changesSoFar } from '@/store/slices/player';
import { store } from '@/store/store';
import { convertPlayer } from '../file/convertPlayer';
import { createStatsPerPlayer } from '../record/createStatsPerPlayer';
import { rolesMapFlat } from '../roles/roles';
import { playersOfSeason } from './serieAPlayers';

/**
 * A season's players from their file's records, goalkeepers first, then by name. Whoever is in the store already, and
 * the same, keeps his identity.
 */
export async function buildSeason(
  records: readonly PlayerFileRecord[],
  season: SeasonCode,
  extra?: boolean,
): Promise<PlayerWithStats[]> {
  const state = store.getState();
  const loaded = playersOfSeason(state, season) ?? [];
  const known = new Map(loaded.map((player) => [player.player_id, player]));
  const changesOf = season === appConfig.currentSeason ? changesSoFar(state.player) : undefined;
  // `filter` drops empty records, on which the comparison would throw, and makes the copy that
  // `sort` may reorder.
  return buildPlayers(records.filter(Boolean).sort(compareRecords), (record) => {
    const player = createStatsPerPlayer(convertPlayer(record, season, extra), season);
    if (!player) return undefined;
    // Must come before the comparison: the stored player already carries these changes, so without
    // them he would seem different and lose his identity.
    Object.assign(player, changesOf?.(player));
    const before = known.get(player.player_id);
    return deepEqual(before, player) ? before : player;
  });
}

/** Lets the screen draw in between. A record that cannot be read costs none of the others. */
export async function buildPlayers<Source>(
  records: readonly Source[],
  build: (record: Source) => PlayerWithStats | undefined,
): Promise<PlayerWithStats[]> {
  const pause = startPacing();
  const players: PlayerWithStats[] = [];
  for (const record of records) {
    try {
      const player = build(record);
      if (player) players.push(player);
    } catch (error) {
      console.error('a player’s record', error);
    }
    // Outside the `try`, so a record that failed is followed by a pause too.
    await pause();
  }
  return players;
}

function compareRecords(one: PlayerFileRecord, other: PlayerFileRecord): number {
  // A role that is not in the list gets -1 and sorts before all others.
  const byRole = rolesMapFlat.indexOf(one.role) - rolesMapFlat.indexOf(other.role);
  if (byRole || one.name === other.name) return byRole;
  return one.name < other.name ? -1 : 1;
}
