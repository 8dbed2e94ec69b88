/*
 * Adds up a player's match days and invents the finer statistics around those sums. Goals, cards
 * and minutes come from the performances; touches, duels, missed shots and the like are rates per
 * 90 minutes, scaled by a random factor and the minutes played. The generator is seeded by season
 * and player, not by the days given, so a longer list of days meets the same factors in the same
 * order. That holds only while the number and order of draws do not depend on the days.
 */
import type { PlayerSeasonStats } from '@/store/records/playerFile';
import type { ClassicRole, SeasonCode } from '@/store/records/players';
import { seededRandom } from '../random';
import { bonusOf, minutesOf, type Performance, played } from './performance';
import type { WorldPlayer } from './squad';

/** What an average player of each role does in 90 minutes, but for what the matches themselves tell. */
const perMatch = {
  P: { touches: 39, lost: 7, aerial: 0.3, ground: 0.2, clearances: 1, interceptions: 0.1, tackles: 0.05 },
  D: { touches: 62, lost: 10, aerial: 1.6, ground: 2.6, clearances: 3.4, interceptions: 1.1, tackles: 1.2 },
  C: { touches: 55, lost: 11, aerial: 0.8, ground: 3.5, clearances: 0.9, interceptions: 0.9, tackles: 1.3 },
  A: { touches: 34, lost: 12, aerial: 1.4, ground: 2.7, clearances: 0.6, interceptions: 0.3, tackles: 0.5 },
} satisfies Record<ClassicRole, object>;

/**
 * Only what comes on top of recorded events: assists are added to `keyPasses`, cards to `fouls`
 * and missed penalties to `insideMisses`.
 */
const attacking = {
  P: { insideMisses: 0, outsideMisses: 0, keyPasses: 0.02, crosses: 0, fouls: 0.03 },
  D: { insideMisses: 0.3, outsideMisses: 0.2, keyPasses: 0.4, crosses: 1.2, fouls: 0.9 },
  C: { insideMisses: 0.5, outsideMisses: 0.6, keyPasses: 1, crosses: 1.5, fouls: 1 },
  A: { insideMisses: 1.4, outsideMisses: 0.5, keyPasses: 0.8, crosses: 0.9, fouls: 1.1 },
} satisfies Record<ClassicRole, object>;

/**
 * One decimal: 1 of 3 gives 33.3. Null when there was nothing to take a share of, so that it
 * differs from a real 0%.
 */
const percentage = (part: number, whole: number) =>
  whole === 0 ? null : Math.round((1000 * part) / whole) / 10;
const average = (sum: number, count: number) => (count === 0 ? null : Math.round((100 * sum) / count) / 100);

