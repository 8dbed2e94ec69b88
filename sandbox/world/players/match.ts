/*
 * Simulates one match and writes what happened into the performances handed to it. Goals come
 * first: each side's count is drawn from the difference in strength, and every goal picks its
 * players from those on the pitch at its minute, raising their counters and adding events to their
 * side. The decisive goal is marked next, and ratings come last because they read the finished
 * counters. All chances come from one `random`, so adding, dropping or reordering a draw changes
 * everything drawn after it.
 */
import type { ClassicRole } from '@/store/records/players';
import { clubStrengths } from './clubs';
import { drawCount, pickWeighted } from './draws';
import { type Appearance, bonusOf, minutesOf } from './performance';

type Random = () => number;

/** As the live feed numbers what players do. */
export const eventCodes = {
  yellowCard: 1,
  redCard: 2,
  goal: 3,
  goalConceded: 4,
  penaltySaved: 7,
  penaltyMissed: 8,
  penaltyScored: 9,
  ownGoal: 10,
  subOut: 14,
  subIn: 15,
  assist: 21,
} as const;

export interface MatchEvent {
  player_id: string;
  /** From 1 to 90. */
  minute: number;
  code: (typeof eventCodes)[keyof typeof eventCodes];
}

export interface Side {
  club: string;
  team: Appearance[];
  /** Its players' goals, assists and penalties, and the goals that its goalkeeper let in. */
  events: MatchEvent[];
}

interface Goal {
  minute: number;
  side: Side;
  /** Nobody for an own goal. */
  scorer?: Appearance;
}

/**
 * These three tables are relative weights for drawing a player, not chances of scoring or
 * assisting. A goalkeeper's 0 in `finishing` gives him no weight as the scorer of a goal from open
 * play. `fouling` serves twice: as a weight for penalties conceded and own goals, and as a base
 * chance in `rate`.
 */
const finishing: Record<ClassicRole, number> = { P: 0, D: 0.1, C: 0.35, A: 1 };
const creating: Record<ClassicRole, number> = { P: 0.01, D: 0.35, C: 1, A: 0.7 };
const fouling: Record<ClassicRole, number> = { P: 0.03, D: 0.19, C: 0.18, A: 0.1 };
const minutesForVote = 15;

/**
 * The range is half open, so at a substitution in minute 60 the man coming on counts and the man
 * going off does not. The default of 91 keeps whoever is never taken off eligible in minute 90.
 */
const onPitch = (side: Side, minute: number) =>
  side.team.filter(
    ({ performance: { sub_in, sub_out } }) => (sub_in ?? 0) <= minute && minute < (sub_out ?? 91),
  );

function likeliest(side: Side, minute: number, talent: Record<ClassicRole, number>, random: Random) {
  // The added 0.2 leaves a player of quality 0 with some weight, as long as his role has any.
  return pickWeighted(
    onPitch(side, minute),
    ({ player }) => talent[player.role] * (0.2 + player.quality),
    random,
  );
}

function note(side: Side, minute: number, event: keyof typeof eventCodes, appearance?: Appearance) {
  if (appearance) {
    side.events.push({ player_id: appearance.player.player_id, minute, code: eventCodes[event] });
  }
}

const goalkeeper = ({ team }: Side) => team.find(({ player }) => player.role === 'P');

/** The best finisher on the pitch steps up. */
function takePenalty(side: Side, other: Side, minute: number, random: Random): Appearance | undefined {
  const won = likeliest(side, minute, creating, random);
  const conceded = likeliest(other, minute, fouling, random);
  if (won) won.performance.penaltiesWon += 1;
  if (conceded) conceded.performance.penaltiesConceded += 1;
  const keeper = goalkeeper(other);
  if (keeper) keeper.performance.penaltiesFaced += 1;
  const talent = ({ player }: Appearance) => finishing[player.role] * player.quality;
  // `onPitch` returns a new array, so sorting it in place leaves the order of the team alone. With
  // nobody on the pitch the result is undefined, which both callers allow for.
  return onPitch(side, minute).sort((a, b) => talent(b) - talent(a))[0];
}

function scoreGoal(side: Side, other: Side, random: Random): Goal {
  const minute = 1 + Math.floor(90 * random());
  note(other, minute, 'goalConceded', goalkeeper(other));
  // One draw settles the kind of goal: below 0.03 an own goal, from there to 0.13 a penalty,
  // otherwise open play. A draw of 0.08 thus gives a penalty.
  const kind = random();
  if (kind < 0.03) {
    const unlucky = likeliest(other, minute, fouling, random);
    if (unlucky) unlucky.performance.autogol += 1;
    note(other, minute, 'ownGoal', unlucky);
    // The goal counts for `side` although a player of `other` put it in; without a scorer it can
    // earn nobody the mark for a decisive goal.
    return { minute, side };
  }
  if (kind < 0.13) {
    const scorer = takePenalty(side, other, minute, random);
    if (scorer) scorer.performance.rigori_fatti += 1;
    note(side, minute, 'penaltyScored', scorer);
    return { minute, side, scorer };
  }
  const scorer = likeliest(side, minute, finishing, random);
  if (scorer) scorer.performance.gol_fatti += 1;
  note(side, minute, 'goal', scorer);
  // The helper is drawn from everybody on the pitch, the scorer included. If the scorer himself
  // comes up there is no assist, so fewer than 75% of these goals have one.
  const helper = random() < 0.75 && likeliest(side, minute, creating, random);
  if (helper && helper !== scorer) {
    helper.performance.ass += 1;
    note(side, minute, 'assist', helper);
  }
  return { minute, side, scorer };
}

