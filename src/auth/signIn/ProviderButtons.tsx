import { mixpanel_events, trackEvent } from '@/analytics';
import { assets } from '@/assets';
import { Icon, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { canAskApple } from '@/platform/appleSignIn';
import { crashReporter } from '@/platform/crashReporter';
import { canAskGoogle } from '@/platform/googleSignIn';
import { authService } from '../authService';
import { PROVIDER_FAILED } from '../messages';
import { PillButton } from './PillButton';

const providers = {
  Google: {
    signIn: authService.signInWithGoogle,
    clicked: mixpanel_events.login_google_cliccato,
    label: 'continue_with_google',
    mark: assets.icons.social.light.google,
  },
  SignInWithApple: {
    signIn: authService.signInWithApple,
    clicked: mixpanel_events.login_apple_cliccato,
    label: 'continue_with_apple',
    mark: assets.icons.social.dark.apple,
  },
} as const;

interface ProviderButtonsProps {
  withApple: boolean;
  /** Called with the message to show, and with nothing when a new attempt begins. */
  onError: (message?: string) => void;
  googleTestID?: string;
}

export function ProviderButtons({ withApple, onError, googleTestID }: ProviderButtonsProps) {
  async function signInWith(provider: keyof typeof providers) {
    const { signIn, clicked } = providers[provider];
    onError();
    trackEvent(clicked);
    try {
      await signIn();
    } catch (error) {
      crashReporter.report(`Nobody could sign in with ${provider}`, error);
      onError(PROVIDER_FAILED);
    }
  }

  return (
    <View spacing={1.5}>
      {canAskGoogle && (
        <ProviderButton provider="Google" onClick={() => signInWith('Google')} testID={googleTestID} />
      )}
      {withApple && canAskApple && (
        <ProviderButton provider="SignInWithApple" onClick={() => signInWith('SignInWithApple')} />
      )}
    </View>
  );
}

interface ProviderButtonProps {
  provider: keyof typeof providers;
  onClick: () => void;
  testID?: string;
}

/**
 * Both companies ask for their mark beside the label, as large as each other's, on white, and for a label that is
 * not in capitals; Apple's is 43 % as high as the button.
 */
function ProviderButton({ provider, ...button }: ProviderButtonProps) {
  const { label, mark } = providers[provider];
  return (
    <PillButton {...button} color="#FFFFFF">
      <View direction="row" alignItems="center" spacing={1.5}>
        <Icon src={mark} fontSize={22} />
        <Typography fontSize={20} weight={500} color="#1F1F1F">
          {translation.t(label)}
        </Typography>
      </View>
    </PillButton>
  );
}
