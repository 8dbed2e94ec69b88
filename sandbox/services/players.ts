/*
 * Answers the requests about players: file versions, lists, ratings, season totals, games and heat
 * maps. Nearly all figures are worked out on request from the world modules, for one season and
 * the number of its match days that are over. The one thing stored here is what creators change in
 * the ratings, which is laid over the computed values when the ratings are read. Handlers wrapped
 * in `anyone` need no account, the others do. A season that is not named is the current one.
 */
import type { PastPlayer, PlayerFileVersions, PlayerRating, PlayersVersion } from '@/api/main/players';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import type { Call } from '../http/call';
import { type ChecksOf, givenFields, isNumber, type Sent } from '../http/givenFields';
import { Refusal } from '../http/replies';
import { anyone, type Routes } from '../http/routes';
import { type Account, lookUp } from '../state/state';
import { playersOf, type WorldPlayer, worldPlayers } from '../world/players';
import { europeanPlayers } from '../world/players/europeanLeagues';
import { heatmap } from '../world/players/heatmap';
import { matchDayRows } from '../world/players/matchDayRows';
import { missingPlayers, playerRecord, statsOf } from '../world/players/playerFile';
import { expectedScore } from '../world/players/prices';
import { currentSeason, endYearOf, seasons } from '../world/players/seasonCodes';
import { daysOver, newestVersion } from '../world/players/versions';

/** The app loads players before anybody signs in. */
export const playersRoutes: Routes = {
  '/players/version_new': anyone(newestFile),
  '/players/versions': anyone(fileVersions),
  '/missing-players': anyone(({ url }) => missingPlayers(url.searchParams.get('season') ?? currentSeason)),
  euroleghe_players: anyone(({ context }) => europeanPlayers(daysOver(currentSeason, context.season))),
  players: anyone(playersSince),
  'player/ratings': anyone(({ context: { state } }) =>
    worldPlayers.map((player) => ({ ...ratingOf(player), ...lookUp(state.playerRatings, player.player_id) })),
  ),
  'player/update-rating': updateRating,
  'players/stats': (call) => worldPlayers.map((player) => withStats(player, call)),
  '/player': ({ url, context }) => {
    // Without the parameter the id is null, which matches nobody, so the answer is a 404.
    const player = findPlayer(url.searchParams.get('player_id'), currentSeason);
    return playerRecord(player, currentSeason, daysOver(currentSeason, context.season));
  },
  'players/games': playerGames,
  '/player/heatmap': playerHeatmap,
  '/players/get-season-info-cached-24': (call) => {
    const season = askedSeason(call);
    return playersOf(season).map((player) => seasonInfo(player, season, call));
  },
  '/player/get-season-info': (call) => {
    const season = askedSeason(call);
    return seasonInfo(findPlayer(call.fields.player_id, season), season, call);
  },
};

/**
 * Only a season left out falls back to the current one; null or an unknown code is refused.
 * Searching the known codes also turns an unchecked value into a `SeasonCode`.
 */
function askedSeason({ fields: { season = currentSeason } }: Call): SeasonCode {
  const known = seasons.find((code) => code === season);
  if (!known) throw new Refusal(400, 'No such season');
  return known;
}

/**
 * Looks among the players of that season alone, so an id that is valid in one season can give a
 * 404 in another.
 */
function findPlayer(id: unknown, season: SeasonCode): WorldPlayer {
  const player = playersOf(season).find(({ player_id }) => player_id === id);
  if (!player) throw new Refusal(404, 'No such player in this season');
  return player;
}

/** Every build may run. */
function newestFile({ context }: Call): PlayersVersion {
  const players_version = newestVersion(currentSeason, context.season);
  return { players_version, min_ios_build: 0, min_android_build: 0 };
}

/**
 * The keys end in the last two digits of the season code: `s_23_24` becomes `serie_a_24`.
 */
function fileVersions({ context }: Call): PlayerFileVersions {
  return Object.fromEntries(
    seasons.map((season) => [`serie_a_${season.slice(-2)}`, newestVersion(season, context.season)]),
  );
}

