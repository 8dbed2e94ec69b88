import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { type NativeScrollEvent, StyleSheet } from 'react-native';
import { NothingHere } from '@/components/layout/NothingHere';
import { translation } from '@/i18n';
import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import { isReadByAll } from '@/modules/shared/asta/voices/receipts';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import { Message } from './Message';

interface MessageListProps {
  messages: ChatMessage[];
  teams: readonly Fantateam[];
  onReceiptClick: (id: string) => void;
}

/** Opens at the newest message and goes to it whenever one was added. */
export function MessageList({ messages, teams, onReceiptClick }: MessageListProps) {
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const list = useRef<FlashListRef<ChatMessage>>(null);
  const isAtEnd = useRef(true);
  const newest = messages.at(-1)?.id;
  useEffect(() => {
    if (newest) list.current?.scrollToEnd({ animated: true });
  }, [newest]);

  if (messages.length === 0) return <NothingHere of="words" text={translation.t('chat_empty_text')} />;
  return (
    <FlashList
      ref={list}
      data={messages}
      CellRendererComponent={ListCell}
      keyExtractor={({ id }) => id}
      maintainVisibleContentPosition={fromBottom}
      contentContainerStyle={styles.content}
      onScroll={({ nativeEvent }) => {
        isAtEnd.current = hiddenBelow(nativeEvent) < NEARLY_THERE;
      }}
      // The keyboard comes up over the newest messages.
      onLayout={() => isAtEnd.current && list.current?.scrollToEnd({ animated: false })}
      renderItem={({ item }) => (
        <Message
          message={item}
          isOwn={item.user_id === uid}
          isRead={isReadByAll(item, teams)}
          onReceiptClick={() => onReceiptClick(item.id)}
        />
      )}
    />
  );
}

/** In px. */
const NEARLY_THERE = 40;
const hiddenBelow = ({ contentSize, contentOffset, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height;

const fromBottom = { startRenderingFromBottom: true };

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 8 } });
