import { mapTeams } from '@/store/records/teams';
import {
  updatePlayersNextMatches,
  updatePlayersPrices,
  updatePlayersRatings,
  updatePlayersUsed,
} from '@/store/slices/player';
import { store } from '@/store/store';
import { type MatchToCome, nextMatch } from '../record/nextMatch';

// What is known of the current season's players besides their file. It stays with them when a new file comes.

/** The rosters of the selected league, by `player_id`; an empty record when there is no league. */
export function updateUsedPlayers(used: Parameters<typeof updatePlayersUsed>[0]) {
  store.dispatch(updatePlayersUsed(used));
}

type RatingsAndPrices = Parameters<typeof updatePlayersRatings>[0];

export function updateRatingPlayers(
  ratings: RatingsAndPrices['ratings'],
  prices: RatingsAndPrices['prices'],
) {
  store.dispatch(updatePlayersRatings({ ratings, prices }));
}

export function updatePricesPlayers(prices: RatingsAndPrices['prices']) {
  store.dispatch(updatePlayersPrices(prices));
}

export function updateNextMatches(matches: readonly MatchToCome[]) {
  const byTeam = Object.keys(mapTeams).map((team) => [team, nextMatch(team, matches)]);
  store.dispatch(updatePlayersNextMatches(Object.fromEntries(byTeam)));
}
