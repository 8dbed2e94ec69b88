import { assets } from '@/assets';
import { Dialog, Image, rgba, Typography, useUnsavedForm, View } from '@/components/MD';
import { translation } from '@/i18n';
import { UsernameField } from './profile/UsernameField';
import { useKeyboardOpen } from './profile/useKeyboardOpen';
import { TAKEN, useUsername } from './profile/useUsername';

interface UsernameModalProps {
  open: boolean;
  onClose: () => void;
  /** Gets the checked name. The dialog is busy until a returned promise has settled, and tells of a failure. */
  onConfirm: (name: string) => unknown;
  initialUsername: string;
  title?: string;
  placeholder?: string;
  /** Whether the name that the dialog starts with is known to be taken. */
  showError?: boolean;
  testID?: string;
}

export function UsernameModal({ open, ...dialog }: UsernameModalProps) {
  // Each opening starts afresh.
  return open ? <OpenUsernameModal {...dialog} /> : null;
}

function OpenUsernameModal({
  onClose,
  onConfirm,
  initialUsername,
  title = translation.t('choose_your_name_label'),
  placeholder = translation.t('enter_name_label'),
  showError = true,
  testID,
}: Omit<UsernameModalProps, 'open'>) {
  const username = useUsername(initialUsername, showError ? TAKEN : undefined);
  useUnsavedForm(username.text !== initialUsername);
  const keyboardOpen = useKeyboardOpen();
  return (
    <Dialog
      open
      onClose={onClose}
      title={title}
      backgroundColor="#262334"
      borders={false}
      closeButtonVariant="contained"
      closeButtonColor={rgba('white', 0.1)}
      actionClick={() => onConfirm(username.name)}
      actionButtonColor="contrast"
      actionButtonDisabled={!username.canSave}
      iconPosition="end"
      testID={testID ? `${testID}-username` : 'username'}
    >
      <View spacing={2} pb={1}>
        {/* Above a keyboard, small phones have room for the picture or the field. */}
        {!keyboardOpen && (
          <View overflowHidden borderRadius={3}>
            <Image src={assets.general.transfer} width="100%" height={146} />
          </View>
        )}
        <Typography align="center">{translation.t('enter_unique_username_label')}</Typography>
        <UsernameField username={username} placeholder={placeholder} />
      </View>
    </Dialog>
  );
}
