/*
 * Builds the line-up that six sources predict for a club on a match day. `probableLineup` reads
 * each player's state on that day from the played season, splits the squad into starters,
 * substitutes, injured and suspended, and has every source judge each player. The verdicts come
 * from seeds made of player and day, so asking again gives the same answer.
 */
import { rolesMapFlat } from '@/players/roles/roles';
import type { ClassicRole, MantraRole } from '@/store/records/players';
import type { ProbableLineup, ProbableLineupEntry } from '@/store/records/seasons';
import { mapTeamsLongToShort } from '@/store/records/teams';
import { playersOf, type WorldPlayer } from './players';
import { clubs } from './players/clubs';
import { pick } from './players/draws';
import type { Performance } from './players/performance';
import { playedSeason } from './players/playedSeason';
import { currentSeason } from './players/seasonCodes';
import { fieldTeam } from './players/teamSheet';
import { seededId, seededRandom } from './random';

/**
 * Derived from `sources`, so a new source there also needs its `_state` field in
 * `ProbableLineupEntry`.
 */
type Verdicts = Pick<ProbableLineupEntry, `${(typeof sources)[number]}_state`>;
type Verdict = Verdicts[keyof Verdicts];

const sources = ['revidazurid', 'gazzetta', 'sky', 'corriere', 'mediaset', 'vrenno'] as const;
/** From left to right, from the back to the front. */
const mantraOrder: MantraRole[] = ['Por', 'Ds', 'Dc', 'B', 'Dd', 'E', 'M', 'C', 'W', 'T', 'A', 'Pc'];

/**
 * Pairs rather than an object, because `lineUp` deals out the starters in exactly this order.
 */
type Lines = [line: string, players: number][];

const withOneForward: Lines = [
  ['P', 1],
  ['D', 4],
  ['C', 3],
  ['T', 2],
  ['A', 1],
];

/** How many players each line of the pitch takes, in the order of the starters. */
const linesOf: Record<string, Lines> = {
  '4-3-3': withOneForward,
  '4-3-2-1': withOneForward,
  '3-4-3': [
    ['P', 1],
    ['D', 3],
    ['E', 2],
    ['C', 2],
    ['T', 2],
    ['A', 1],
  ],
  '4-4-2': [
    ['P', 1],
    ['D', 4],
    ['C', 2],
    ['T', 2],
    ['A', 2],
  ],
  '3-5-2': [
    ['P', 1],
    ['D', 3],
    ['E', 2],
    ['C', 3],
    ['A', 2],
  ],
};

const reasons = {
  infortunato: ['Affaticamento muscolare', 'Distorsione alla caviglia', 'Trauma al ginocchio', 'Febbre'],
  squalificato: ['Squalificato dal giudice sportivo'],
};

/**
 * The classic role decides first, the first mantra role second. The factor 100 keeps them apart,
 * since `mantraOrder` has only 12 entries: within one role, 'Ds' adds 1 and 'Dc' adds 2, so the
 * left back comes first.
 */
const placeOnPitch = ({ role, mantra_roles }: WorldPlayer) =>
  100 * rolesMapFlat.indexOf(role) + mantraOrder.indexOf(mantra_roles[0] ?? 'Por');

/**
 * Calls `judge` once per source, in the order of `sources`. Where the judge draws random numbers,
 * reordering the sources therefore changes who says what.
 */
function entryOf(player: WorldPlayer, judge: (place: number) => Verdict): ProbableLineupEntry {
  const { player_id, revidazurid_id, name, team_name_short, role, mantra_roles } = player;
  const verdicts = Object.fromEntries(
    sources.map((source, place) => [`${source}_state`, judge(place)]),
  ) as Verdicts;
  return { player_id, revidazurid_id, name, team_name_short, role, mantra_roles, ...verdicts };
}

/**
 * Only the first source names the cause; the other five just say 'indisponibile'. The reason is
 * drawn from a seed of player and day, so it holds still between calls.
 */
function absentEntry(player: WorldPlayer, state: keyof typeof reasons, day: number): ProbableLineupEntry {
  const random = seededRandom(`absence/${player.player_id}/${day}`);
  const verdict = state === 'infortunato' ? 'injured' : 'suspended';
  return {
    ...entryOf(player, (place) => (place === 0 ? verdict : 'indisponibile')),
    reason: pick(reasons[state], random),
  };
}

