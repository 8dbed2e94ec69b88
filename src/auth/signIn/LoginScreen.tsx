import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { Image, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { device } from '@/platform/device';
import { useSignInCompletion } from '../useSignInCompletion';
import { CreatorsRow } from './CreatorsRow';
import { ErrorText } from './ErrorText';
import { PillButton } from './PillButton';
import { ProviderButtons } from './ProviderButtons';
import { SignInHelp } from './SignInHelp';
import { SignInPage } from './SignInPage';
import { SwitchLine } from './SwitchLine';
import type { SignInScreenProps } from './screens';
import { Terms } from './Terms';

/** The first page of the sign-in stack: it stays below the others and completes what they begin. */
export function LoginScreen({ navigation }: SignInScreenProps<'Login'>) {
  useTrackPage('/signup');
  useSignInCompletion();
  const [error, setError] = useState<string>();

  return (
    <SignInPage background={assets.background.login_1}>
      <View flexGrow justify="space-around" alignItems="center" spacing={2} py={2}>
        <Image src={assets.logo.light.brivolo_logo_with_text} resizeMode="contain" width="100%" height={50} />
        <CreatorsRow />
        <Typography variant="h5">{translation.t('login_to_brivolo')}</Typography>
      </View>
      <View spacing={1.5}>
        <ErrorText>{error}</ErrorText>
        <ProviderButtons
          withApple={device.platform === 'ios'}
          onError={setError}
          googleTestID="signin-google-btn"
        />
        <PillButton
          color="contrast"
          startIcon="email"
          onClick={() => navigation.navigate('NewSignIn', { type: 'registration' })}
          testID="register-screen-btn"
        >
          {translation.t('register_with_email_label')}
        </PillButton>
        <SwitchLine
          question="already_have_account"
          answer="login_label"
          uppercase
          onClick={() => navigation.navigate('NewSignIn', { type: 'login' })}
          testID="login-screen-btn"
        />
        <Terms />
        <SignInHelp fontSize={12} />
      </View>
    </SignInPage>
  );
}
