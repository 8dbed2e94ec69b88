import { useState } from 'react';
import { assets } from '@/assets';
import { View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import type { AuctionLeague } from '@/store/records/auctions';
import { MessageField } from './MessageField';
import { MessageList } from './MessageList';
import { ReadDetail } from './ReadDetail';
import { useReceipts } from './useReceipts';

export type ChatLeague = Pick<AuctionLeague, 'fantaleague_id' | 'db' | 'fantateams'>;

interface ChatProps {
  league: ChatLeague;
  /** From `useRoomChat` or `useLeagueChat`. */
  messages: ChatMessage[] | null;
  /** The person can read them now: what is shown behind a closed sheet stays unread. */
  isVisible: boolean;
  canWrite?: boolean;
}

/** A league's members write to each other. */
export function ChatComponent({ league, messages, isVisible, canWrite = true }: ChatProps) {
  const [detailOf, setDetailOf] = useState<string>();
  useReceipts(league, messages, isVisible);
  return (
    <View flex={1}>
      <ViewHeader title={translation.t('chat_label')} icon={assets.icons.light.comment} divider={false} />
      <View flex={1}>
        {messages ? (
          <MessageList messages={messages} teams={league.fantateams} onReceiptClick={setDetailOf} />
        ) : null}
      </View>
      {canWrite ? <MessageField league={league} /> : null}
      <ReadDetail
        message={messages?.find(({ id }) => id === detailOf)}
        teams={league.fantateams}
        onClose={() => setDetailOf(undefined)}
      />
    </View>
  );
}
