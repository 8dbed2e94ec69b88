import { useState } from 'react';
import { mixpanel_events, trackEvent, useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { authService } from '../authService';
import { messageOf } from '../messages';
import { EmailField } from './EntryField';
import { ErrorText } from './ErrorText';
import { PillButton } from './PillButton';
import { SignInPage } from './SignInPage';

export function ForgotPasswordScreen({ navigation }: { navigation: { goBack(): void } }) {
  useTrackPage('/recupera-password');
  const [email, setEmail] = useState('');
  const [error, setError] = useState<string>();
  const [busy, setBusy] = useState(false);
  const [isSent, setIsSent] = useState(false);

  async function send() {
    // The keyboard's key stays when the button has gone.
    if (busy) return;
    setError(undefined);
    setIsSent(false);
    setBusy(true);
    try {
      await authService.forgotPassword(email);
      setIsSent(true);
    } catch (reason) {
      const err = messageOf(reason);
      setError(err);
      trackEvent(mixpanel_events.reset_pass_send_email_errore, { err });
    }
    setBusy(false);
  }

  return (
    <SignInPage background={assets.background.login_2} navigation={navigation}>
      <View flexGrow spacing={2}>
        {/* Halves, so that an error moves nothing but the button. */}
        <View flex1 justify="flex-end" spacing={2}>
          <Typography align="center">{translation.t('confirmation_code_email')}</Typography>
          <EmailField
            placeholder={translation.t('insert_your_email_label')}
            value={email}
            onChangeText={setEmail}
            onSubmitEditing={send}
            testID="reset-email-input"
          />
        </View>
        <View flex1 spacing={2}>
          <ErrorText>{error}</ErrorText>
          {isSent ? (
            <Typography role="status" align="center" color={theme.palette.success.focus}>
              {translation.t('reset_code_sent_text')}
            </Typography>
          ) : null}
          <PillButton color="contrast" busy={busy} onClick={send} testID="reset-submit-btn">
            {translation.t('send_verification_code')}
          </PillButton>
        </View>
      </View>
    </SignInPage>
  );
}
