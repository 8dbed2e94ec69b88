import { Dialog, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { timeAgo } from '@/i18n/timeAgo';
import type { ChatMessage } from '@/modules/shared/asta/voices/readMessages';
import { readersOf } from '@/modules/shared/asta/voices/receipts';
import type { Fantateam } from '@/store/records/auctions';

interface ReadDetailProps {
  /** The dialog is open while there is one. */
  message: ChatMessage | undefined;
  teams: readonly Fantateam[];
  onClose: () => void;
}

/** Who has read a message, and when. */
export function ReadDetail({ message, teams, onClose }: ReadDetailProps) {
  return (
    <Dialog
      open={Boolean(message)}
      onClose={onClose}
      title={translation.t('chat_read_detail_title')}
      noActions
      minWidth="xs"
    >
      {message ? (
        <View spacing={1} px={1} pb={1}>
          <Typography align="center">{translation.t('chat_read_by_label')}</Typography>
          {readersOf(message, teams).map(({ user_id, team_name }) => (
            <View key={user_id} direction="row" spacing={1} alignItems="center">
              <Typography style={styles.team}>{team_name}</Typography>
              <Receipt seen={message.seenBy[user_id]} />
            </View>
          ))}
        </View>
      ) : null}
    </Dialog>
  );
}

/** `seen`: a time in ms, or another value of a reader whose time is not known. */
function Receipt({ seen }: { seen: unknown }) {
  const { success, error } = theme.palette;
  if (seen === undefined)
    return <Typography color={error.focus}>{translation.t('chat_not_read_label')}</Typography>;
  if (typeof seen !== 'number') return <Typography color={success.focus}>✓</Typography>;
  return (
    <Typography color={success.focus} style={styles.receipt}>
      {translation.t('chat_read_label')} {timeAgo(seen)}
    </Typography>
  );
}

const styles = { team: { width: 130 }, receipt: { flexShrink: 1 } };
