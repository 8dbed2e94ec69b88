import type { Assignment, Auction, RaiseEntry } from '@/store/records/auctions';
import { update_types } from './constants';
import { fieldsOf, listOf, numberOf, oneOf, textOf } from './fields';

function readRaiseEntry(value: unknown): RaiseEntry[] {
  const { fantateam_id, state } = fieldsOf(value);
  const id = textOf(fantateam_id);
  const known = oneOf(['raised', 'folded'], state);
  return id ? [{ fantateam_id: id, ...(known && { state: known }) }] : [];
}

/** The shared record as the rules read it, from whatever the database holds; nothing there gives an auction at rest. */
export function readAuction(value: unknown): Auction {
  const record = fieldsOf(value);
  const update_type = oneOf(Object.values(update_types), record.update_type);
  // Older versions of the app end a call without a word of its sale.
  const hasEnded = update_type === 'confirm' || update_type === 'reset';
  return {
    player_id: textOf(record.player_id),
    price: numberOf(record.price) ?? 0,
    user_id: textOf(record.user_id),
    fantateam_id: textOf(record.fantateam_id),
    is_first: record.is_first === true,
    last_bid_time: numberOf(record.last_bid_time),
    asta_state: record.asta_state === 'closed' ? 'closed' : null,
    sale_time: numberOf(record.sale_time),
    sale_id: hasEnded ? null : textOf(record.sale_id),
    next_turn: textOf(record.next_turn),
    raise_state: listOf(record.raise_state).flatMap(readRaiseEntry),
    teamsToSkip: listOf(record.teamsToSkip).flatMap((id) => textOf(id) ?? []),
    update_type,
    last_update_asta: numberOf(record.last_update_asta),
    call_type: textOf(record.call_type),
  };
}

/** Null while nobody is being assigned. */
export function readAssignment(value: unknown): Assignment | null {
  const record = fieldsOf(value);
  const player_id = textOf(record.player_id);
  if (!player_id) return null;
  return {
    player_id,
    price: numberOf(record.price) ?? 0,
    fantateam_id: textOf(record.fantateam_id),
    last_bid_time: numberOf(record.last_bid_time),
  };
}
