/*
 * Times the search for the best mantra eleven, once for a single squad and once for all ten. The
 * squads are dealt from the player file before the clock starts, so only the search itself counts.
 * Both figures are compared with parsing the file's JSON in the same run.
 */
import { calcBestModuloMantra } from '@/lineup/best/calcBestModuloMantra';
import type { PlayerWithStats } from '@/store/records/players';
import type { Measurement } from '.';
import { compare, timeOf } from './measure';
import { buildPlayers } from './players';

const teams = 10;
const rosterSize = 25;

/** Deals out the dearest players in turn. */
function squadsOf(players: PlayerWithStats[]): PlayerWithStats[][] {
  // Ratings are derived from the price: a quotation of 40 becomes 5, and a player without one gets
  // 0. The copies leave the built players as they were.
  const rated = players.map((player) => ({ ...player, rating_mantra: (player.quotazione_mantra ?? 0) / 8 }));
  const dealt = rated
    .sort((one, other) => other.rating_mantra - one.rating_mantra)
    .slice(0, teams * rosterSize);
  // Team 0 gets places 0, 10, 20 and so on up to 240 of the sorted list, so the squads are of
  // similar strength. Fewer than 250 players would make smaller squads.
  return Array.from({ length: teams }, (_, team) => dealt.filter((_, turn) => turn % teams === team));
}

/** The best mantra elevens over all modules, against a player file's JSON read. */
export function measureElevens(text: string): Measurement[] {
  const players = buildPlayers(JSON.parse(text));
  const playersById = Object.fromEntries(players.map((player) => [player.player_id, player]));
  const squads = squadsOf(players);
  // Returns the function that compare calls in every round; count says how many squads one run
  // goes through.
  const search = (count: number) => () =>
    timeOf(() => {
      for (const squad of squads.slice(0, count)) calcBestModuloMantra(squad, playersById);
    });
  const figures = [
    { name: 'Best eleven of a squad', mostMs: 16, time: search(1) },
    { name: `Best elevens of ${teams} squads`, mostMs: 100, time: search(teams) },
  ];
  return figures.map(({ name, mostMs, time }) => ({
    name: `${name}, against a player file's JSON read`,
    mostMs,
    ...compare(time, () => timeOf(() => JSON.parse(text))),
  }));
}
