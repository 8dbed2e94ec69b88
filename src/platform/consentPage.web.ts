import { settings } from '@/settings';
import type { ConsentAnswers } from './consentPage';

const WINDOW_LOOK = 'width=440,height=640';
/** A window that was closed tells nobody. */
const LOOK_EVERY_MS = 300;

export function askConsent<Provider extends keyof ConsentAnswers>(
  provider: Provider,
): Promise<ConsentAnswers[Provider] | undefined> {
  const page = window.open(settings.consentUrl + provider, 'consent', WINDOW_LOOK);
  if (!page) return Promise.reject(new Error('The browser has blocked the window'));
  return new Promise((resolve) => {
    const onMessage = ({ source, data }: MessageEvent) => source === page && end(data);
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
