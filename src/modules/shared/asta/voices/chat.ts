import { onValue, push, serverTimestamp, update } from '@/api/realtime';
import type { AuctionLeague } from '@/store/records/auctions';
import { completed } from '../line/completed';
import { type ChatMessage, readMessages } from './readMessages';

type League = Pick<AuctionLeague, 'fantaleague_id' | 'db'>;

const pathOf = ({ fantaleague_id }: League) => `chat/${fantaleague_id}`;

/** Calls back with all messages, at once and after every change. The result ends it. */
export const listenChat = (league: League, callback: (messages: ChatMessage[]) => void): (() => void) =>
  onValue(pathOf(league), (snapshot) => callback(readMessages(snapshot.val())), league.db);

/** Settles when the server has answered, which it does once there is a connection. Rejects when it refuses. */
export async function sendMessage(
  league: League,
  sender: Pick<ChatMessage, 'user_id' | 'username'>,
  text: string,
) {
  await completed(push(pathOf(league), { ...sender, text, timestamp: serverTimestamp() }, league.db));
}

/** Writes all receipts at once. One that is refused is not worth a word. */
export function markMessagesAsSeen(league: League, ids: readonly string[], uid: string) {
  const receipts = ids.map((id) => [`${id}/seenBy/${uid}`, serverTimestamp()]);
  update(pathOf(league), Object.fromEntries(receipts), league.db)?.catch(() => {});
}
