/*
 * Turns a played season into the records of a player file as it stands after a given match day. A
 * player's performances are cut off at that day, then feed the season totals, the prices and the
 * columns of figures by day, which `playerRecord` joins with his fixed data. Two numberings run
 * side by side: the match day itself, and the place of a day in the list of those he has an entry
 * for. Earlier seasons leave out some players, whom `missingPlayers` delivers separately.
 */
import type { PlayerFileRecord } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';
import { playersOf, worldPlayers } from '../players';
import { lastDay } from '../season';
import { minutesOf, type Performance, played } from './performance';
import { type PlayedSeason, playedSeason } from './playedSeason';
import { auctionFigures, pricesByDay } from './prices';
import { currentSeason, nextSeason } from './seasonCodes';
import { seasonStats } from './seasonStats';
import type { WorldPlayer } from './squad';

/** Every so many players of an earlier season are missing from its file. */
const betweenMissing = 97;

/**
 * Looked up by `playerRecord`, which files these players under the next season whatever season was
 * asked for.
 */
const staying = new Set(worldPlayers.filter(({ isLeaving }) => !isLeaving).map(({ player_id }) => player_id));

interface NumberedDay {
  day: number;
  performance: Performance;
}

/** His match days up to the one given, with the numbers that they have in the season. */
function daysOf({ player_id }: WorldPlayer, { performances }: PlayedSeason, untilDay: number): NumberedDay[] {
  const days = performances.get(player_id) ?? [];
  // The number is taken from the index before gaps are dropped, so a player who joined on day 20
  // starts with day 20 and not with 1.
  return days.flatMap((performance, day) => (performance && day <= untilDay ? { day, performance } : []));
}

/** One list per figure, in which a match day's number is the place; place 0 and days without him hold null. */
function gamestats(days: NumberedDay[], prices: ReturnType<typeof pricesByDay>) {
  function column<Figure>(read: (day: Performance, place: number) => Figure): (Figure | null)[] {
    // Long enough for the last day to be an index: entries for days 1, 2 and 4 give length 5, with
    // null at 0 and 3. Without any days the column is a single null.
    const figures: (Figure | null)[] = Array.from({ length: (days.at(-1)?.day ?? 0) + 1 }, () => null);
    days.forEach(({ day, performance }, place) => {
      // Writes at the match day but passes on the place in the list. In the example above day 4
      // has place 2, which is where `prices` holds the price before that day.
      figures[day] = read(performance, place);
    });
    return figures;
  }
  // Tells a player who took part without scoring, 0, from one who did not play, null.
  const ifPlayed = (read: (day: Performance) => number) => column((day) => (played(day) ? read(day) : null));
  // A mark is 1 or null, never 0.
  const mark = (read: (day: Performance) => boolean) => column((day) => (read(day) ? 1 : null));

  return {
    vote: column((day) => day.vote),
    no_vote: mark((day) => played(day) && day.vote === null),
    gol_fatti: ifPlayed((day) => day.gol_fatti),
    gol_subiti: ifPlayed((day) => day.gol_subiti),
    rigori_parati: ifPlayed((day) => day.rigori_parati),
    rigori_sbagliati: ifPlayed((day) => day.rigori_sbagliati),
    rigori_fatti: ifPlayed((day) => day.rigori_fatti),
    autogol: ifPlayed((day) => day.autogol),
    amm: ifPlayed((day) => day.amm),
    esp: ifPlayed((day) => day.esp),
    ass: ifPlayed((day) => day.ass),
    gol_vittoria: ifPlayed((day) => day.gol_vittoria),
    gol_pareggio: ifPlayed((day) => day.gol_pareggio),
    titolare: mark((day) => day.state === 'titolare'),
    missed: column((day) => day.missed),
    min_giocati: ifPlayed(minutesOf),
    state: column((day) => day.state),
    sub_in: column((day) => day.sub_in),
    sub_out: column((day) => day.sub_out),
    quotazione: column((_, place) => prices[place]?.quotazione ?? null),
    quotazione_mantra: column((_, place) => prices[place]?.quotazione_mantra ?? null),
    politico: mark((day) => day.state === 'rinviata'),
  };
}

