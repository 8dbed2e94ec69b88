/*
 * Checks the built records of whole seasons against a second count that shares no arithmetic with
 * them. Each record of the file goes two ways: through `convertPlayer` and `createStatsPerPlayer`,
 * and through `countByHand`, which reads the raw columns. `differences` then compares the figures
 * the count returns and names those that disagree.
 */
import type { PlayerFileRecord } from '@/store/records/playerFile';
import type { PlayerWithStats } from '@/store/records/players';
import { playerFile } from '../../../sandbox/world/players/playerFile';
import { currentSeason, seasons } from '../../../sandbox/world/players/seasonCodes';
import { convertPlayer } from '../file/convertPlayer';
import { createStatsPerPlayer } from './createStatsPerPlayer';

const daysOfSeason = 38;

/** Adds a player's season up day by day, straight from the columns of the file. */
function countByHand({ role, gamestats }: PlayerFileRecord, lastDay: number) {
  // `points` gathers over every day with a state, `votes` and `scores` over rated days only.
  const season = { presenze: 0, votes: 0, scores: 0, points: 0, goals: 0, assists: 0, yellow: 0, red: 0 };
  const lastFive = { days: 0, presenze: 0, votes: 0, scores: 0, goals: 0, minutes: 0 };
  const rare = {
    days: 0,
    starts: 0,
    injured: 0,
    penalties: 0,
    missed: 0,
    over6: 0,
    withBonus: 0,
    available: 0,
  };

  // The day itself is the index into each column, so place 0 is never read.
  for (let day = 1; day <= lastDay; day += 1) {
    const state = gamestats?.state?.[day];
    // A day without a state counts nowhere, not even towards `rare.days`, which decides between
    // null or undefined and a number below.
    if (!state) continue;
    const of = (figure: keyof NonNullable<typeof gamestats>) => Number(gamestats?.[figure]?.[day] ?? 0);
    const goals = of('gol_fatti') + of('rigori_fatti');
    // A goal, an assist and one yellow card give 3 + 1 - 0.5 = 3.5.
    const points =
      3 * (goals + of('rigori_parati') - of('rigori_sbagliati')) +
      of('ass') -
      of('amm') / 2 -
      of('esp') -
      2 * of('autogol') -
      of('gol_subiti');

    season.points += points;
    season.goals += goals;
    season.assists += of('ass');
    season.yellow += of('amm');
    season.red += of('esp');
    rare.days += 1;
    rare.penalties += of('rigori_fatti');
    rare.missed += of('rigori_sbagliati');
    if (state === 'titolare') rare.starts += 1;
    if (state === 'infortunato') rare.injured += 1;
    if (state !== 'infortunato' && state !== 'squalificato') rare.available += 1;
    // With `lastDay` 38 these are days 34 to 38. Goals and minutes are added before the check of
    // the vote, so unrated days contribute them too.
    if (day > lastDay - 5) {
      lastFive.days += 1;
      lastFive.goals += goals;
      lastFive.minutes += of('min_giocati');
    }
    // A vote of 0 or none means unrated: the day's goals and cards are in by now, but it adds no
    // appearance and no score.
    if (of('vote') === 0) continue;

    season.presenze += 1;
    season.votes += of('vote');
    season.scores += of('vote') + points;
    if (of('vote') >= 6) rare.over6 += 1;
    if (goals + of('ass') + of('rigori_parati') > 0) rare.withBonus += 1;
    if (day > lastDay - 5) {
      lastFive.presenze += 1;
      lastFive.votes += of('vote');
      lastFive.scores += of('vote') + points;
    }
  }

  const played = season.presenze > 0;
  const outfield = role !== 'P';
  // Gives null for a whole of 0, unlike the record's own `share`, which counts it as 1. That is
  // why `perc_match_with_vote` passes `rare.available || 1`.
  const share = (part: number, whole: number) => (whole === 0 ? null : (100 * part) / whole);
  return {
    presenze: season.presenze,
    starts_eleven: rare.starts,
    injured: rare.injured,
    penalties: `${rare.penalties}/${rare.penalties + rare.missed}`,
    gol_fatti: played && (outfield || season.goals) ? season.goals : null,
    assist: played && (outfield || season.assists) ? season.assists : null,
    amm: played ? season.yellow : null,
    esp: played ? season.red : null,
    bonus_malus: played ? season.points : null,
    mv: played ? season.votes / season.presenze : null,
    fmv: played ? season.scores / season.presenze : null,
    presenze_5: rare.days ? lastFive.presenze : undefined,
    gol_fatti_5: rare.days ? lastFive.goals : undefined,
    min_playing_time_5: lastFive.days ? lastFive.minutes : undefined,
    mv_5: lastFive.presenze ? lastFive.votes / lastFive.presenze : undefined,
    fmv_5: lastFive.presenze ? lastFive.scores / lastFive.presenze : undefined,
    perc_match_with_vote: rare.days ? share(season.presenze, rare.available || 1) : null,
    perc_match_over_6: share(rare.over6, season.presenze),
    perc_match_with_bonus: share(rare.withBonus, season.presenze),
  };
}

type Counted = ReturnType<typeof countByHand>;
const averages: (keyof Counted)[] = ['mv', 'fmv', 'mv_5', 'fmv_5'];

/** Where the record and the count differ by more than the record's rounding. */
function differences(player: PlayerWithStats, counted?: Counted): string[] {
  if (!counted) return [`${player.name} is not counted`];
  return (Object.keys(counted) as (keyof Counted)[]).flatMap((figure) => {
    const built = player[figure];
    const expected = counted[figure];
    // Rounding to 2 decimals shifts an average by up to 0.005, and to 1 decimal a percentage by up
    // to 0.05; the little on top allows for floating-point error. Other figures must match
    // exactly.
    const rounding = averages.includes(figure) ? 0.0051 : figure.startsWith('perc_') ? 0.051 : 0;
    const areNumbers = typeof built === 'number' && typeof expected === 'number';
    // Anything but two numbers has to be identical, so null against undefined is reported as a
    // difference.
    const agree = areNumbers ? Math.abs(built - expected) <= rounding : built === expected;
    return agree ? [] : `${player.name}: ${figure} is ${built}, counted ${expected}`;
  });
}

/** Of the running season a player's own last match day counts as the latest. */
function latestDay({ gamestats }: PlayerFileRecord, season: string): number {
  // Place 0 is no match day, so a column of length 13 ends at day 12. Without a column the result
  // is 0 and nothing is counted.
  return season === currentSeason ? (gamestats?.state?.length ?? 1) - 1 : daysOfSeason;
}

test.each(seasons.slice(0, 2))('every record of %s agrees with a count over the match days', (season) => {
  const file = playerFile(season, daysOfSeason);
  const players = file.flatMap((record) => createStatsPerPlayer(convertPlayer(record, season), season) ?? []);
  expect(players.length).toBeGreaterThan(500);
  // Must hold before the next step: players and counts are paired by place, and one dropped record
  // would shift all those after it.
  expect(players.map(({ player_id }) => player_id)).toEqual(file.map(({ player_id }) => player_id));

  const counted = file.map((record) => countByHand(record, latestDay(record, season)));
  expect(players.flatMap((player, place) => differences(player, counted[place]))).toEqual([]);
});
