/*
 * Turns each player's records into the flat input that calculateDeployability scores. The next
 * opponent is found first, since its tier decides which past days count for the averages against
 * that tier. Rows and totals of the current season then feed separate helpers for the chance to
 * start, the averages, the counts of rated matches and the traits, and their results are spread
 * into one object. Scaled averages run from 0.33 to 1 and can hide missing data behind that floor,
 * so the raw ones travel along in `original`.
 */
import appConfig from '@/config';
import { normalize, roundTo } from '@/plain/numbers';
import { isAway, verdictsOf } from '@/players/list/probableStatus';
import { totalsOf } from '@/players/record/PlayerSeasonData';
import { getAvgGamePerProp } from '@/players/score/getAvgGamePerProp';
import {
  checkIfWasInjured,
  getCleanSheets,
  getMatchOverVote,
  getMatchWithBonus,
  getNumberOfVoteInLastN,
  isRated,
} from '@/players/score/matchDayCounts';
import type { GamestatsRow, PlayerSeasonStats } from '@/store/records/playerFile';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import type {
  DeployabilityInput,
  ProbableLineup,
  ProbableLineupEntry,
  ProbableLineups,
  TeamValues,
} from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import { calculateBalancedValue } from './balance';
import { getLayerForTeam, getValueForLayer } from './clubTiers';
import { penaltyTakers } from './seasonPlayers';
import { getDaysForLayer, getOpponent, type NextClubs, type PlayedMatch } from './teamValues';

type Rows = readonly GamestatsRow[];

/** Between a poor average and an excellent one. */
const averageBounds: Readonly<
  Record<ClassicRole, Record<'mv' | 'fmv', readonly [min: number, max: number]>>
> = {
  P: { mv: [5.9, 6.4], fmv: [4.5, 5.5] },
  D: { mv: [5.4, 6.3], fmv: [5.5, 7] },
  C: { mv: [5.3, 6.5], fmv: [5.3, 7.5] },
  A: { mv: [5.5, 6.75], fmv: [5.5, 8.3] },
};

/**
 * Counted in match days with the last one included: for a last day of 10 they are days 6 to 10.
 */
const recentDays = 5;
/** Fewer ratings than these on the recent days make no form. */
const ratingsForForm = 3;

/**
 * What the score of each player is computed from, in the order of the players. The recent days end with a player's
 * own last one, which may lie before the league's.
 */
export function getDeployableValues(
  players: Readonly<Record<string, PlayerWithStats>>,
  lineups: ProbableLineups,
  playedMatches: readonly PlayedMatch[],
  nextMatches: readonly NextClubs[],
  teamValues: TeamValues,
): DeployabilityInput[] {
  return Object.values(players).map((player) => {
    const { player_id, name, role, team_name_short } = player;
    const club = mapTeams[team_name_short] ?? '';
    const opponent = getOpponent(club, nextMatches);
    const opponentTeamLevel = getLayerForTeam(opponent);
    const layerDays = getDaysForLayer(playedMatches, club, opponentTeamLevel);
    // The season is filtered here once, so the helpers below can take the highest day they see as
    // the player's last.
    const rows = (player.gamestats ?? []).filter(({ season }) => season === appConfig.currentSeason);
    const totals = totalsOf(player, appConfig.currentSeason);
    // A club without a tier gets NaN as team_level_static but counts 0 in levelsComparisonStatic,
    // where two such clubs come out as equals at 0.67. Without a next opponent myTeam is undefined
    // too.
    return {
      player_id,
      name,
      role,
      ...chancesToStart(player_id, lineups[club]),
      ...averages(role, totals, rows, layerDays),
      ...ratedMatches(role, rows),
      ...traits(player, totals),
      team_level_static: normalize(getValueForLayer(club) ?? Number.NaN, 0, 1, 2, 0.3, 0.9),
      levelsComparisonStatic: calculateBalancedValue(
        getValueForLayer(club),
        getValueForLayer(opponent),
        0.33,
        1,
      ),
      opponentTeamLevel,
      myTeam: opponent && club,
      opponentTeam: opponent,
      teamValues: teamValues[club],
      opponentValues: teamValues[opponent ?? ''],
    };
  });
}

/**
 * A null entry never matches an id; the fallback merely narrows the type to an entry or undefined.
 */
const entryOf = (player_id: string, entries: readonly (ProbableLineupEntry | null)[] = []) =>
  entries.find((entry) => entry?.player_id === player_id) ?? undefined;

function chancesToStart(player_id: string, lineup: ProbableLineup | undefined) {
  const starter = entryOf(player_id, lineup?.starters);
  const absent = entryOf(player_id, lineup?.injured) ?? entryOf(player_id, lineup?.suspended);
  // The order decides whose verdicts count: an injured starter keeps those of the starting list,
  // an injured substitute gets those of the injured list.
  const entry = starter ?? absent ?? entryOf(player_id, lineup?.substitutes);
  // Blank verdicts must not lower the share: one "titolare" among four verdicts and a blank is
  // 0.25, not 0.2.
  const verdicts = verdictsOf(entry).filter(Boolean);
  const starts = verdicts.filter((verdict) => verdict === 'titolare').length;
  // Without a lineup nobody is ruled out, whatever isAway says. probabiliAvailable tells the
  // titolarita of 0 that follows from one that a lineup has given.
  return {
    isAvailable: !lineup || !(absent || isAway(player_id, entry?.revidazurid_state)),
    probabiliAvailable: Boolean(lineup),
    isTitolare: Boolean(starter),
    titolarita: normalize(starts, 0, verdicts.length, 2),
  };
}

