import { uuid } from '@/platform/uuid';
import type { AuctionLeague } from '@/store/records/auctions';
import type { RosterEdits } from './RosterEdits';
import { canHave, type RosterRow, type Rosters, type TeamRoster } from './rostersOf';

// What a person types is read as far as it is a whole number; anything else changes nothing.

export function typePrice(edits: RosterEdits, { purchase_id }: RosterRow, text: string): RosterEdits {
  const price = Number.parseInt(text, 10);
  return price >= 1 ? { ...edits, prices: { ...edits.prices, [purchase_id]: price } } : edits;
}

/** Moves the team's budget so that it has so many credits left; they may be less than none. */
export function typeCreditsLeft(edits: RosterEdits, team: TeamRoster, text: string): RosterEdits {
  const left = Number.parseInt(text, 10);
  if (Number.isNaN(left)) return edits;
  const { fantateam_id, max_credits, spent } = team;
  const before = edits.credits[fantateam_id] ?? 0;
  return {
    ...edits,
    credits: { ...edits.credits, [fantateam_id]: before + left - (max_credits - spent) },
  };
}

export function addPlayer(
  edits: RosterEdits,
  { purchases }: Rosters,
  fantateam_id: string,
  player_id: string,
): RosterEdits {
  const earlier = purchases
    .filter((purchase) => purchase.player_id === player_id)
    .map(({ purchase_id }) => purchase_id);
  return { ...edits, added: [...edits.added, { purchase_id: uuid(), player_id, fantateam_id, earlier }] };
}

/** The refund is a whole number from 0. */
export const releasePlayer = (
  edits: RosterEdits,
  { purchase_id }: RosterRow,
  refund: number,
): RosterEdits => ({ ...edits, refunds: { ...edits.refunds, [purchase_id]: refund } });

export function takeBack(edits: RosterEdits, { purchase_id }: RosterRow): RosterEdits {
  const { [purchase_id]: _, ...refunds } = edits.refunds;
  return { ...edits, refunds };
}

/**
 * Not while another roster has the player whom the team has released. What is merely as it was before is no obstacle:
 * imported rosters may share a player.
 */
export function canTakeBack({ teams, purchases }: Rosters, row: RosterRow, league: AuctionLeague): boolean {
  const { player_id } = row.player;
  const kept = teams
    .flatMap(({ positions }) => Object.values(positions).flat())
    .filter(({ player, refund }) => player.player_id === player_id && refund === null);
  const stored = new Set(purchases.map(({ purchase_id }) => purchase_id));
  return (
    [row, ...kept].every(({ purchase_id }) => stored.has(purchase_id)) ||
    canHave(kept, { player_id, fantateam_id: row.fantateam_id }, league)
  );
}
