import type { AuctionLeague, Fantaleague, Fantateam, Purchase } from '@/store/records/auctions';
import type { ClassicRole, MantraRole, PlayerWithStats } from '@/store/records/players';
import { startingRosters } from '../league/defaultRosterSettings';
import { readLeague } from '../records/readLeague';
import type { PlayersById } from '../selectors';

const teams: Fantateam[] = [
  { fantateam_id: 'gabbiani', team_name: 'Gabbiani Storti', max_credits: 500, position: 1, user_id: 'irma' },
  { fantateam_id: 'lampare', team_name: 'Lampare FC', max_credits: 500, position: 2, user_id: 'duilio' },
  {
    fantateam_id: 'tortelli',
    team_name: 'Atletico Tortelli',
    max_credits: 500,
    position: 3,
    user_id: 'nives',
  },
  { fantateam_id: 'scirocco', team_name: 'Scirocco 1987', max_credits: 500, position: 4, user_id: null },
];

/** A classic league of four teams with 500 credits each, run by "irma"; the last team has no member. */
export const sampleLeague = (fields: Partial<Fantaleague> = {}): AuctionLeague =>
  readLeague({
    fantaleague_id: 'league',
    fantaleague_name: 'Lega del Molo',
    admin_id: 'irma',
    num_credits: 500,
    num_teams: 4,
    asta_type: 'classic',
    fantateams: teams,
    ...startingRosters.static,
    ...fields,
  });

export const samplePlayer = (
  player_id: string,
  role: ClassicRole,
  mantra_roles: MantraRole[],
  fields: Partial<PlayerWithStats> = {},
) => ({ player_id, name: player_id.toUpperCase(), role, mantra_roles, ...fields }) as PlayerWithStats;

export const samplePlayers: PlayersById = Object.fromEntries(
  [
    samplePlayer('bordin', 'P', ['Por'], { quotazione: 14 }),
    samplePlayer('zanotto', 'P', ['Por'], { quotazione: 1 }),
    samplePlayer('accardi', 'D', ['Dc'], { quotazione: 9 }),
    samplePlayer('melis', 'D', ['Dd', 'E'], { quotazione: 12 }),
    samplePlayer('okpara', 'C', ['M', 'C'], { quotazione: 17 }),
    samplePlayer('tessari', 'C', ['W', 'T'], { quotazione: 24 }),
    samplePlayer('vidulich', 'A', ['A'], { quotazione: 21 }),
    samplePlayer('rostagno', 'A', ['Pc'], { quotazione: 40 }),
  ].map((player) => [player.player_id, player]),
);

/** Purchases without `created_at` stand on a roster in the order of the list. */
export const samplePurchase = (
  player_id: string,
  fantateam_id: string | null,
  price: number,
  fields: Partial<Purchase> = {},
): Purchase => ({
  purchase_id: `${player_id}-${fantateam_id}`,
  player_id,
  user_id: 'irma',
  fantaleague_id: 'league',
  fantateam_id,
  price,
  ...fields,
});
