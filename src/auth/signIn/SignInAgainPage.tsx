import { useState } from 'react';
import { assets } from '@/assets';
import { TextLink } from '@/components/layout/TextLink';
import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { authService } from '../authService';
import { messageOf } from '../messages';
import { useSignInAgain } from '../useSignInAgain';
import { EmailField, PasswordField } from './EntryField';
import { ErrorText } from './ErrorText';
import { PillButton } from './PillButton';
import { ProviderButtons } from './ProviderButtons';
import { SignInPage } from './SignInPage';

interface SignInAgainPageProps {
  onClose: () => void;
  onForgotPassword: () => void;
}

/** For somebody whose sign-in has run out while he was using the app. */
export function SignInAgainPage({ onClose, onForgotPassword }: SignInAgainPageProps) {
  useSignInAgain();
  const [email, setEmail] = useState(useAppSelector(({ auth }) => auth.user?.email ?? ''));
  const [password, setPassword] = useState('');
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();

  async function submit() {
    // The keyboard's key stays when the button has gone.
    if (busy) return;
    setError(undefined);
    setBusy(true);
    await authService.loginWithEmail(email, password).catch((reason) => setError(messageOf(reason)));
    setBusy(false);
  }

  return (
    <SignInPage background={assets.background.login_2} navigation={{ goBack: onClose }}>
      <View flexGrow justify="center" spacing={1.5}>
        <View px={4} pb={2}>
          <Typography variant="h6" align="center">
            {translation.t('sign_in_again_text')}
          </Typography>
        </View>
        <EmailField
          placeholder={translation.t('insert_email_label')}
          value={email}
          onChangeText={(text) => setEmail(text.trim())}
          testID="sign-in-again-email"
        />
        <PasswordField
          placeholder={translation.t('insert_password_label')}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={submit}
          testID="sign-in-again-password"
        />
        <ErrorText>{error}</ErrorText>
        <TextLink onClick={onForgotPassword} testID="forgot-password-btn">
          {translation.t('forgot_password_question')}
        </TextLink>
        <PillButton color="contrast" busy={busy} onClick={submit} testID="sign-in-again-submit">
          {translation.t('continue_btn')}
        </PillButton>
        <Typography fontSize="sm" uppercase align="center">
          {translation.t('or_label')}
        </Typography>
        <ProviderButtons withApple onError={setError} />
      </View>
    </SignInPage>
  );
}
