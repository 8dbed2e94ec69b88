/*
 * Fetches the player file and times the main work done on all its records: building them,
 * searching them for bounds and giving them new owners, prices and roles. Each is set against
 * parsing the file's JSON, so the limits are multiples of that time. The reader and the builder
 * also serve the other measurements, which start from the same text.
 */
import appConfig from '@/config';
import { convertPlayer } from '@/players/file/convertPlayer';
import { createStatsPerPlayer } from '@/players/record/createStatsPerPlayer';
import { settings } from '@/settings';
import { getMinMax } from '@/store/records/playerBounds';
import type { PlayerFileRecord } from '@/store/records/playerFile';
import { playerOverridable } from '@/store/records/playerOverridable';
import type { PlayerWithStats } from '@/store/records/players';
import {
  playerReducer,
  setAllPlayers,
  updatePlayersOverride,
  updatePlayersPrices,
  updatePlayersUsed,
} from '@/store/slices/player';
import type { Measurement } from '.';
import { compare, timeOf } from './measure';

/** A season of which the sandbox has all 38 match days. */
const season = 's_23_24';
const file = 'players/serie_a/2024/version_39.gz';

/**
 * The file arrives as gzip and is unpacked here while it streams in; the caller gets the JSON as
 * text. A failed request throws, for nothing can be measured without the file.
 */
export async function readPlayerFile(): Promise<string> {
  const { ok, body } = await fetch(settings.contentUrl + file);
  if (!ok || !body) throw new Error(`No player file at ${file}`);
  return new Response(body.pipeThrough(new DecompressionStream('gzip'))).text();
}

/**
 * A record from which no stats come for the season is dropped, so the result can be shorter than
 * the file.
 */
export function buildPlayers(records: PlayerFileRecord[]): PlayerWithStats[] {
  return records.flatMap((record) => createStatsPerPlayer(convertPlayer(record, season), season) ?? []);
}

/** Every round changes every record, and the roles of those who have two. */
function changer(players: PlayerWithStats[]) {
  // The state lives on from round to round: each one changes what the last one left, as in a
  // running app.
  let state = playerReducer(undefined, setAllPlayers({ [appConfig.currentSeason]: players }));
  return (round: number) => {
    // Prices alternate between 1 and 2, and roles between the player's own and the one he can
    // change to. No round therefore repeats the values of the one before.
    const price = 1 + (round % 2);
    const prices = Object.fromEntries(players.map(({ player_id }) => [player_id, { price, owner: 'Rossa' }]));
    const roles = Object.fromEntries(
      Object.values(playerOverridable).map((player) => [
        player.player_id,
        { role: round % 2 ? player.role : player.change },
      ]),
    );
    const changes = [updatePlayersUsed(prices), updatePlayersPrices(prices), updatePlayersOverride(roles)];
    // The maps and actions are ready by now, so only the reducer is timed.
    return timeOf(() => {
      // The three actions go through the reducer one after the other, each starting from the state
      // the last one returned.
      state = changes.reduce(playerReducer, state);
    });
  };
}

/** What is done with a whole player file, against reading its JSON. */
export function measurePlayers(text: string): Measurement[] {
  const records: PlayerFileRecord[] = JSON.parse(text);
  const players = buildPlayers(records);
  const figures = [
    { work: 'built', mostTimes: 2, time: () => timeOf(() => buildPlayers(records)) },
    // Bounds are remembered by list.
    {
      work: 'searched for bounds',
      mostTimes: 0.5,
      // The spread makes a new list for each run; with the same one, later rounds would only time
      // the lookup of a remembered result.
      time: () => timeOf(() => getMinMax({ [season]: [...players] }, [season])),
    },
    { work: 'given new owners, prices and roles', mostTimes: 0.2, time: changer(players) },
  ];
  return figures.map(({ work, mostTimes, time }) => ({
    name: `${players.length} player records ${work}, against their file's JSON read`,
    mostTimes,
    ...compare(time, () => timeOf(() => JSON.parse(text))),
  }));
}
