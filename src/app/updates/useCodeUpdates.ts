import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { saveWaitingEdits } from '@/api/unsavedEdits';
import { crashReporter } from '@/platform/crashReporter';
import { downloadUpdate, type FoundUpdate, findUpdate, restartApp } from '@/platform/updates';

const RESTART_DELAY_MS = 2000;

const statusLines = {
  checking: '🔍 Checking for updates...',
  downloading: '⬇️ Downloading package...',
  upToDate: '✅ App is up to date',
  installed: '🎉 Update installed successfully!',
  error: '❌ The update failed',
};
type UpdateStatus = keyof typeof statusLines;

export interface UpdateQuestion extends FoundUpdate {
  answer: (wanted: boolean) => void;
}

/** Looks for newer code whenever the app comes to the front, and brings it in if the person agrees. */
export function useCodeUpdates(hasToWait: boolean) {
  const goOn = useRef(() => {});
  const waits = useRef(hasToWait);
  useEffect(() => {
    waits.current = hasToWait;
    if (!hasToWait) goOn.current();
  }, [hasToWait]);

  const [question, setQuestion] = useState<UpdateQuestion>();
  const [shown, setShown] = useState<'downloading' | 'installed'>();
  /** In whole percent. */
  const [downloadProgress, setDownloadProgress] = useState(0);
  const running = useRef(false);
  const declined = useRef(false);

  function handleStatus(status: UpdateStatus) {
    console.log('Update status changed:', status);
    console.log(statusLines[status]);
    setShown(status === 'downloading' || status === 'installed' ? status : undefined);
  }

  async function ask(update: FoundUpdate): Promise<boolean> {
    const wanted = await new Promise<boolean>((answer) => setQuestion({ ...update, answer }));
    setQuestion(undefined);
    return wanted;
  }

  async function update() {
    handleStatus('checking');
    const found = await findUpdate();
    if (!found) return handleStatus('upToDate');
    // Who has declined is left in peace until the next start, whatever he comes back to.
    if (declined.current && !found.mandatory) return;
    declined.current = !(await ask(found));
    if (declined.current) return;

    setDownloadProgress(0);
    handleStatus('downloading');
    await downloadUpdate((share) => setDownloadProgress(Math.floor(share * 100)));
    // He may have put the bar away, and begun something that a restart would cost him.
    setShown(undefined);
    if (waits.current) await new Promise<void>((resolve) => (goOn.current = resolve));
    handleStatus('installed');
    await new Promise((resolve) => setTimeout(resolve, RESTART_DELAY_MS));
    console.log('🔄 Restarting app in 2 seconds...');
    await saveWaitingEdits();
    await restartApp();
  }

  const lookForUpdate = useEffectEvent(async () => {
    if (running.current) return;
    running.current = true;
    try {
      await update();
    } catch (error) {
      handleStatus('error');
      crashReporter.report('Newer code could not be brought in', error);
    } finally {
      running.current = false;
    }
  });

  useEffect(() => {
    lookForUpdate();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') lookForUpdate();
    });
    return () => subscription.remove();
  }, []);

  return { question, shown, downloadProgress, hide: () => setShown(undefined) };
}
