import { useState } from 'react';
import { carriedOut } from '@/api/carriedOut';
import { useRequestDeleteAccount } from '@/api/main/hooks';
import { useAction } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { changeUser, currentUser } from '../currentUser';
import { isOnRecord } from '../isOnRecord';
import { signOut } from '../signOut';

/** Asks for the account's deletion after a question, or takes the request back at once. */
export function useAccountRemoval() {
  const requestDeleteAccount = useRequestDeleteAccount();
  const active = useAppSelector((state) => selectCurrentUser(state)?.state === 'active');
  const [asking, setAsking] = useState(false);
  const { run, running, failure } = useAction();

  async function request(deletion: boolean) {
    const { uid } = currentUser();
    const state = deletion ? 'deleting' : 'active';
    await carriedOut(requestDeleteAccount({ delete: deletion }).unwrap(), () => isOnRecord({ state }));
    changeUser(uid, { state });
  }

  return {
    active,
    label: translation.t(active ? 'delete_account_title' : 'reactivate_account'),
    start: active ? () => setAsking(true) : () => run(() => request(false)),
    busy: running,
    failure,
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
