/*
 * Opens the provider's page in a window of its own and waits for it to post its answer. The
 * promise resolves with the answer that brings back the question's `state`, or with undefined once
 * the window is seen to be closed.
 */
import type { ConsentAnswers } from './consentPage';
import { consentQuestion } from './consentQuestion';

const WINDOW_LOOK = 'width=440,height=640';
/** A window that was closed tells nobody. */
const LOOK_EVERY_MS = 300;

export function askConsent<Provider extends keyof ConsentAnswers>(
  provider: Provider,
): Promise<ConsentAnswers[Provider] | undefined> {
  const question = consentQuestion(provider);
  const { origin } = new URL(question.url);
  // Nothing is awaited before this: browsers tend to block windows that do not directly follow a
  // press.
  const page = window.open(question.url, 'consent', WINDOW_LOOK);
  if (!page) return Promise.reject(new Error('The browser has blocked the window'));
  return new Promise((resolve) => {
    function onMessage(message: MessageEvent) {
      // The window may show another site by now.
      if (message.source !== page || message.origin !== origin) return;
      // A message without data has no `state` either, and the waiting goes on.
      const { state, ...answer } = message.data ?? {};
      if (state === question.state) end(answer);
    }
    const watch = setInterval(() => page.closed && end(), LOOK_EVERY_MS);
    function end(answer?: ConsentAnswers[Provider]) {
      clearInterval(watch);
      window.removeEventListener('message', onMessage);
      page?.close();
      resolve(answer);
    }
    window.addEventListener('message', onMessage);
  });
}
