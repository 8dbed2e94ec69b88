/*
 * Works through a queue of waiting players that grows while it is read, and applies at most one
 * change for each. For a candidate, `findChange` goes through his roles and asks `findSwap` about
 * those who play in the same role, then `findSharedPlace` about those who hold a suitable place in
 * another role. The resulting `Change` names the placements to remove and to add, and whoever is
 * pushed out joins the end of the queue. The loop ends when the queue is used up or when an
 * earlier state recurs, and then the best lineup of that cycle is returned.
 */
import type { MantraRole } from '@/store/records/players';
import type { PlaceCounters } from '../modules/mantraPlaceCounters';
import type { Beats } from './beats';
import { figureOf, type LineupPlayer } from './LineupPlayer';
import type { Placement } from './Placement';
import { takePlace } from './takePlace';

type Lineup<Player extends LineupPlayer> = readonly Placement<Player>[];

interface Change<Player extends LineupPlayer> {
  /**
   * Must hold the very objects of the current lineup, because they are removed by identity.
   */
  leaving: Lineup<Player>;
  entering: Lineup<Player>;
  /** Who goes to the bench. */
  displaced?: Player;
  /** Whether the candidate took the displaced player's own place in the same role. */
  isDirect?: boolean;
  /**
   * Set only when a move uses up free room. Other changes hand places on one for one, so the
   * previous room stays valid.
   */
  counters?: PlaceCounters;
}

/**
 * Gives each waiting player in turn the place of somebody whom he beats, who may be the one that has to make
 * room for the owner of that place. Whoever is displaced waits again.
 */
export function improveLineup<Player extends LineupPlayer>(
  placed: Lineup<Player>,
  waiting: readonly Player[],
  module: PlaceCounters,
  room: PlaceCounters,
  beats: Beats,
): Lineup<Player> {
  let lineup = placed;
  let counters = room;
  // A copy, since displaced players are appended during the loop and the caller's list must not
  // grow.
  const queue = [...waiting];
  const displacedDirectly = new Set<string>();
  const history = new Map<string, Lineup<Player>>();
  for (let next = 0; next < queue.length; next += 1) {
    const candidate = queue[next] as Player;
    const change = findChange(lineup, candidate, module, counters, beats);
    if (!change) continue;

    const { leaving, entering, displaced, isDirect } = change;
    lineup = [...lineup.filter((placement) => !leaving.includes(placement)), ...entering];
    counters = change.counters ?? counters;
    // A direct displacement puts a player back in the queue only the first time, an indirect one
    // every time. The check has to precede the `add` below, or even the first direct displacement
    // would count as a repeated one.
    if (displaced && !(isDirect && displacedDirectly.has(displaced.player_id))) queue.push(displaced);
    if (displaced && isDirect) displacedDirectly.add(displaced.player_id);

    // Valuations depend on the opponent, so that three players can displace each other for ever.
    const state = JSON.stringify([
      lineup.map(({ player, role, ruoliOccupati }) => [player.player_id, role, ruoliOccupati]),
      queue.slice(next + 1).map(({ player_id }) => player_id),
      [...displacedDirectly],
    ]);
    if (history.has(state)) {
      // A Map keeps insertion order, so the entries from the first occurrence on form the cycle.
      // With states 1, 2, 3, 2 the index is 1, and the lineups of 2 and 3 are compared, while 1
      // merely led there.
      const ringStart = [...history.keys()].indexOf(state);
      return bestOf([...history.values()].slice(ringStart));
    }
    history.set(state, lineup);
  }
  return lineup;
}

function bestOf<Player extends LineupPlayer>(lineups: readonly Lineup<Player>[]): Lineup<Player> {
  // A missing or NaN figure counts as 0, as it would otherwise spoil the whole sum.
  const total = (lineup: Lineup<Player>) =>
    lineup.reduce((sum, { player }) => sum + (figureOf(player, undefined, 'rating_mantra') || 0), 0);
  // On equal sums the earlier lineup stays. `reduce` has no initial value and needs at least one
  // lineup, which the recurring state guarantees.
  return lineups.reduce((best, lineup) => (total(lineup) > total(best) ? lineup : best));
}