/**
 * Changes counters and events but not the result. The penalty still counts as won, conceded and
 * faced, since `takePenalty` records that before the outcome is known.
 */
function missPenalty(side: Side, other: Side, random: Random) {
  const minute = 1 + Math.floor(90 * random());
  const taker = takePenalty(side, other, minute, random);
  if (taker) taker.performance.rigori_sbagliati += 1;
  note(side, minute, 'penaltyMissed', taker);
  const keeper = goalkeeper(other);
  if (keeper && random() < 0.75) {
    keeper.performance.rigori_parati += 1;
    note(other, minute, 'penaltySaved', keeper);
  }
}

function goalsOf(side: Side, other: Side, advantage: number, random: Random): Goal[] {
  const difference = (clubStrengths[side.club] ?? 0) - (clubStrengths[other.club] ?? 0);
  // Equal sides leave `advantage` as it is. A lead in strength of 0.2 turns 1.45 into 1.45 *
  // exp(0.18), about 1.74, and the same gap the other way gives about 1.21.
  const count = drawCount(advantage * Math.exp(0.9 * difference), random);
  const goals = Array.from({ length: count }, () => scoreGoal(side, other, random));
  if (random() < 0.05) missPenalty(side, other, random);
  const keeper = goalkeeper(other);
  // Set from the full count, own goals by his teammates included. It has to be there before `rate`
  // runs, which reads it for the clean sheet and the bonus.
  if (keeper) keeper.performance.gol_subiti = count;
  return goals;
}

/** The goal that put the winner ahead for good, or the one that made it a draw. */
function markDecisiveGoal(goals: Goal[], home: Side) {
  // A sorted copy, because the goals arrive grouped by side and not by time.
  const inOrder = goals.toSorted((a, b) => a.minute - b.minute);
  const homeGoals = inOrder.filter(({ side }) => side === home);
  const awayGoals = inOrder.filter(({ side }) => side !== home);
  if (homeGoals.length === awayGoals.length) {
    const scorer = inOrder.at(-1)?.scorer;
    if (scorer) scorer.performance.gol_pareggio = 1;
    return;
  }
  const [fewer, more] = homeGoals.length < awayGoals.length ? [homeGoals, awayGoals] : [awayGoals, homeGoals];
  // The loser's total serves as the index. At 3-1 this is `more[1]`, the winner's second goal, the
  // first that the loser's single goal could not match.
  const scorer = more[fewer.length]?.scorer;
  if (scorer) scorer.performance.gol_vittoria = 1;
}

function rate({ player, performance }: Appearance, lead: number, random: Random) {
  const minutes = minutesOf(performance);
  // A defender who plays 90 minutes has a chance of 0.19 * 1.3, about 25%. The booking must come
  // before `bonusOf`, which takes half a point off for it.
  const isFouler = random() < fouling[player.role] * (0.3 + minutes / 90);
  if (isFouler && performance.esp === 0) performance.amm = 1;
  const bonus = bonusOf(performance);
  // Leaves the vote null after a short and uneventful spell. A goal or a booking makes the bonus
  // differ from 0 and earns a rating even after five minutes.
  if (minutes < minutesForVote && bonus === 0) return;
  const luck = random() + random() + random() - 1.5;
  const mood = Math.min(Math.max(lead, -2), 2) * 0.15;
  const cleanSheet = player.role === 'P' && performance.gol_subiti === 0 ? 0.25 : 0;
  // With quality 0.5, a lead of 1, one goal and neutral luck: 5.85 + 0.2 + 0.15 + 0.66 = 6.86,
  // which the next step rounds to the nearest half, 7. Votes stay between 4 and 9.
  const exact = 5.85 + 0.4 * player.quality + mood + cleanSheet + 0.22 * bonus + 0.9 * luck;
  performance.vote = Math.min(Math.max(Math.round(2 * exact) / 2, 4), 9);
}

/** Fills in what everybody did and returns the goals of either side. */
export function playMatch(home: Side, away: Side, random: Random): [home: number, away: number] {
  const homeGoals = goalsOf(home, away, 1.45, random);
  const awayGoals = goalsOf(away, home, 1.15, random);
  markDecisiveGoal([...homeGoals, ...awayGoals], home);
  const lead = homeGoals.length - awayGoals.length;
  for (const appearance of home.team) rate(appearance, lead, random);
  for (const appearance of away.team) rate(appearance, -lead, random);
  return [homeGoals.length, awayGoals.length];
}
