import { useEffect, useRef } from 'react';
import { markMessagesAsSeen } from '@/modules/shared/asta/voices/chat';
import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import { useAppSelector } from '@/store/hooks';
import type { ChatLeague } from './ChatComponent';

/** Tells the others what the person has seen: once for each message, because a refused receipt is a change too. */
export function useReceipts(league: ChatLeague, messages: ChatMessage[] | null, isVisible: boolean) {
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const { fantaleague_id, db } = league;
  const marked = useRef(new Set<string>());

  useEffect(() => {
    if (!uid || !messages || !isVisible) return;
    const unseen = messages
      .filter(({ id, user_id, seenBy }) => user_id !== uid && !(uid in seenBy) && !marked.current.has(id))
      .map(({ id }) => id);
    if (unseen.length === 0) return;
    for (const id of unseen) marked.current.add(id);
    markMessagesAsSeen({ fantaleague_id, db }, unseen, uid);
  }, [messages, isVisible, uid, fantaleague_id, db]);
}
