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
  const dispatch = useAppDispatch();
  const isExpired = useAppSelector(({ auth }) => Boolean(auth.isExpired));
  const [busy, setBusy] = useState(false);

  async function retry() {
    setBusy(true);
    try {
      await onRetry();
    } finally {
      setBusy(false);
    }
  }
  useAfterSignIn(isExpired, retry);

  const [reason, label, act] = isExpired
    ? (['sign_in_again_text', 'login_label', () => dispatch(setSignInModal(true))] as const)
    : (['start_failed_text', 'retry_button_label', retry] as const);
  return (
    <View flexGrow centerCenter spacing={2} px={2}>
      <Typography align="center">{text ?? translation.t(reason)}</Typography>
      <Button color="primary" loading={busy} onClick={act} testID="load-retry">
        {translation.t(label)}
      </Button>
    </View>
  );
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
