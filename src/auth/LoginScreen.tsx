import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { mixpanel_events, trackEvent, useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Image, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { updateAuthState } from './authPhase';
import { authService } from './authService';
import { EMPTY_CREDENTIALS, PASSWORDS_DIFFER } from './messages';
import { useSignInCompletion } from './useSignInCompletion';

const modes = {
  login: {
    title: 'login_label',
    submit: authService.loginWithEmail,
    clicked: mixpanel_events.login_email_pass_cliccato,
    failed: mixpanel_events.login_email_pass_errore,
    question: 'no_account_text',
    other: 'register_title',
  },
  registration: {
    title: 'registration_label',
    submit: authService.registerWithEmail,
    clicked: mixpanel_events.signup_email_pass_cliccato,
    failed: mixpanel_events.signup_email_pass_errore,
    question: 'already_have_account',
    other: 'login_label',
  },
} as const;

export function LoginScreen() {
  useTrackPage('/signup');
  useSignInCompletion();
  const [mode, setMode] = useState<keyof typeof modes>('login');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();
  const { title, submit, clicked, failed, question, other } = modes[mode];

  async function send() {
    if (!email || !password) throw new Error(EMPTY_CREDENTIALS);
    trackEvent(clicked);
    if (mode === 'registration' && password !== repeated) throw new Error(PASSWORDS_DIFFER);
    await submit(email, password);
  }

  async function onSubmit() {
    setError(undefined);
    setBusy(true);
    try {
      await send();
      updateAuthState('loggedIn');
    } catch (reason) {
      const message = reason instanceof Error ? reason.message : String(reason);
      trackEvent(failed, { err: message });
      setError(message);
      setBusy(false);
    }
  }

  return (
    <MainLayout divider={false}>
      <View flex1 justify="center" px={3} spacing={3} avoidKeyboard>
        <Image
          src={assets.logo.light.brivolo_logo_with_text}
          resizeMode="contain"
          style={{ height: 50, width: '100%' }}
        />
        <Typography variant="h4" align="center">
          {translation.t(title)}
        </Typography>
        <View spacing={1.5}>
          <TextInput
            style={styles.field}
            placeholder={translation.t('insert_email_label')}
            placeholderTextColor={theme.palette.text.secondary}
            value={email}
            onChangeText={(text) => setEmail(text.trim())}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            testID="signin-email-input"
          />
          <PasswordField
            placeholder={translation.t('insert_password_label')}
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={mode === 'login' ? onSubmit : undefined}
            testID="signin-password-input"
          />
          {mode === 'registration' && (
            <PasswordField
              placeholder={translation.t('repeat_password_label')}
              value={repeated}
              onChangeText={setRepeated}
              onSubmitEditing={onSubmit}
              testID="signin-repeat-input"
            />
          )}
          {error && (
            <Typography color={theme.palette.error.focus} align="center" testID="signin-error">
              {error}
            </Typography>
          )}
        </View>
        <Button
          color="contrast"
          size="large"
          fullWidth
          loading={busy}
          onClick={onSubmit}
          testID="signin-submit-btn"
        >
          {translation.t('continue_btn')}
        </Button>
        <View direction="row" justify="center" alignItems="center" spacing={1}>
          <Typography color="textSecondary">{translation.t(question)}</Typography>
          <Button
            variant="text"
            color="contrast"
            onClick={() => {
              setMode(mode === 'login' ? 'registration' : 'login');
              setError(undefined);
            }}
            testID="signin-switch-btn"
          >
            {translation.t(other)}
          </Button>
        </View>
      </View>
    </MainLayout>
  );
}

function PasswordField(props: React.ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      {...props}
      style={styles.field}
      placeholderTextColor={theme.palette.text.secondary}
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    paddingHorizontal: 20,
    borderRadius: 24,
    fontSize: 16,
    color: theme.palette.text.primary,
    backgroundColor: rgba('white', 0.08),
  },
});
