import { useEffect } from 'react';
import { fetchCode } from '@/components/layout/useCode';
import { whenIdle } from '@/platform/idle';
import { dialogs } from './dialogs';

/** Fetches the dialogs' code one after the other while the app is idle, so that the first tap need not wait. */
export function useFetchedDialogs() {
  useEffect(() => {
    const left = Object.values(dialogs);
    let stop = whenIdle(fetchNext);

    function fetchNext() {
      const load = left.shift();
      if (!load) return;
      fetchCode(load)
        // It is tried again when the dialog is wanted.
        .catch(() => {})
        .then(() => {
          stop = whenIdle(fetchNext);
        });
    }
    return () => {
      left.length = 0;
      stop();
    };
  }, []);
}
