import { StyleSheet } from 'react-native';
import { alpha, Icon, IconButton, TextField, Typography, theme, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import { sendMessage } from '@/modules/shared/asta/voices/chat';
import { useAppSelector } from '@/store/hooks';
import type { ChatLeague } from './ChatComponent';
import { useUnsentText } from './useUnsentText';

export function MessageField({ league }: { league: ChatLeague }) {
  const user = useAppSelector(({ auth }) => auth.user);
  const [text, changeText] = useUnsentText(user?.uid ?? '', league.fantaleague_id);
  const { run, failure } = useAction();

  async function send() {
    if (!user || !text.trim()) return;
    const team = league.fantateams.find(({ user_id }) => user_id === user.uid);
    const writer = { user_id: user.uid, username: team?.team_name ?? user.username ?? '' };
    changeText(() => '');
    const isSent = await run(() => sendMessage(league, writer, text));
    if (!isSent) changeText((typedMeanwhile) => [text, typedMeanwhile].filter(Boolean).join('\n'));
  }

  return (
    <View p={1} spacing={0.5} avoidKeyboard>
      {failure ? (
        <Typography role="alert" fontSize="xs" color={theme.palette.error.focus}>
          {failure}
        </Typography>
      ) : null}
      <View direction="row" alignItems="center" spacing={1} minHeight={64}>
        <TextField
          flex1
          multiline
          size="medium"
          margin="none"
          fontSize={14}
          height={50}
          style={styles.entry}
          borderRadius={12.5}
          placeholder={translation.t('chat_placeholder')}
          value={text}
          onChange={({ value }) => changeText(() => value)}
          testID="chat-text"
        />
        <IconButton
          onClick={send}
          aria-label={translation.t('chat_send_label')}
          backgroundColor={alpha('white', 0.2)}
          testID="chat-send"
          style={styles.send}
        >
          <Icon name="send" fontSize={20} sx={styles.plane} />
        </IconButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In units of 8 px. Leaves one line in the middle of the field.
  entry: { paddingTop: 1.75, paddingBottom: 1 },
  send: { width: 40, height: 40 },
  plane: { transform: [{ rotate: '-45deg' }] },
});
