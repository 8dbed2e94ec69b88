/*
 * Records the sales of a league's auction and turns them into a roster sheet. Saving and deleting
 * need the administrator, while the sheet is open to those whom joinedLeague lets in. Purchases
 * are kept in one list on the league, identified by `purchase_id`, and the sheet reads that list.
 */
import type { Purchase } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { type ChecksOf, givenFields, isNumber, isText, orNull, type Sent } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { Account } from '../../state/state';
import { worldPlayers } from '../../world/players';
import { administeredLeague, joinedLeague } from './access';

/**
 * Stands in for a team id in a sale without a buyer. No team has to match it, and the roster sheet
 * leaves such sales out because it goes by the league's teams.
 */
const unsold = 'no_one';

/** Stores a sale as the auction room has recorded it; sent again, it replaces the first one. */
export function savePurchase(call: Call, account: Account): Purchase {
  const league = administeredLeague(call, account);
  const purchase_id = call.requiredText('purchase_id');
  const { price, ...given } = givenFields(call, {
    price: isNumber,
    user_id: isText,
    fantateam_id: orNull(isText),
    season: isText,
    call_type: isText,
    price_percentage: isNumber,
    created_at: isNumber,
    updated_at: isNumber,
  } satisfies ChecksOf<Sent<'addPurchase'>, 'purchase_id' | 'player_id' | 'fantaleague_id' | 'my_user_id'>);
  // Zero is a valid price; only a missing or negative one is refused.
  if (price === undefined || price < 0) throw new Refusal(400, '"price" is no number of credits');
  const { fantateam_id } = given;
  const buyer = league.record.fantateams.find((team) => team.fantateam_id === fantateam_id);
  if (fantateam_id && fantateam_id !== unsold && !buyer) throw new Refusal(404, 'Questa squadra non esiste');

  // The given fields come first, so the ones set below win over them. The buyer's `user_id` falls
  // back to the caller, and the league's id comes from the record, not from the request.
  const purchase = {
    ...given,
    purchase_id,
    price,
    player_id: call.requiredText('player_id'),
    user_id: given.user_id ?? account.id,
    my_user_id: account.id,
    fantaleague_id: league.record.fantaleague_id,
  };
  // A sale sent again moves to the end of the list, since the old entry is filtered out before the
  // new one is added.
  league.purchases = [...league.purchases.filter((other) => other.purchase_id !== purchase_id), purchase];
  return purchase;
}

export function deletePurchase(call: Call, account: Account) {
  const league = administeredLeague(call, account);
  const deleted = call.requiredText('purchase_id');
  // An id that is not in the list changes nothing and raises no error, so a deletion can be
  // repeated.
  league.purchases = league.purchases.filter(({ purchase_id }) => purchase_id !== deleted);
}

/** One row per player sold, team by team, for a spreadsheet. */
export function rosterSheet(call: Call, account: Account) {
  const { record, purchases } = joinedLeague(call, account);
  const players = new Map(worldPlayers.map((player) => [player.player_id, player]));
  return record.fantateams.flatMap(({ fantateam_id, team_name }) =>
    purchases
      .filter((purchase) => purchase.fantateam_id === fantateam_id)
      .map(({ player_id, price }) => {
        // A player missing from `worldPlayers` still gets his row, with the id and the price but
        // without name, role and club.
        const { name, role, club } = players.get(player_id) ?? {};
        return { team_name, player_id, name, role, club, price };
      }),
  );
}
