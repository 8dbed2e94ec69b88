import { format } from 'date-fns/format';
import { StyleSheet } from 'react-native';
import { PlatformView, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import { touchRoom } from '@/platform/touchRoom';

interface MessageProps {
  message: ChatMessage;
  isOwn: boolean;
  /** By everybody. */
  isRead: boolean;
  onReceiptClick: () => void;
}

const { opposite } = theme.palette.text;

export function Message({ message, isOwn, isRead, onReceiptClick }: MessageProps) {
  return (
    <PlatformView style={[styles.bubble, isOwn ? styles.own : styles.other]}>
      <Typography fontSize="sm" weight="bold" color={opposite.strong}>
        {message.username || translation.t('chat_anonymous_label')}
      </Typography>
      <Typography color={opposite.strong} style={styles.text}>
        {message.text}
      </Typography>
      <View direction="row" justify="space-between" alignItems="center" spacing={1}>
        <Typography fontSize={8} color={opposite.primary}>
          {format(message.timestamp ?? Date.now(), 'dd/MM/yy HH:mm')}
        </Typography>
        <View
          clickable
          onClick={onReceiptClick}
          role="button"
          aria-label={translation.t('chat_read_detail_title')}
          {...touchRoom(12, 16)}
        >
          <Typography fontSize={8} color={opposite.primary}>
            {isRead ? '✓✓' : '✓'}
          </Typography>
        </View>
      </View>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  bubble: {
    minWidth: '30%',
    maxWidth: '70%',
    marginBottom: 8,
    padding: 6,
    paddingBottom: 12,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  own: { alignSelf: 'flex-end' },
  other: { alignSelf: 'flex-start' },
  text: { wordBreak: 'break-word' } as object,
});
