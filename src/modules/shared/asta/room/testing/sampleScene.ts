import type { Auction } from '@/store/records/auctions';
import { readAuction } from '../../records/readAuction';
import { getTeamPurchasesInfo } from '../../rosters/getTeamPurchasesInfo';
import { sampleLeague, samplePlayers } from '../../testing/sampleLeague';
import type { Scene } from '../rules/Scene';

/** The time that the tests play at, in ms. */
export const now = 1_800_000_000_000;

/** A forward called by "lampare" at 1 and raised to 10 by "tortelli" two seconds ago. */
export const inPlay: Partial<Auction> = {
  player_id: 'vidulich',
  price: 10,
  user_id: 'nives',
  fantateam_id: 'tortelli',
  last_bid_time: now - 2000,
  next_turn: 'lampare',
  update_type: 'raise',
};

type Fields = Partial<Omit<Scene, 'auction'>> & { auction?: Partial<Auction> };

/** The sample league's room, seen by the member of "lampare", whose turn it is to call. */
export function sampleScene({ auction, ...fields }: Fields = {}): Scene {
  const league = fields.league ?? sampleLeague();
  const uid = fields.uid ?? 'duilio';
  const purchases = fields.purchases ?? [];
  return {
    league,
    auction: { ...readAuction(null), next_turn: 'lampare', ...auction },
    assignment: null,
    purchases,
    summaries: getTeamPurchasesInfo({ purchases, players: samplePlayers, league, otherPlayers: {} }),
    players: samplePlayers,
    uid,
    team: league.fantateams.find(({ user_id }) => user_id === uid),
    isAdministrator: league.admin_id === uid,
    isSpectator: false,
    isConnected: true,
    offset: 0,
    state: 'paused',
    activePlayerId: null,
    ...fields,
  };
}
