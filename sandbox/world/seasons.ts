/*
 * Fills the state with a followed league and with the creators' opinions on the next match day.
 * The league copies its teams and players from the finished auction, so the auctions must be in
 * the state first. Ratings and forecasts come from seeds of creator and day. The league is
 * overwritten on a second run, while the ratings are appended again.
 */
import type { DeployabilityEntry } from '@/store/records/seasons';
import type { Context } from '../context';
import { finishedLeagueId } from './auctions';
import { publishersOf } from './creators';
import { demoAccountId } from './leagues';
import { type WorldPlayer, worldPlayers } from './players';
import { playedSeason } from './players/playedSeason';
import { currentSeason } from './players/seasonCodes';
import { seededId, seededRandom } from './random';

const season_id = seededId('season/demo');

/** How far down its own list each creator goes. */
const ratedPlayers = 120;

/** The squads are those that the finished auction has left. */
function addFollowedLeague({ state, clock }: Context) {
  const auction = state.auctions.leagues[finishedLeagueId];
  // Without the finished auction no league is added, but the opinions still follow.
  if (!auction) return;
  const { fantaleague_name: name = '', fantateams } = auction.record;
  state.seasons.byId[season_id] = {
    record: { season_id, name, season_type: 'classic', updated_at: new Date(clock.now()).toISOString() },
    user_id: demoAccountId,
    lineups: [],
    teams: fantateams.map(({ fantateam_id, team_name, user_id }) => {
      const season_team_id = seededId(`season/${fantateam_id}`);
      return {
        season_team_id,
        season_id,
        name: team_name,
        user_id: user_id === demoAccountId ? user_id : null,
        season_team_players: auction.purchases
          .filter((purchase) => purchase.fantateam_id === fantateam_id)
          .map(({ player_id, price }) => ({ season_team_id, player_id, price })),
      };
    }),
  };
}

/**
 * The order of the checks matters: a value of 3.4 for a quality of 0.1 is 2.4 above par, yet it
 * gives 'down', not 'bet'. A 7 for a quality of 0.5 is 2 above par and gives 'bet'.
 */
function adviceFor(value: number, quality: number): DeployabilityEntry['advise'] {
  if (value > 8.5) return 'up';
  if (value < 3.5) return 'down';
  return value - 10 * quality > 1.5 ? 'bet' : null;
}

function rate(creator_id: string, day: number): DeployabilityEntry[] {
  const random = seededRandom(`deployability/${creator_id}/${day}`);
  // Up to 0.5 of chance on top of quality, so that the creators' lists differ. It is drawn once
  // per player before sorting, which keeps the comparisons consistent.
  const liking = ({ quality }: WorldPlayer) => quality + 0.5 * random();
  const { performances } = playedSeason(currentSeason);
  const canPlay = ({ player_id }: WorldPlayer) => {
    const state = performances.get(player_id)?.[day]?.state;
    return state !== 'infortunato' && state !== 'squalificato';
  };
  return worldPlayers
    .filter(canPlay)
    .map((player) => ({ player, liked: liking(player) }))
    .sort((one, other) => other.liked - one.liked)
    .slice(0, ratedPlayers)
    .map(({ player: { player_id, quality } }) => {
      // Ten times the quality, up to 3 either way, held between 0 and 10. The advice uses this
      // value before rounding, so 8.54 is shown as 8.5 and still gives 'up'.
      const value = Math.min(Math.max(10 * quality + 6 * (random() - 0.5), 0), 10);
      return {
        deployability_id: seededId(`deployability/${creator_id}/${day}/${player_id}`),
        player_id,
        creator_id,
        day,
        deployability_value: Math.round(10 * value) / 10,
        advise: adviceFor(value, quality),
      };
    });
}

/** What the creators think of the next match day. */
function addOpinions({ state, season }: Context) {
  const day = season.nextDay();
  for (const creator_id of publishersOf('index')) state.seasons.deployability.push(...rate(creator_id, day));
  for (const creator_id of publishersOf('forecasts')) {
    const random = seededRandom(`forecasts/${creator_id}/${day}`);
    for (const { calendar_match_id } of season.matches(day)) {
      // The creators share one record per match, so each adds to what is there rather than
      // replacing it.
      const forecasts = state.seasons.forecasts[calendar_match_id] ?? {};
      // Home goals run from 0 to 3, away goals from 0 to 2.
      forecasts[creator_id] = { home: Math.floor(4 * random()), away: Math.floor(3 * random()) };
      state.seasons.forecasts[calendar_match_id] = forecasts;
    }
  }
}

export function addSeasons(context: Context) {
  addFollowedLeague(context);
  addOpinions(context);
}
