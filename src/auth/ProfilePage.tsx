import { useState } from 'react';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { signOut } from './signOut';

export function ProfilePage() {
  const user = useAppSelector(selectCurrentUser);
  const [leaving, setLeaving] = useState(false);

  return (
    <MainLayout divider={false} withoutBottomSafeArea>
      <View flex1 centerCenter spacing={2} px={3}>
        <Typography variant="h4">{translation.t('profile_label')}</Typography>
        {user && <Typography testID="profile-email">{user.email}</Typography>}
        <Button
          color="error"
          loading={leaving}
          onClick={() => {
            setLeaving(true);
            signOut();
          }}
          testID="profile-settings-logout"
        >
          {translation.t('logout_label')}
        </Button>
      </View>
    </MainLayout>
  );
}
