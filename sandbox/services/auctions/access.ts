import type { Fantaleague } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { StoredLeague } from '../../state/auctions';
import { type Account, lookUp } from '../../state/state';

/** Nobody tells when an auction is over, but none lasts longer. */
const longestAuctionMs = 6 * 3_600_000;

export const teamOf = ({ record }: StoredLeague, user_id: string) =>
  record.fantateams.find((team) => team.user_id === user_id);

export const isOneOf = (league: StoredLeague, { id }: Account) =>
  league.record.admin_id === id || teamOf(league, id) !== undefined;

export function isLive({ record }: StoredLeague, now: number): boolean {
  const { is_live = false, live_started_at = '' } = record;
  return is_live && now - Date.parse(live_started_at) < longestAuctionMs;
}

export const isWatchable = (league: StoredLeague, now: number) =>
  isLive(league, now) && !league.record.is_private;

function leagueOf(call: Call): StoredLeague {
  const league = lookUp(call.context.state.auctions.leagues, call.requiredText('fantaleague_id'));
  if (!league) throw new Refusal(404, 'Questa lega non esiste');
  return league;
}

/** The league whose settings and teams the call wants to change. */
export function administeredLeague(call: Call, { id }: Account): StoredLeague {
  const league = leagueOf(call);
  if (league.record.admin_id !== id) throw new Refusal(403, 'Solo l’amministratore può farlo');
  return league;
}

/** The league that the call's sender takes part in. */
export function joinedLeague(call: Call, account: Account): StoredLeague {
  const league = leagueOf(call);
  if (!isOneOf(league, account)) throw new Refusal(403, 'Non fai parte di questa lega');
  return league;
}

/** Anybody may watch an auction that is live and not private. */
export function readableLeague(call: Call, account: Account): StoredLeague {
  const league = leagueOf(call);
  return isWatchable(league, call.context.clock.now()) ? league : joinedLeague(call, account);
}

/** The record as this person may see it: who has the invitation id can join. */
export function shownLeague(league: StoredLeague, account: Account, now: number): Fantaleague {
  const { invitation_id, ...record } = league.record;
  return {
    ...record,
    ...(isOneOf(league, account) && { invitation_id }),
    is_live: isLive(league, now),
  };
}

export function touch({ record }: StoredLeague, now: number) {
  record.updated_at = new Date(now).toISOString();
}
