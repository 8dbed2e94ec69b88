import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { saveWaitingEdits } from '@/api/unsavedEdits';
import { crashReporter } from '@/platform/crashReporter';
import { isTyping } from '@/platform/isTyping';
import { downloadUpdate, type FoundUpdate, findUpdate, restartApp } from '@/platform/updates';

const RESTART_DELAY_MS = 2000;

/** What the person sees of an update that he wants. */
export type UpdateStage = 'downloading' | 'installed';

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

/**
 * Looks for newer code whenever the app comes to the front, and brings it in if the person agrees. The restart waits as
 * long as it `hasToWait`; should the app end before that, its next start runs the new code.
 */
export function useCodeUpdates(hasToWait: boolean) {
  const [question, setQuestion] = useState<UpdateQuestion>();
  const [stage, setStage] = useState<UpdateStage>();
  /** In whole percent. */
  const [downloadProgress, setDownloadProgress] = useState(0);
  const running = useRef(false);
  const declined = useRef(false);

  function handleStatus(status: UpdateStatus) {
    console.log('Update status changed:', status);
    console.log(statusLines[status]);
    setStage(status === 'downloading' || status === 'installed' ? status : undefined);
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
    handleStatus('installed');
  }

  function fail(error: unknown) {
    handleStatus('error');
    crashReporter.report('Newer code could not be brought in', error);
  }

  const lookForUpdate = useEffectEvent(async () => {
    if (running.current || stage === 'installed') return;
    running.current = true;
    try {
      await update();
    } catch (error) {
      fail(error);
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

  const restart = useEffectEvent(async (isDue: () => boolean) => {
    console.log('🔄 Restarting app in 2 seconds...');
    await saveWaitingEdits();
    if (isDue()) await restartApp().catch(fail);
  });

  useEffect(() => {
    if (stage !== 'installed' || hasToWait) return;
    let isDue = true;
    const timer = setInterval(() => {
      if (isTyping()) return;
      clearInterval(timer);
      restart(() => isDue);
    }, RESTART_DELAY_MS);
    return () => {
      isDue = false;
      clearInterval(timer);
    };
  }, [stage, hasToWait]);

  return { question, stage, downloadProgress };
}
