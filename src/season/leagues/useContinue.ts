import { useState } from 'react';
import { failureText } from '@/components/MD';
import { crashReporter } from '@/platform/crashReporter';

/** What the button under a page of the wizard does. `act` gives the text of what keeps the person from going on. */
export function useContinue(act: () => Promise<string | undefined>) {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string>();

  async function go() {
    if (busy) return;
    setBusy(true);
    setError(undefined);
    try {
      setError(await act());
    } catch (reason) {
      crashReporter.report('The league wizard could not go on', reason);
      setError(failureText(reason));
    } finally {
      setBusy(false);
    }
  }
  return { busy, error, clearError: () => setError(undefined), go };
}
