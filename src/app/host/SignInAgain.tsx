/*
 * Asks for the sign-in again in a layer over the page, and switches to the forgotten-password
 * screen and back by local state. It closes when the store no longer says that the sign-in has
 * expired.
 */
import { useEffect, useState } from 'react';
import { ForgotPasswordScreen } from '@/auth/signIn/ForgotPasswordScreen';
import { SignInAgainPage } from '@/auth/signIn/SignInAgainPage';
import { OverDialog } from '@/browser/picker/PickerWindow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeDialog } from '@/store/slices/appGeneral';

/** Lies over the page and its dialogs, which keep what is being written in them. */
export function SignInAgain() {
  const dispatch = useAppDispatch();
  const isExpired = useAppSelector(({ auth }) => auth.isExpired);
  const close = () => dispatch(closeDialog('signInModal'));
  useEffect(() => {
    if (!isExpired) dispatch(closeDialog('signInModal'));
  }, [dispatch, isExpired]);
  const [hasForgotten, setHasForgotten] = useState(false);
  // Back takes one step at a time: from the forgotten password to the sign-in, and from there out
  // of the layer.
  const goBack = hasForgotten ? () => setHasForgotten(false) : close;
  return (
    <OverDialog inDialog onBack={goBack}>
      {hasForgotten ? (
        <ForgotPasswordScreen navigation={{ goBack }} />
      ) : (
        <SignInAgainPage onClose={close} onForgotPassword={() => setHasForgotten(true)} />
      )}
    </OverDialog>
  );
}
