import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Dialog, FailureLine, Typography, useAction, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { KeyboardRoom } from '@/platform/keyboardRoom';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import { type AuthUser, selectCurrentUser } from '@/store/slices/auth';
import { Terms } from '../signIn/Terms';
import { signOutWithEdits } from '../signOut';
import { useSaveUsername } from '../useSaveUsername';
import { DeletionDialog } from './DeletionDialog';
import { LostEdits } from './LostEdits';
import { ProfilePicture } from './ProfilePicture';
import { UsernameField } from './UsernameField';
import { useAccountRemoval } from './useAccountRemoval';
import { useUsername } from './useUsername';

interface ProfileScreenProps {
  navigation: { goBack(): void };
}

export function ProfileScreen({ navigation }: ProfileScreenProps) {
  const user = useAppSelector(selectCurrentUser);
  return (
    <MainLayout navigation={navigation} divider={false}>
      <KeyboardRoom style={styles.fill}>
        <ScrollView contentContainerStyle={styles.page}>
          <LogoutButton />
          {user && <UsernameForm key={user.uid} user={user} />}
          {user && !appConfig.showComingSoon && <RemovalButton />}
          <Terms profile />
        </ScrollView>
      </KeyboardRoom>
    </MainLayout>
  );
}

function LogoutButton() {
  const [asking, setAsking] = useState(false);
  return (
    <View alignItems="flex-end">
      <Button color="error" onClick={() => setAsking(true)}>
        LOGOUT
      </Button>
      <Dialog
        open={asking}
        onClose={() => setAsking(false)}
        title={translation.t('are_you_sure_label')}
        actionClick={signOutWithEdits}
        testID="logout-dialog"
      >
        <LostEdits />
      </Dialog>
    </View>
  );
}

function UsernameForm({ user }: { user: AuthUser }) {
  const username = useUsername(user.username ?? '');
  const saveUsername = useSaveUsername();
  const { run, running, failure } = useAction();

  return (
    <View alignItems="center" spacing={2}>
      <ProfilePicture user={user} />
      <Typography>{user.email}</Typography>
      <UsernameField
        username={username}
        label={translation.t('enter_username_cap')}
        placeholder={translation.t('enter_username')}
      />
      <FailureLine>{failure}</FailureLine>
      <Button
        color="info"
        fullWidth
        disabled={!username.canSave}
        loading={running}
        onClick={() => run(() => saveUsername(username.name))}
      >
        {translation.t('save_changes_text')}
      </Button>
    </View>
  );
}

function RemovalButton() {
  const { active, label, start, busy, failure, question } = useAccountRemoval();
  return (
    <View spacing={1}>
      <Button
        fullWidth
        variant={active ? 'text' : 'contained'}
        color={active ? 'error' : 'success'}
        loading={busy}
        onClick={start}
      >
        {label}
      </Button>
      <FailureLine>{failure}</FailureLine>
      <DeletionDialog {...question} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: 16, gap: 24 },
});
