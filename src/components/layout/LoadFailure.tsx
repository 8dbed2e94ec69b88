import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSignInModal } from '@/store/slices/appGeneral';

interface LoadFailureProps {
  /** What happened; unless given, that Brivolo is out of reach or wants another sign-in. */
  text?: string;
  /** The control is busy until what this returns has ended. */
  onRetry: () => unknown;
}

/** In place of what could not be had, with a way to ask again. */
export function LoadFailure({ text, onRetry }: LoadFailureProps) {
  if (text === undefined) return <UsualFailure onRetry={onRetry} />;
  return <Failure text={text} button={translation.t('retry_button_label')} act={onRetry} />;
}

function UsualFailure({ onRetry }: Pick<LoadFailureProps, 'onRetry'>) {
  const dispatch = useAppDispatch();
  const isExpired = useAppSelector(({ auth }) => Boolean(auth.isExpired));
  useAfterSignIn(isExpired, onRetry);
  const [text, button, act] = isExpired
    ? (['sign_in_again_text', 'login_label', () => dispatch(setSignInModal(true))] as const)
    : (['start_failed_text', 'retry_button_label', onRetry] as const);
  return <Failure text={translation.t(text)} button={translation.t(button)} act={act} />;
}

/** Nobody has to ask again for what only the sign-in was missing for. */
function useAfterSignIn(isExpired: boolean, retry: () => unknown) {
  const isSignedIn = useAppSelector(({ auth }) => auth.token !== null);
  const wasExpired = useRef(isExpired);
  const goOn = useEffectEvent(() => {
    if (isSignedIn) retry();
  });
  useEffect(() => {
    if (wasExpired.current && !isExpired) goOn();
    wasExpired.current = isExpired;
  }, [isExpired]);
}

interface FailureProps {
  text: string;
  button: string;
  act: () => unknown;
}

function Failure({ text, button, act }: FailureProps) {
  const [busy, setBusy] = useState(false);

  async function press() {
    setBusy(true);
    try {
      await act();
    } finally {
      setBusy(false);
    }
  }

  return (
    <View flexGrow centerCenter spacing={2} px={2}>
      <Typography align="center">{text}</Typography>
      <Button color="primary" loading={busy} onClick={press} testID="load-retry">
        {button}
      </Button>
    </View>
  );
}
