import { useState } from 'react';
import { assets } from '@/assets';
import { Icon, IconButton, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import type { AuthUser } from '@/store/slices/auth';
import { UsernameModal } from '../UsernameModal';
import { useSaveUsername } from '../useSaveUsername';
import { ProfilePicture } from './ProfilePicture';

export function MainProfileInfo({ user }: { user: AuthUser }) {
  const saveUsername = useSaveUsername();
  const [editing, setEditing] = useState(false);
  const close = () => setEditing(false);

  return (
    <View direction="row" justify="space-between">
      <View flexShrink spacing={2}>
        <ProfilePicture user={user} />
        <Detail caption="email_label" value={user.email} testID="profile-email" />
        <Detail caption="enter_username" value={user.username} testID="profile-username" />
      </View>
      <IconButton
        onClick={() => setEditing(true)}
        aria-label={translation.t('update_information_label')}
        testID="open-update-modal-MPI"
        style={{ width: 44, height: 44 }}
      >
        <Icon src={assets.icons.light.edit} fontSize={18} />
      </IconButton>
      <UsernameModal
        open={editing}
        onClose={close}
        onConfirm={(name) => saveUsername(name).then(close)}
        initialUsername={user.username ?? ''}
        showError={false}
        testID="profile"
      />
    </View>
  );
}

interface DetailProps {
  caption: TextKey;
  value: string | null;
  testID: string;
}

function Detail({ caption, value, testID }: DetailProps) {
  return (
    <View>
      <Typography fontSize={12} color="textSecondary" capitalize>
        {translation.t(caption)}
      </Typography>
      <Typography variant="h6" testID={testID}>
        {value}
      </Typography>
    </View>
  );
}
