import { useRef, useState } from 'react';
import { type AnalyticsProps, mixpanel_events, trackEvent } from '@/analytics';
import { assets } from '@/assets';
import { TextLink } from '@/components/layout/TextLink';
import { spacingOf, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { device } from '@/platform/device';
import { authService } from '../authService';
import { EMPTY_CREDENTIALS, messageOf, PASSWORDS_DIFFER } from '../messages';
import { EmailField, PasswordField } from './EntryField';
import { ErrorText } from './ErrorText';
import { PillButton } from './PillButton';
import { ProviderButtons } from './ProviderButtons';
import { SignInHelp } from './SignInHelp';
import { SignInPage } from './SignInPage';
import { SwitchLine } from './SwitchLine';
import type { SignInScreenProps } from './screens';
import { Terms } from './Terms';

const titleStyle = { marginTop: spacingOf(15), marginBottom: spacingOf(15) };

const modes = {
  login: {
    title: 'login_label',
    submit: authService.loginWithEmail,
    clicked: mixpanel_events.login_email_pass_cliccato,
    failed: mixpanel_events.login_email_pass_errore,
    question: 'no_account_text',
    answer: 'register_title',
    other: 'registration',
  },
  registration: {
    title: 'registration_label',
    submit: authService.registerWithEmail,
    clicked: mixpanel_events.signup_email_pass_cliccato,
    failed: mixpanel_events.signup_email_pass_errore,
    question: 'already_have_account',
    answer: 'login_label',
    other: 'login',
  },
} as const;

export function SignInScreen({ navigation, route }: SignInScreenProps<'NewSignIn'>) {
  const isRegistration = route.params.type === 'registration';
  const mode = modes[isRegistration ? 'registration' : 'login'];
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();
  /** Screen readers say the same error again only when it appears anew. */
  const [failures, setFailures] = useState(0);
  /** Counts the switches between the modes: what becomes of a request is told only where it was made. */
  const switches = useRef(0);

  function fail(err: string, details?: AnalyticsProps) {
    setError(err);
    setFailures((count) => count + 1);
    setBusy(false);
    trackEvent(mode.failed, { err, ...details });
  }

  async function submit() {
    // The keyboard's key stays when the button has gone.
    if (busy) return;
    setError(undefined);
    if (!email || !password) return fail(EMPTY_CREDENTIALS, { code: 'empty_password_or_email' });
    trackEvent(mode.clicked);
    if (isRegistration && password !== repeated)
      return fail(PASSWORDS_DIFFER, { code: 'password_confirm_wrong' });
    setBusy(true);
    const visit = switches.current;
    try {
      await mode.submit(email, password);
    } catch (reason) {
      if (visit === switches.current) fail(messageOf(reason));
    }
  }

  function switchMode() {
    switches.current += 1;
    setError(undefined);
    setBusy(false);
    navigation.navigate('NewSignIn', { type: mode.other });
  }

  return (
    <SignInPage background={assets.background.login_2} navigation={navigation}>
      <View flexGrow justify="space-between" spacing={2}>
        {/* From the top, so that an error moves nothing but what is below it. */}
        <View spacing={1.5}>
          <Typography color="white" fontSize="2xl" weight="500" align="center" sx={titleStyle}>
            {translation.t(mode.title)}
          </Typography>
          <EmailField
            placeholder={translation.t('insert_email_label')}
            value={email}
            onChangeText={(text) => setEmail(text.trim())}
            testID="signin-email-input"
          />
          <PasswordField
            placeholder={translation.t('insert_password_label')}
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={isRegistration ? undefined : submit}
            isNew={isRegistration}
            testID="signin-password-input"
          />
          {isRegistration && (
            <PasswordField
              placeholder={translation.t('repeat_password_label')}
              value={repeated}
              onChangeText={setRepeated}
              onSubmitEditing={submit}
              isNew
              testID="signin-repeat-input"
            />
          )}
          <ErrorText key={failures}>{error}</ErrorText>
          {!isRegistration && (
            <TextLink onClick={() => navigation.navigate('ForgotPassword')} testID="forgot-password-btn">
              {translation.t('forgot_password_question')}
            </TextLink>
          )}
          <PillButton color="contrast" busy={busy} onClick={submit} testID="signin-submit-btn">
            {translation.t('continue_btn')}
          </PillButton>
        </View>
        <View spacing={1.5}>
          <Typography fontSize="sm" uppercase align="center">
            {translation.t('or_label')}
          </Typography>
          <ProviderButtons withApple={!isRegistration || device.platform === 'ios'} onError={setError} />
          <SwitchLine
            question={mode.question}
            answer={mode.answer}
            onClick={switchMode}
            testID="signin-switch-btn"
          />
          <View minHeight={1} backgroundColor="rgba(238, 238, 238, 0.2)" />
          <Terms />
          <SignInHelp fontSize={10} />
        </View>
      </View>
    </SignInPage>
  );
}