/** The sources are mostly right about who will start, and surer of the better players. */
function expectedEntry(player: WorldPlayer, starts: boolean, day: number): ProbableLineupEntry {
  const random = seededRandom(`verdicts/${player.player_id}/${day}`);
  // With a quality of 0.8, a starter gets 0.65 + 0.28 = 0.93 and a substitute 0.2. The two ranges
  // never meet: starters stay at 0.65 or above, the others at 0.25 or below.
  const chance = starts ? 0.65 + 0.35 * player.quality : 0.25 * player.quality;
  // Each source draws for itself, so the sources can disagree about the same player.
  return entryOf(player, () => {
    if (random() < 0.04) return '';
    return random() < chance ? 'titolare' : 'riserva';
  });
}

/** The sources give one and the same line-up another name from club to club. */
function moduleOf(starters: WorldPlayer[], club: string): string {
  const count = (role: ClassicRole) => starters.filter((player) => player.role === role).length;
  const module = [count('D'), count('C'), count('A')].join('-');
  // Both names lead to the same lines in `linesOf`, so only the label differs, for every third
  // club in the list.
  return module === '4-3-3' && clubs.indexOf(club) % 3 === 0 ? '4-3-2-1' : module;
}

/** A club in need calls up a youngster who is in no list of players, and leaves a place on the bench open. */
function youngsters(club: string, day: number): ProbableLineup['substitutes'] {
  // One club a day, in turn: on day 3 it is `clubs[3]`, and the count wraps round at the end of
  // the list.
  if (clubs.indexOf(club) !== day % clubs.length) return [];
  const id = { player_id: seededId(`youngster/${club}/${day}`), revidazurid_id: 900_000 + day };
  const team_name_short = mapTeamsLongToShort[club] ?? '';
  return [null, { ...id, name: 'GIOVANELLI', team_name_short, role: 'C', mantra_roles: ['C'] }];
}

function lineUp(starters: WorldPlayer[], module: string): ProbableLineup['lineup'] {
  const ids = starters.map(({ player_id }) => player_id);
  // Starters chosen by an editor can add up to a module that `linesOf` lacks, such as 5-3-2. Then
  // each classic role becomes a line of its own.
  const lines =
    linesOf[module] ?? rolesMapFlat.map((role) => [role, starters.filter((p) => p.role === role).length]);
  // `splice` takes ids off the front, so the starters must already be sorted from back to front.
  // In a 4-3-3 the first id goes to 'P', the next four to 'D', three to 'C', two to 'T' and the
  // last to 'A'.
  return Object.fromEntries(lines.map(([line, players]) => [line, ids.splice(0, Number(players))]));
}

/** Whom a club would field in a match that was called off. */
function likelyStarters(available: readonly WorldPlayer[], day: number): WorldPlayer[] {
  // Seeded by club and day, so a postponed match keeps the same likely starters on every call.
  const random = seededRandom(`postponed/${available[0]?.club}/${day}`);
  return fieldTeam(available, random).flatMap(({ player, performance }) =>
    performance.state === 'titolare' ? player : [],
  );
}

/** The club's squad on that day, sorted by what its players will do then. An editor may know the starters better. */
export function probableLineup(club: string, day: number, chosenStarters?: string[]): ProbableLineup {
  const { performances } = playedSeason(currentSeason);
  const squad = playersOf(currentSeason)
    .filter((player) => player.club === club)
    .map((player) => ({ player, state: performances.get(player.player_id)?.[day]?.state }));
  // Players with no state on that day drop out here and appear in none of the lists.
  const inState = (...states: Performance['state'][]) =>
    squad.flatMap(({ player, state }) => (state && states.includes(state) ? player : []));

  const available = inState('titolare', 'entrato', 'panchina', 'rinviata');
  // A match called off leaves its players in 'rinviata' with no starters recorded, so a team is
  // drawn up for them instead.
  const expected = inState('rinviata').length > 0 ? likelyStarters(available, day) : inState('titolare');
  const starting = new Set(chosenStarters ?? expected.map(({ player_id }) => player_id));
  // Filtering `available` means that a chosen starter who is injured, suspended or at another club
  // is left out. `filter` returns a new array, so the sort leaves `available` as it was.
  const starters = available
    .filter(({ player_id }) => starting.has(player_id))
    .sort((one, other) => placeOnPitch(one) - placeOnPitch(other));
  const module = moduleOf(starters, club);
  return {
    starters: starters.map((player) => expectedEntry(player, true, day)),
    substitutes: [
      ...youngsters(club, day),
      ...available
        .filter(({ player_id }) => !starting.has(player_id))
        .map((player) => expectedEntry(player, false, day)),
    ],
    injured: inState('infortunato').map((player) => absentEntry(player, 'infortunato', day)),
    suspended: inState('squalificato').map((player) => absentEntry(player, 'squalificato', day)),
    lineup: lineUp(starters, module),
    module,
  };
}
