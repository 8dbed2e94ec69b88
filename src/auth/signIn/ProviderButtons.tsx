import { mixpanel_events, trackEvent } from '@/analytics';
import { assets } from '@/assets';
import { View } from '@/components/MD';
import { translation } from '@/i18n';
import { crashReporter } from '@/platform/crashReporter';
import { authService } from '../authService';
import { PROVIDER_FAILED } from '../messages';
import { PillButton } from './PillButton';

const providers = {
  Google: { signIn: authService.signInWithGoogle, clicked: mixpanel_events.login_google_cliccato },
  SignInWithApple: { signIn: authService.signInWithApple, clicked: mixpanel_events.login_apple_cliccato },
};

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
      <PillButton
        color="error"
        iconType="image"
        startIcon={assets.icons.social.light.google}
        onClick={() => signInWith('Google')}
        testID={googleTestID}
      >
        {translation.t('continue_with_google')}
      </PillButton>
      {withApple && (
        <PillButton
          color="light"
          iconType="image"
          startIcon={assets.icons.social.dark.apple}
          onClick={() => signInWith('SignInWithApple')}
        >
          {translation.t('continue_with_apple')}
        </PillButton>
      )}
    </View>
  );
}