function averages(
  role: ClassicRole,
  totals: PlayerSeasonStats | undefined,
  rows: Rows,
  layerDays: readonly number[],
) {
  // A forward's fmv of 7 lies 1.5 / 2.8 = 0.536 of the way from 5.5 to 8.3 and gives 0.33 + 0.536
  // * 0.67 = 0.69. NaN stays NaN.
  function scaled(figure: 'mv' | 'fmv', average: number) {
    const [min, max] = averageBounds[role][figure];
    return normalize(average, min, max, 2, 0.33, 1);
  }
  const lastDay = lastDayOf(rows);
  // With a minimum, too few ratings give undefined, which is then scaled as 0 and ends at 0.33.
  // Without one the plain average goes into `original`.
  const recent = (figure: 'vote' | 'fmv', minimum?: number) =>
    getAvgGamePerProp(rows, figure, lastDay, recentDays, minimum);
  // Unrated rows are dropped first, so numberOfGamesPerLayer counts the games the two averages are
  // made of.
  const layerRows = rows.filter((row) => isRated(row) && layerDays.includes(row.day));
  const mv_layer = getAvgGamePerProp(layerRows, 'vote');
  const fmv_layer = getAvgGamePerProp(layerRows, 'fmv');
  return {
    // Totals without an average are no poor average: that term is left out, while the others count as poor.
    mv: totals && scaled('mv', totals.mv ?? Number.NaN),
    fmv: totals && scaled('fmv', totals.fmv ?? Number.NaN),
    mv_5: scaled('mv', recent('vote', ratingsForForm) ?? 0),
    fmv_5: scaled('fmv', recent('fmv', ratingsForForm) ?? 0),
    mv_layer: scaled('mv', mv_layer ?? 0),
    fmv_layer: scaled('fmv', fmv_layer ?? 0),
    numberOfGamesPerLayer: layerRows.length,
    original: {
      mv: totals?.mv,
      fmv: totals?.fmv,
      mv_5: recent('vote'),
      fmv_5: recent('fmv'),
      mv_layer,
      fmv_layer,
    },
  };
}

/**
 * Math.max of nothing is -Infinity, which would pass for a day, so no rows give undefined.
 */
const lastDayOf = (rows: Rows) => (rows.length > 0 ? Math.max(...rows.map(({ day }) => day)) : undefined);

function ratedMatches(role: ClassicRole, rows: Rows) {
  const lastDay = lastDayOf(rows);
  const recent = getNumberOfVoteInLastN(rows, lastDay, recentDays);
  const season = getNumberOfVoteInLastN(rows);
  // Without rows both counts are undefined; the default then makes it 0 of 0, which gives a share
  // of 0.
  const shareOf = ({ numberOfVotes, available } = { numberOfVotes: 0, available: 0 }) =>
    normalize(numberOfVotes, 0, available, 2);
  const votes = season?.numberOfVotes ?? 0;
  // A share of the rated matches, not of the available ones: one in three is 33.3. Without ratings
  // it is undefined, which also avoids a division by 0.
  const percentage = (matches: number) => (votes > 0 ? roundTo((matches / votes) * 100, 1) : undefined);
  // limitMedie marks ratings in under 0.3 of the available matches, as with 2 of 7, and stays
  // false when none was available. The injury check ends the day before the last, so the last day
  // itself does not count.
  return {
    numberOfVotes: recent?.numberOfVotes,
    availableInLast5: recent?.available,
    availableInAllMatches: season?.available,
    votesInLast5: shareOf(recent),
    votesInAllMatches: shareOf(season),
    limitMedie: season !== undefined && season.available > 0 && votes / season.available < 0.3,
    perc_match_over_6: percentage(getMatchOverVote(rows, 6, lastDay)),
    perc_match_with_bonus: percentage(getMatchWithBonus(rows, lastDay)),
    cleanSheets: role === 'P' ? cleanSheetShare(rows, votes) : undefined,
    wasInjured: lastDay !== undefined && checkIfWasInjured(rows, lastDay - 1),
  };
}

/** One in every other match is as good as it gets. */
function cleanSheetShare(rows: Rows, votes: number): number {
  // No ratings give 0, below the 0.33 of a goalkeeper with ratings and no clean sheet. Three clean
  // sheets in eight are 3 / 4 of the best and give 0.33 + 0.75 * 0.67 = 0.83.
  return votes > 0 ? normalize(getCleanSheets(rows), 0, votes / 2, 2, 0.33, 1) : 0;
}

function traits({ name, role, mantra_roles }: PlayerWithStats, totals: PlayerSeasonStats = {}) {
  const cards = (totals.amm ?? 0) + (totals.esp ?? 0);
  // The three places count for midfielders alone, and an "E" among the roles rules them all out.
  // Otherwise several can hold at once.
  const isForward = role === 'C' && !mantra_roles.includes('E');
  // The rate of cards is rounded before it is compared: 5 in 15 matches is 0.3 and passes, 5 in 14
  // is 0.4 and does not. A missing or zero number of appearances counts as 1.
  return {
    isTantiCartellini: roundTo(cards / (totals.presenze || 1), 1) > 0.3,
    isAttaccante: isForward && mantra_roles.includes('A'),
    isAla: isForward && mantra_roles.includes('W'),
    isTrequartista: isForward && mantra_roles.includes('T'),
    isRigorista: penaltyTakers.includes(name),
  };
}
