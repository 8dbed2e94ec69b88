import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { onPendingActions } from '@/links';
import { asyncStorage } from '@/platform/asyncStorage';

const KEY = 'redirect';

/**
 * The auction invitation that a link has left: undefined until it has been read, null when there is none. It waits on
 * the device until the page is left, for whoever has to sign in again or start the app anew. A later link replaces it.
 */
export function useInvitation(): string | null | undefined {
  const [invitation, setInvitation] = useState<string | null>();

  useFocusEffect(
    // The hook runs its effect again for every new function.
    useCallback(() => {
      const read = async () => {
        const found = await asyncStorage.getItem(KEY).catch(() => null);
        setInvitation((shown) => found || shown || null);
      };
      read();
      return onPendingActions(read);
    }, []),
  );

  useEffect(() => {
    if (invitation) return () => void drop(invitation);
  }, [invitation]);
  return invitation;
}

/** Another one may have come in its place. */
async function drop(invitation: string) {
  if ((await asyncStorage.getItem(KEY)) === invitation) await asyncStorage.removeItem(KEY);
}
