import type { BRVInfo, BRVLineup, BRVRosterEntry } from '@/store/records/game';
import { rowsTagged } from '../endpoint';
import { list, orElse, orEmpty, orNull, places, present, record } from '../replies';
import type { GameTag } from '../tags';
import { unlessRefused } from './refusal';

export const teamNames = {
  GET_BRV_TEAM: 'getBrvTeam',
  SAVE_BRV_TEAM: 'saveBrvTeam',
  SAVE_BRV_LINEUP: 'saveBrvLineup',
  GET_LAST_LINEUP: 'getLastLineup',
  GET_CURRENT_TRANSFERS: 'getCurrentTransfers',
  SAVE_TRANSFERS: 'saveTransfers',
  GET_USED_PLAYERS: 'getUsedPlayers',
  GET_BRV_CREDITS: 'getBrvCredits',
  GET_MAX_CREDITS: 'getMaxCredits',
  GET_PLAYERS_PRICES: 'getPlayersPrices',
  CHECK_USERNAME: 'checkUsername',
  GET_BRV_INFO: 'getBrvInfo',
  UPDATE_BRV_INFO: 'updateBrvInfo',
} as const;

interface PlacedPlayers {
  /** Such as "4-3-3". */
  formation: string;
  /** Player ids: 11 starters in formation order, then the bench; null for an empty place. */
  selectedPlayers: (string | null)[];
}

/** The exchanges of the open market: each new player takes the place of the old one at the same index. */
export interface BRVTransfers {
  old_players: (string | null)[];
  new_players: (string | null)[];
}

export interface BRVCredits {
  used_credits: number;
}

/** In game credits. */
export interface PlayerPrice {
  player_id: string;
  price: number;
  /** On the match day before; 0 or absent when there was none. */
  prev?: number;
}

const { query, mutation } = rowsTagged<GameTag>();

export const teamEndpoints = {
  [teamNames.GET_BRV_TEAM]: query<void, BRVRosterEntry[]>({
    url: '/get-brv-team',
    reply: orEmpty(list),
    tags: ['Team'],
  }),
  [teamNames.SAVE_BRV_TEAM]: mutation<PlacedPlayers>({
    url: '/save-brv-team',
    invalidatesTags: unlessRefused(
      'BRVInfo',
      'Team',
      'UsedPlayers',
      'Credits',
      'Lineup',
      'BRVMatches',
      'History',
      'Badges',
    ),
  }),
  [teamNames.SAVE_BRV_LINEUP]: mutation<PlacedPlayers>({
    url: '/save-brv-lineup',
    invalidatesTags: unlessRefused('Lineup', 'BRVMatches'),
  }),
  [teamNames.GET_LAST_LINEUP]: query<void, BRVLineup | null>({
    url: '/get-last-lineup',
    reply: orNull(record({ players: orEmpty(list) }, 'day', 'formation', 'players')),
    tags: ['Lineup'],
  }),
  [teamNames.GET_CURRENT_TRANSFERS]: query<void, BRVTransfers>({
    url: '/get-current-transfer',
    reply: orElse<BRVTransfers>(
      { old_players: [], new_players: [] },
      record({ old_players: orEmpty(places), new_players: orEmpty(places) }, 'old_players', 'new_players'),
    ),
    tags: ['Transfers'],
  }),
  /** Takes the whole record of the open market, with whatever else the server put into it. */
  [teamNames.SAVE_TRANSFERS]: mutation<BRVTransfers>({
    url: '/save-transfers',
    invalidatesTags: [
      'Transfers',
      'UsedPlayers',
      'Team',
      'Credits',
      'Lineup',
      'BRVInfo',
      'BRVConfirmations',
      // The day's matches carry the lineup, where the new players have taken their places.
      'BRVMatches',
    ],
  }),
  /** Ids of the players released in this half of the season, who may not come back before the next. */
  [teamNames.GET_USED_PLAYERS]: query<void, string[]>({
    url: '/get-used-players',
    reply: orEmpty(list),
    tags: ['UsedPlayers'],
  }),
  [teamNames.GET_BRV_CREDITS]: query<void, BRVCredits>({
    url: '/get-brv-credits',
    reply: record({ used_credits: (spent) => Number(spent ?? 0) }, 'used_credits'),
    tags: ['Credits'],
  }),
  [teamNames.GET_MAX_CREDITS]: query<void, { max_credits: number }>({
    url: '/get-max-credits',
    reply: record({ max_credits: present }),
  }),
  [teamNames.GET_PLAYERS_PRICES]: query<void, PlayerPrice[]>({
    url: '/get-new-prices',
    reply: list,
    tags: ['Price'],
  }),
  /** `found`: the name is taken. */
  [teamNames.CHECK_USERNAME]: mutation<{ username: string }, { found: boolean }>({ url: '/check-username' }),
  [teamNames.GET_BRV_INFO]: query<void, BRVInfo | null>({
    url: '/get-brv-info',
    reply: orNull(record({ items: orEmpty(list) }, 'created_at', 'username', 'items')),
    tags: ['BRVInfo'],
  }),
  [teamNames.UPDATE_BRV_INFO]: mutation<{ username: string } | { badge_id: string }>({
    url: '/update_brv_info',
    invalidatesTags: ['BRVInfo', 'Badges'],
  }),
};