/**
 * The same totals as in the player's record, without the cost of building prices and columns.
 */
export function statsOf(player: WorldPlayer, season: SeasonCode, untilDay: number) {
  const days = daysOf(player, playedSeason(season), untilDay).map(({ performance }) => performance);
  return seasonStats(player, days, season);
}

/** From 1 to 5. */
const index = (share: number) => 1 + Math.round(4 * Math.min(Math.max(share, 0), 1));

/**
 * `playedDays` can be passed in to build the record from other results than the stored ones; the
 * default is worked out only when it is left out.
 */
export function playerRecord(
  player: WorldPlayer,
  season: SeasonCode,
  untilDay: number,
  playedDays = playedSeason(season),
): PlayerFileRecord {
  const days = daysOf(player, playedDays, untilDay);
  const performances = days.map(({ performance }) => performance);
  const stats = seasonStats(player, performances, season);
  // Holds one entry more than `performances`: the price before each day, then the present one.
  // That is why the last entry gives the current price below, while the columns read by place.
  const prices = pricesByDay(player, performances);
  const { quotazione, quotazione_mantra } = prices.at(-1) ?? {};
  const { starts_eleven, injured, mv } = stats;

  // The three indices run from 1 to 5. Starting half of his days gives a share of 0.5 and so 3;
  // before his first day his quality stands in. An average vote of 6 also gives 3, and so do six
  // injured days, while none gives 5 and twelve or more give 1. `stats` is a list for the current
  // season and a plain object for earlier ones.
  return {
    player_id: player.player_id,
    name: player.name,
    role: player.role,
    mantra_roles: player.mantra_roles,
    team_name_short: player.team_name_short,
    season: staying.has(player.player_id) ? nextSeason : season,
    height: player.height,
    date_of_birth: player.date_of_birth,
    country: player.country,
    preferred_foot: player.preferred_foot,
    jersey_number: player.jersey_number,
    media: null,
    f_def: null,
    p_def: null,
    tit_index: index(days.length === 0 ? player.quality : (starts_eleven ?? 0) / days.length),
    aff_index: index((mv ?? 5.5) - 5.5),
    inf_index: index(1 - (injured ?? 0) / 12),
    quotazione,
    quotazione_mantra,
    quotazione_start: player.quotazione_start,
    quotazione_mantra_start: player.quotazione_mantra_start,
    el_quotazione: quotazione,
    el_quotazione_mantra: quotazione_mantra,
    fvm: player.fvm,
    fvm_mantra: player.fvm_mantra,
    revidazurid_id: player.revidazurid_id,
    stats: season === currentSeason ? [{ season, ...stats }] : stats,
    gamestats: gamestats(days, prices),
    medians: auctionFigures(player),
  };
}

/**
 * Hits places 96, 193 and so on in the order of `playersOf`. `playerFile` and `missingPlayers`
 * both rely on it, so together they cover each player exactly once.
 */
const isMissing = (season: SeasonCode, place: number) =>
  season !== currentSeason && place % betweenMissing === betweenMissing - 1;

/** What a season's player file holds once the given match day is over. */
export function playerFile(season: SeasonCode, untilDay: number): PlayerFileRecord[] {
  // The filter must come before the mapping, because the place refers to the full list.
  return playersOf(season)
    .filter((_, place) => !isMissing(season, place))
    .map((player) => playerRecord(player, season, untilDay));
}

/** The players whom an earlier season's file has left out. */
export function missingPlayers(season: SeasonCode): PlayerFileRecord[] {
  // Always covers the whole season, whereas `playerFile` stops at the day it is given.
  return playersOf(season)
    .filter((_, place) => isMissing(season, place))
    .map((player) => playerRecord(player, season, lastDay));
}