function findChange<Player extends LineupPlayer>(
  lineup: Lineup<Player>,
  candidate: Player,
  module: PlaceCounters,
  counters: PlaceCounters,
  beats: Beats,
): Change<Player> | undefined {
  // The first role that yields a change wins, so the order of `mantra_roles` matters.
  for (const role of candidate.mantra_roles) {
    const inRole = lineup.filter((placement) => placement.role === role);
    // With a `value` of 2 and two starters in the role, the second search is skipped and the
    // result is `false`, which the check below treats like `undefined`. A role that the module
    // lacks has no dependencies and finds nobody.
    const change =
      findSwap(lineup, inRole, candidate, counters, beats) ??
      (module[role]?.value !== inRole.length &&
        findSharedPlace(lineup, candidate, role, module[role]?.dependencies ?? [], beats));
    if (change) return change;
  }
  return undefined;
}

/** Looks for somebody in the candidate's role who leaves the eleven, or finds another place in it. */
function findSwap<Player extends LineupPlayer>(
  lineup: Lineup<Player>,
  inRole: Lineup<Player>,
  candidate: Player,
  counters: PlaceCounters,
  beats: Beats,
): Change<Player> | undefined {
  for (const starter of inRole) {
    // Takes over the starter's role and `ruoliOccupati`; only the player changes.
    const entering = { ...starter, player: candidate };
    if (beats(candidate, starter.player)) {
      return { leaving: [starter], entering: [entering], displaced: starter.player, isDirect: true };
    }
    for (const other of starter.player.mantra_roles) {
      if (counters[other]) {
        // Nobody has to leave here, so the candidate is measured against an empty place. If he
        // fails, this role is given up without looking for a target in it.
        if (!beats(candidate, undefined)) continue;
        const { ruoliOccupati, counters: left } = takePlace(counters, other);
        const moved = { player: starter.player, role: other, ruoliOccupati };
        return { leaving: [starter], entering: [moved, entering], counters: left };
      }
      // The starter holds his own against the candidate but can move to a place whose owner does
      // not. That owner is displaced although the candidate never takes his place.
      const target = lineup.find(
        (placement) =>
          placement.role === other && placement !== starter && beats(candidate, placement.player),
      );
      if (target) {
        const moved = { ...target, player: starter.player };
        return { leaving: [starter, target], entering: [moved, entering], displaced: target.player };
      }
    }
  }
  return undefined;
}

/** The same among those who hold a place of the candidate's role in another one. */
function findSharedPlace<Player extends LineupPlayer>(
  lineup: Lineup<Player>,
  candidate: Player,
  role: MantraRole,
  dependencies: readonly (readonly MantraRole[])[],
  beats: Beats,
): Change<Player> | undefined {
  // A role named by several dependencies lists its holders again, which only repeats a try that
  // has failed.
  const holders = dependencies
    .flat()
    .flatMap((other) =>
      lineup.filter((placement) => placement.role === other && placement.ruoliOccupati.includes(role)),
    );
  for (const holder of holders) {
    // The place and its `ruoliOccupati` stay, but it is now played in the candidate's role.
    const entering = { ...holder, player: candidate, role };
    if (beats(candidate, holder.player)) {
      return { leaving: [holder], entering: [entering], displaced: holder.player };
    }
    const roles = holder.player.mantra_roles;
    // `next` is the role the holder would play, `other` the one the target plays now. A holder
    // with E and W can thus replace somebody who plays W on a place that also accepts E, and then
    // plays E there.
    for (const next of roles) {
      for (const other of roles) {
        const target = lineup.find(
          (placement) =>
            placement.role === other &&
            placement !== holder &&
            placement.ruoliOccupati.includes(next) &&
            beats(candidate, placement.player),
        );
        if (target) {
          const moved = { ...target, player: holder.player, role: next };
          return { leaving: [holder, target], entering: [moved, entering], displaced: target.player };
        }
      }
    }
  }
  return undefined;
}
