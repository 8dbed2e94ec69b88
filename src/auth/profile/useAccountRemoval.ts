import { useState } from 'react';
import { useRequestDeleteAccount } from '@/api/main/hooks';
import { translation } from '@/i18n';
import { crashReporter } from '@/platform/crashReporter';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { changeUser, currentUser } from '../currentUser';
import { signOut } from '../signOut';

/** Asks for the account's deletion after a question, or takes the request back at once. */
export function useAccountRemoval() {
  const requestDeleteAccount = useRequestDeleteAccount();
  const active = useAppSelector((state) => selectCurrentUser(state)?.state === 'active');
  const [asking, setAsking] = useState(false);
  const [reactivation, setReactivation] = useState<'idle' | 'running' | 'failed'>('idle');

  async function request(deletion: boolean) {
    const { uid } = currentUser();
    await requestDeleteAccount({ delete: deletion }).unwrap();
    changeUser(uid, { state: deletion ? 'deleting' : 'active' });
  }

  function reactivate() {
    setReactivation('running');
    request(false).then(
      () => setReactivation('idle'),
      (error) => {
        crashReporter.report('The account could not be kept', error);
        setReactivation('failed');
      },
    );
  }

  return {
    active,
    label: translation.t(active ? 'delete_account_title' : 'reactivate_account'),
    start: active ? () => setAsking(true) : reactivate,
    busy: reactivation === 'running',
    failed: reactivation === 'failed',
    question: {
      open: asking,
      onClose: () => setAsking(false),
      onConfirm: async () => {
        await request(true);
        await signOut();
      },
    },
  };
}
