import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import type { FindFantaLeague } from '@/store/records/auctions';
import { teamsOf } from '../list/boardLeague';

/** The chat of a league's auction room; an announcement without an auction has one of its own. */
export const chatOf = (league: FindFantaLeague) => ({
  fantaleague_id: league.fantaleague?.fantaleague_id || league.find_fanta_league_id,
  db: league.fantaleague?.db ?? null,
  fantateams: teamsOf(league),
});

/** The others' messages that the person has not seen. */
export const countUnseen = (messages: readonly ChatMessage[], uid: string): number =>
  messages.filter(({ user_id, seenBy }) => user_id !== uid && !(uid in seenBy)).length;
