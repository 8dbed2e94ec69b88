import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch } from '@/store/hooks';
import { setSignInModal } from '@/store/slices/appGeneral';

/** In place of the room's controls, for somebody whom the services do not know any more. */
export function SignInFooter() {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  return (
    <PlatformView style={[styles.footer, { paddingBottom: bottom + PADDING }]}>
      <PlatformView style={styles.text}>
        <Typography role="alert">{translation.t('sign_in_again_text')}</Typography>
      </PlatformView>
      <Button color="primary" onClick={() => dispatch(setSignInModal(true))} testID="room-sign-in">
        {translation.t('login_label')}
      </Button>
    </PlatformView>
  );
}

/** In px. */
const PADDING = 16;

const styles = {
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: PADDING,
    backgroundColor: theme.palette.background.strong,
  },
  text: { flex: 1 },
} as const;
