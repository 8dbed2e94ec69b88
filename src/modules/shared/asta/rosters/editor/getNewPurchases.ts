import appConfig from '@/config';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import type { TeamChanges } from '../../league/saveTeams';
import type { RosterRow, Rosters, TeamRoster } from './rostersOf';

/** By `purchase_id`: the record that takes the purchase's place, or null where the player is released. */
export type PurchaseChanges = Readonly<Record<string, Purchase | null>>;

const shareOf = (price: number, { max_credits }: TeamRoster) =>
  max_credits > 0 ? Math.round((price / max_credits) * 1000) / 1000 : 0;

/**
 * What the edited rosters change about the league's purchases. Purchases that stand in no roster stay as they are:
 * unsold players, and those whom no list knows.
 */
export function getNewPurchases(
  { teams, purchases }: Rosters,
  { fantaleague_id, admin_id = '' }: Pick<AuctionLeague, 'fantaleague_id' | 'admin_id'>,
): PurchaseChanges {
  const stored = new Map(purchases.map((purchase) => [purchase.purchase_id, purchase]));
  const now = Date.now();

  function changeOf(row: RosterRow, team: TeamRoster): [string, Purchase | null][] {
    const { purchase_id, player, price, refund } = row;
    const purchase = stored.get(purchase_id);
    if (refund !== null) return purchase ? [[purchase_id, null]] : [];
    const record: Purchase = {
      purchase_id,
      player_id: player.player_id,
      fantateam_id: team.fantateam_id,
      fantaleague_id: purchase?.fantaleague_id || fantaleague_id,
      user_id: purchase?.user_id || admin_id,
      my_user_id: purchase?.my_user_id || admin_id,
      season: appConfig.season,
      price,
      price_percentage: shareOf(price, team),
      created_at: purchase ? purchase.created_at : now,
      updated_at: now,
    };
    return [[purchase_id, record]];
  }

  return Object.fromEntries(
    teams.flatMap((team) =>
      Object.values(team.positions)
        .flat()
        .flatMap((row) => changeOf(row, team)),
    ),
  );
}

/** The budgets that the edited rosters give to teams of this league. */
export const getNewBudgets = ({ teams }: Rosters, { fantateams }: AuctionLeague): TeamChanges =>
  Object.fromEntries(
    teams
      .filter(({ fantateam_id, max_credits }) =>
        fantateams.some((team) => team.fantateam_id === fantateam_id && team.max_credits !== max_credits),
      )
      .map(({ fantateam_id, max_credits }) => [fantateam_id, { max_credits }]),
  );
