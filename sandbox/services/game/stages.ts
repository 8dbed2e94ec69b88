/*
 * Splits managers into groups for a stage, a run of match days, and works out how each group
 * stands. Opening a stage reads the final tables of the one before to find each person's division,
 * forms groups of ten and stores them under the stage's first day. Tables are not stored but
 * counted from the ranked matches at each request, so the earlier stage's groups and results must
 * still be there when the next one opens.
 */
import type { Context } from '../../context';
import type { Group, StoredMatch } from '../../state/game';
import { lookUp } from '../../state/state';
import { divisionAfter, firstDivision } from '../../world/game/divisions';
import { stageLength, stageStart } from '../../world/game/gameDay';
import { giveTeam } from '../../world/game/rivals';
import { seededRandom, shuffled } from '../../world/random';

const groupSize = 10;

/** Whether it is somebody with an account who is no creator. */
export const isPerson = ({ state }: Context, user_id: string) =>
  lookUp(state.users, user_id)?.record.creator_id === null;

/**
 * Any day of a stage leads to the same key, its first day; a stage that was not opened has no
 * groups.
 */
export const groupsOn = ({ state }: Context, day: number): Group[] =>
  lookUp(state.game.stages, String(stageStart(day))) ?? [];

export const groupOf = (context: Context, user_id: string, day: number) =>
  groupsOn(context, day).find(({ members }) => members.includes(user_id));

/** What the group plays in the stage of this day. */
export function groupMatches({ state }: Context, { members }: Group, day: number): StoredMatch[] {
  // One side in the group is enough for a match to belong to it.
  return state.game.matches.filter(
    (match) =>
      match.type === 'ranked' &&
      stageStart(match.day) === stageStart(day) &&
      (members.includes(match.team_home) || members.includes(match.team_away)),
  );
}

const noResults = { won: 0, drawn: 0, lost: 0, points: 0, rankingPoints: 0 };

/** How the group stands, from the results that its matches have. */
export function standings(context: Context, group: Group, day: number) {
  // Each member starts with a row of zeros, so those without a result still appear in the table.
  const rows = new Map(group.members.map((user_id) => [user_id, { user_id, ...noResults }]));
  for (const match of groupMatches(context, group, day)) {
    const { result_home, result_away } = match;
    // Matches not yet settled have no numbers and are left out.
    if (typeof result_home !== 'number' || typeof result_away !== 'number') continue;
    for (const side of ['home', 'away'] as const) {
      // An opponent from outside the group has no row to count for.
      const row = rows.get(match[`team_${side}`]);
      if (!row) continue;
      const lead = side === 'home' ? result_home - result_away : result_away - result_home;
      row[lead > 0 ? 'won' : lead < 0 ? 'lost' : 'drawn'] += 1;
      // A 2-1 gives the home side a lead of 1 and 3 points, the away side a lead of -1 and none; a
      // draw gives each 1.
      row.points += lead > 0 ? 3 : lead < 0 ? 0 : 1;
      row.rankingPoints += match[`ranking_points_${side}`] ?? 0;
    }
  }
  // Equal points are decided by ranking points; if those are equal too, the order of the members
  // stays.
  return [...rows.values()].sort(
    (one, other) => other.points - one.points || other.rankingPoints - one.rankingPoints,
  );
}

/** Where the manager ended or stands in the stage of this day. */
export function placeOf(context: Context, user_id: string, day: number) {
  const group = groupOf(context, user_id, day);
  if (!group) return undefined;
  const table = standings(context, group, day);
  const place = table.findIndex((row) => row.user_id === user_id);
  // Positions count from 1, so the first row gives 1.
  return { group, position: place + 1, points: table[place]?.points ?? 0 };
}

/** Fills a group up with those for whom the game plays, and who are in no other one. */
function newGroup(
  context: Context,
  start: number,
  people: string[],
  { division, taken }: { division: number; taken: readonly Group[] },
): Group {
  const { managers } = context.state.game;
  const free = Object.values(managers).filter(
    ({ user_id, name }) => name !== undefined && !taken.some(({ members }) => members.includes(user_id)),
  );
  // Stage, division and people seed the draw, so the same managers are picked when the same data
  // is given again.
  const random = seededRandom(`group/${start}/${division}/${people.join()}`);
  // Four people leave room for six others; a full group of ten gets none.
  const others = shuffled(free, random).slice(0, groupSize - people.length);
  const members = [...people, ...others.map(({ user_id }) => user_id)];
  for (const user_id of members) giveTeam(context, user_id, start);
  return { division, members };
}

/** The division that the stage before has earned him. */
function nextDivision(context: Context, user_id: string, start: number): number {
  // A day one stage length earlier lies in the stage before.
  const last = placeOf(context, user_id, start - stageLength);
  // Whoever was in no group then starts in the first division.
  return last ? divisionAfter(last.group.division, last.position, last.points) : firstDivision;
}

/** Puts together who plays against whom from this match day on. */
export function openStage(context: Context, start: number) {
  const { game } = context.state;
  const people = Object.keys(game.managers)
    .filter((user_id) => isPerson(context, user_id))
    .map((user_id) => ({ user_id, division: nextDivision(context, user_id, start) }));
  const groups: Group[] = [];
  for (const division of new Set(people.map((one) => one.division))) {
    const members = people.flatMap((one) => (one.division === division ? one.user_id : []));
    // With 23 people in a division the groups take 10, 10 and 3, and the last is filled up with up
    // to 7 others.
    for (let first = 0; first < members.length; first += groupSize) {
      const some = members.slice(first, first + groupSize);
      // The list grows with each group, so whoever filled one up is not free for the next, in
      // other divisions as well.
      groups.push(newGroup(context, start, some, { division, taken: groups }));
    }
  }
  // Stored once all groups are complete; opening the same stage again replaces them.
  game.stages[start] = groups;
}
