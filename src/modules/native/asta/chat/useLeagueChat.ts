import { useEffect, useState } from 'react';
import { listenChat } from '@/modules/shared/asta/voices/chat';
import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import type { AuctionLeague } from '@/store/records/auctions';

/** The messages of a league's chat for as long as it is given; null until they have come. */
export function useLeagueChat(
  league: Pick<AuctionLeague, 'fantaleague_id' | 'db'> | null | undefined,
): ChatMessage[] | null {
  const { fantaleague_id, db = null } = league ?? {};
  const [heard, setHeard] = useState<{ of: string; messages: ChatMessage[] }>();

  useEffect(() => {
    if (!fantaleague_id) return;
    return listenChat({ fantaleague_id, db }, (messages) => setHeard({ of: fantaleague_id, messages }));
  }, [fantaleague_id, db]);

  return heard && heard.of === fantaleague_id ? heard.messages : null;
}
