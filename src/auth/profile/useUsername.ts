import { useEffect, useRef, useState } from 'react';
import { useCheckUsername } from '@/api/game/hooks';
import { refusalOf } from '@/api/game/refusal';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { usualFailure } from '@/store/usualFailure';

const TYPING_PAUSE_MS = 500;
const SHORTEST = 3;

/** Shown in Italian whatever the app's language. */
const EMPTY = "L'username non può essere vuoto";
const TOO_SHORT = "L'username deve avere almeno 3 caratteri";
export const TAKEN = 'Username già in uso';

function faultOf(name: string) {
  if (!name) return EMPTY;
  return name.length < SHORTEST ? TOO_SHORT : undefined;
}

interface Entry {
  text: string;
  /** The outcome of this very text's check; absent until there is one. */
  verdict?: { error?: string };
}

/** A name that is being typed. It is good for saving only once its own check has passed. */
export function useUsername(initial: string, initialError?: string) {
  const checkUsername = useCheckUsername();
  const [entry, setEntry] = useState<Entry>({ text: initial, verdict: { error: initialError } });
  const { text, verdict } = entry;
  const name = text.trim();

  const isExpired = useAppSelector(({ auth }) => auth.isExpired);
  // What could not be checked without a sign-in is checked after it; what nobody has typed is no fault.
  const wasExpired = useRef(isExpired);
  useEffect(() => {
    if (wasExpired.current && !isExpired)
      setEntry((last) => (last.verdict && !last.verdict.error ? last : { text: last.text }));
    wasExpired.current = isExpired;
  }, [isExpired]);

  useEffect(() => {
    if (entry.verdict) return;
    let outdated = false;
    const wanted = entry.text.trim();

    async function findError() {
      const fault = faultOf(wanted);
      if (fault) return fault;
      const reply = await checkUsername({ username: wanted }).unwrap();
      return refusalOf(reply) ?? (reply.found ? TAKEN : undefined);
    }
    const timer = setTimeout(async () => {
      const error = await findError().catch(() =>
        translation.t(store.getState().auth.isExpired ? usualFailure() : 'start_failed_text'),
      );
      if (!outdated) setEntry({ text: entry.text, verdict: { error } });
    }, TYPING_PAUSE_MS);
    return () => {
      outdated = true;
      clearTimeout(timer);
    };
  }, [entry, checkUsername]);

  return {
    text,
    name,
    change: (typed: string) => setEntry({ text: typed }),
    checking: !verdict,
    error: verdict?.error,
    canSave: verdict !== undefined && !verdict.error && !faultOf(name),
  };
}