/** Everybody who has played in a season that ended in the given year or later, as he was last seen. */
function playersSince({ fields }: Call): PastPlayer[] {
  const { last_active_year = endYearOf(currentSeason) } = fields;
  const latest = new Map<string, PastPlayer>();
  // A year that is not a number becomes NaN, which no season reaches, and the list comes out
  // empty.
  for (const season of seasons.filter((code) => endYearOf(code) >= Number(last_active_year))) {
    for (const player of playersOf(season)) {
      // The first season in which a player turns up wins. He is therefore shown as last seen only
      // as long as `seasons` runs from the newest to the oldest.
      if (latest.has(player.player_id)) continue;
      const { player_id, name, role, mantra_roles, team_name_short } = player;
      latest.set(player_id, {
        player_id,
        name,
        role,
        mantra_roles,
        team_name_short,
        team: team_name_short,
        season,
      });
    }
  }
  return [...latest.values()];
}

function ratingOf(player: WorldPlayer): PlayerRating {
  // Gives half stars up to 5: a worth of 0.83 becomes 8.3, rounds to 8 and makes 4. For mantra the
  // quality is first scaled by the ratio of the two prices, at most 1.1: quality 0.8 with prices
  // 120 and 100 gives 0.88, hence 4.5.
  const stars = (worth: number) => Math.min(Math.round(10 * worth) / 2, 5);
  return {
    player_id: player.player_id,
    rating_classic: stars(player.quality),
    rating_mantra: stars(player.quality * Math.min(player.fvm_mantra / player.fvm, 1.1)),
    xfmv: Math.round(100 * expectedScore(player)) / 100,
  };
}

/**
 * Builds a check for a number from 0 to `highest`, both included.
 */
const upTo =
  (highest: number) =>
  (value: unknown): value is number =>
    isNumber(value) && value >= 0 && value <= highest;

/**
 * `player_id` has no check here because `updateRating` looks the player up itself. A rating field
 * added to the request type needs its range in this table.
 */
const ratings = {
  rating_classic: upTo(5),
  rating_mantra: upTo(5),
  xfmv: upTo(20),
} satisfies ChecksOf<Sent<'updatePlayerRating'>, 'player_id'>;

/** Everybody sees the same ratings, so only creators set them. */
function updateRating(call: Call, { id }: Account): PlayerRating {
  const { state } = call.context;
  // The role is read from the stored user, and before anything else, so others learn nothing about
  // which players exist.
  if (lookUp(state.users, id)?.record.role !== 'creator')
    throw new Refusal(403, 'Only creators rate players');
  const { player_id } = findPlayer(call.fields.player_id, currentSeason);
  // Later spreads win: fields sent now replace those stored earlier, and fields not sent stay. The
  // record holds just what creators have set; `player/ratings` fills in the rest from `ratingOf`.
  const rating = { ...lookUp(state.playerRatings, player_id), ...givenFields(call, ratings), player_id };
  state.playerRatings[player_id] = rating;
  return rating;
}

function seasonInfo(player: WorldPlayer, season: SeasonCode, { context }: Call) {
  return {
    player_id: player.player_id,
    season,
    ...statsOf(player, season, daysOver(season, context.season)),
  };
}

/**
 * The app wants one figure for goals, so ordinary goals and penalties are added, each counting 0
 * when absent.
 */
function withStats(player: WorldPlayer, { context }: Call): PlayerWithStats {
  const giornate = daysOver(currentSeason, context.season);
  const { gf, r_plus, presenze, starts_eleven, mv, fmv, assist, amm, esp, injured, min_playing_time } =
    statsOf(player, currentSeason, giornate);
  const { player_id, name, role, mantra_roles, team_name_short } = player;
  return {
    player_id,
    name,
    role,
    mantra_roles,
    team_name_short,
    season: currentSeason,
    giornate,
    gol_fatti: (gf ?? 0) + (r_plus ?? 0),
    presenze,
    starts_eleven,
    mv,
    fmv,
    assist,
    amm,
    esp,
    injured,
    min_playing_time,
  };
}

function playerGames(call: Call) {
  const season = askedSeason(call);
  const player = findPlayer(call.fields.player_id, season);
  // Starts from the same record that `/player` returns and turns it into rows, so both show the
  // same days.
  return matchDayRows(playerRecord(player, season, daysOver(season, call.context.season)), season);
}

/** Nothing of a season that he spent elsewhere. */
function playerHeatmap(call: Call) {
  const id = call.requiredText('player_id');
  const season = askedSeason(call);
  const player = playersOf(season).find(({ player_id }) => player_id === id);
  // Answers with an empty object where `findPlayer` would refuse, which is why the search is done
  // here.
  if (!player) return {};
  const { min_playing_time } = statsOf(player, season, daysOver(season, call.context.season));
  return heatmap(player, season, min_playing_time ?? 0);
}
