import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Dialog, Typography, View } from '@/components/MD';
import { openLink } from '@/links';
import { useAppDispatch } from '@/store/hooks';
import { setShowNotificationModal } from '@/store/slices/appGeneral';
import type { ProfileRowAction, ProfileSection, RowDialog } from './profileSettings';
import { SettingsRow } from './SettingsRow';

interface InfoSectionProps {
  info: ProfileSection;
  /** Rows after those of `info`. */
  children?: ReactNode;
}

export function InfoSection({ info, children }: InfoSectionProps) {
  const navigation = useNavigation<{ navigate(screen: string): void }>();
  const dispatch = useAppDispatch();
  const [dialog, setDialog] = useState<RowDialog>();

  function act(action: ProfileRowAction) {
    switch (action.type) {
      case 'navigate':
        return navigation.navigate(action.location);
      case 'link':
        return openLink(action.url);
      case 'dialog':
        return setDialog(action.dialog);
      case 'notification':
        return dispatch(setShowNotificationModal(true));
    }
  }

  return (
    <View spacing={1}>
      <Typography variant="h5" role="heading">
        {info.sectionTitle}
      </Typography>
      {info.rows.map(({ onClick, ...row }) => (
        <SettingsRow key={row.title} {...row} onClick={() => act(onClick)} />
      ))}
      {children}
      {dialog && <Dialog {...dialog} open onClose={() => setDialog(undefined)} />}
    </View>
  );
}
