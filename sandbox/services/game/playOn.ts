import type { Context } from '../../context';
import type { StoredMatch } from '../../state/game';
import { dayNow, deadline, stageLength, stageStart } from '../../world/game/gameDay';
import { seededRandom } from '../../world/random';
import { lastDay } from '../../world/season';
import { creatorMatch, creatorsOfLevel, meetCreator, newMatch } from './creatorMatches';
import { settle } from './settlement';
import { groupsOn, isPerson, openStage } from './stages';

const roundsPerDay = 3;

/** Everybody in the group meets everybody once in a stage. */
function pairings(group: readonly string[], round: number): [home: string, away: string][] {
  const [fixed = '', ...turning] = group;
  const circle = [fixed, ...turning.slice(round), ...turning.slice(0, round)];
  return circle.slice(0, circle.length / 2).map((one, place) => {
    const other = circle[circle.length - 1 - place] ?? '';
    return (place + round) % 2 === 0 ? [one, other] : [other, one];
  });
}

function fixtures(context: Context, day: number): StoredMatch[] {
  const groups = groupsOn(context, day).map(({ members }) => members);
  const firstRound = roundsPerDay * (day - stageStart(day));
  const ranked = groups.flatMap((group) =>
    Array.from({ length: roundsPerDay }, (_, round) => pairings(group, firstRound + round)).flat(),
  );
  return [
    ...groups.flat().flatMap((id) => (isPerson(context, id) ? [creatorMatch(id, day)] : [])),
    ...ranked.map(([team_home, team_away]) => newMatch({ type: 'ranked', day, team_home, team_away })),
  ];
}

/** Brings the game up to the present: nobody needs to have looked while match days went by. */
export function playOn(context: Context) {
  const { state } = context;
  const today = dayNow(context);
  const latest = Math.max(0, ...state.game.matches.map(({ day }) => day));
  // Whoever starts in the middle of a season finds the stage before as well.
  const first = latest ? latest + 1 : Math.max(1, stageStart(today) - stageLength);
  for (let day = first; day <= Math.min(today, lastDay); day += 1) {
    if (groupsOn(context, day).length === 0) {
      endDays(context, day);
      openStage(context, stageStart(day));
    }
    state.game.matches.push(...fixtures(context, day));
  }
  endDays(context, today);
}

/** Settles the match days before this one. */
function endDays(context: Context, today: number) {
  drawLateCreators(context, today);
  for (let day = 1; day < today; day += 1) settle(context, day);
}

/** Whoever has not drawn his opponent when the first match begins gets an easy one. */
function drawLateCreators(context: Context, today: number) {
  const hasBegun = today > lastDay || context.clock.now() >= deadline(context, today);
  const waiting = context.state.game.matches.filter(
    ({ type, extracted }) => type === 'creator' && !extracted,
  );
  for (const match of waiting) {
    if (match.day === today && !hasBegun) continue;
    const level = 1 + Math.floor(2 * seededRandom(match.match_id)());
    const [creator] = creatorsOfLevel(context, level);
    if (creator) meetCreator(context, match, creator.expert_id);
  }
}