/** A player's totals over the match days given. */
export function seasonStats(
  { player_id, role, quality }: WorldPlayer,
  days: readonly Performance[],
  season: SeasonCode,
): Omit<PlayerSeasonStats, 'season'> {
  // Reads of this generator are tied to their position, so a new draw in the middle changes all
  // figures drawn later for every player.
  const random = seededRandom(`stats/${season}/${player_id}`);
  const sum = (count: (day: Performance) => number) => days.reduce((total, day) => total + count(day), 0);
  const minutes = sum(minutesOf);
  /** His own way of playing stays the same all season, so that no total ever falls. */
  const during = (rate: number) => Math.round((rate * (0.7 + 0.6 * random()) * minutes) / 90);
  function share(from: number, to: number) {
    // Drawn before the check on minutes, so that a player without any uses up as many numbers as
    // one who played. From 70 to 94, a draw of 0.4 and quality 0.8 make a skill of 0.6 and 84.4
    // percent.
    const skill = 0.5 * random() + 0.5 * quality;
    return minutes === 0 ? null : Math.round(10 * (from + (to - from) * skill)) / 10;
  }

  // Days without a vote count neither as appearances nor in the averages, even if he was on the
  // pitch.
  const rated = days.filter(({ vote }) => vote !== null);
  const ratings = rated.reduce((total, { vote }) => total + (vote ?? 0), 0);
  const gf = sum((day) => day.gol_fatti);
  const r_plus = sum((day) => day.rigori_fatti);
  const r_minus = sum((day) => day.rigori_sbagliati);
  const assist = sum((day) => day.ass);
  const amm = sum((day) => day.amm);
  const esp = sum((day) => day.esp);

  const usual = perMatch[role];
  const forward = attacking[role];
  // At most a quarter of his goals, rounded. Penalties are no part of `gf`, so none can end up
  // outside the box.
  const goalsOutside = Math.min(gf, Math.round(gf * 0.25 * random()));
  const goalsInside = gf - goalsOutside + r_plus;
  const missesInside = during(forward.insideMisses) + r_minus;
  const missesOutside = during(forward.outsideMisses);
  const penalties = r_plus + r_minus;
  // Penalties are inside both terms and come off here, so that `shots` counts them once. With 5
  // goals, 1 of them from outside, 2 penalties scored, 1 missed and 8 other misses inside: 6 + 9 -
  // 3 = 12.
  const shotsInside = goalsInside + missesInside - penalties;
  const shotsOutside = goalsOutside + missesOutside;
  const shots = penalties + shotsInside + shotsOutside;
  const crosses = during(forward.crosses);
  // Drawn even when there are no crosses, in which case the result is dropped below. Drawing it
  // only when needed would shift all later figures once the first cross came in.
  const crossAccuracy = share(12, 45);
  const aerial = during(usual.aerial);
  const keyPasses = assist + during(forward.keyPasses);

  // Several entries below call `during`, `share` or `random`, so their order is part of the result
  // and moving one changes others. Expected goals weigh 0.79 for a penalty, 0.16 for another shot
  // inside the box and 0.04 for one outside: 3, 12 and 4 of them make 4.45. The goalkeeper's
  // figures come last, so his extra draw disturbs nothing else.
  return {
    presenze: rated.length,
    starts_eleven: days.filter(({ state }) => state === 'titolare').length,
    mv: average(ratings, rated.length),
    fmv: average(ratings + sum(bonusOf), rated.length),
    gf,
    r_plus,
    r_minus,
    au: sum((day) => day.autogol),
    assist,
    amm,
    esp,
    injured: days.filter(({ state }) => state === 'infortunato').length,
    min_playing_time: minutes,
    aerial_duels_won: aerial,
    total_duels_won: aerial + during(usual.ground),
    possession_lost: during(usual.lost),
    total_shots: shots,
    shots_on_target: gf + r_plus + Math.round((missesInside + missesOutside) * 0.3),
    touches: during(usual.touches),
    key_passes: keyPasses,
    clearances: during(usual.clearances),
    interceptions: during(usual.interceptions),
    tackles_won: during(usual.tackles),
    fouls: amm + esp + during(forward.fouls),
    goal_conversion_percentage: percentage(gf + r_plus, shots),
    set_piece_conversion: percentage(r_plus, penalties),
    successful_dribbles_percentage: share(30, 75),
    accurate_passes_percentage: share(70, 94),
    accurate_crosses_percentage: crosses === 0 ? null : crossAccuracy,
    total_cross: crosses,
    shots_from_inside_the_box: penalties + shotsInside,
    goals_from_inside_the_box: goalsInside,
    shots_from_outside_the_box: shotsOutside,
    goals_from_outside_the_box: goalsOutside,
    headed_goals: Math.round((gf - goalsOutside) * 0.35 * random()),
    penalty_won: sum((day) => day.penaltiesWon),
    penalty_conceded: sum((day) => day.penaltiesConceded),
    expected_goals: Math.round(79 * penalties + 16 * shotsInside + 4 * shotsOutside) / 100,
    expected_assists: Math.round(11 * keyPasses) / 100,
    big_chances_missed: r_minus + Math.round(missesInside * 0.25),
    error_lead_to_goal: Math.round((minutes / 90) * 0.08 * random()),
    ...(role === 'P' ? goalkeeping(days, during) : noGoalkeeping),
  };
}

/**
 * Gives outfield players the same keys as goalkeepers, with 0 for goals conceded and penalties
 * saved and null for the rest.
 */
const noGoalkeeping = {
  gs: 0,
  rp: 0,
  penalty_faced: null,
  saves: null,
  clean_sheet: null,
  goals_conceded_inside_the_box: null,
  goals_conceded_outside_the_box: null,
};

function goalkeeping(days: readonly Performance[], during: (rate: number) => number): PlayerSeasonStats {
  // Bench and injury days also hold 0 goals conceded, so without this filter they would count as
  // clean sheets.
  const inGoal = days.filter(played);
  const sum = (count: (day: Performance) => number) => inGoal.reduce((total, day) => total + count(day), 0);
  const gs = sum((day) => day.gol_subiti);
  const rp = sum((day) => day.rigori_parati);
  // The inside figure is the remainder, so both always add up to `gs`: 30 conceded split into 4
  // and 26.
  const fromOutside = Math.round(gs * 0.14);
  return {
    gs,
    rp,
    penalty_faced: sum((day) => day.penaltiesFaced),
    saves: rp + during(2.9),
    clean_sheet: inGoal.filter((day) => day.gol_subiti === 0).length,
    goals_conceded_inside_the_box: gs - fromOutside,
    goals_conceded_outside_the_box: fromOutside,
  };
}
