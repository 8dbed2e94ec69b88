import { settings } from '@/settings';
import type { ConsentProvider } from './consentPage';

const WINDOW_LOOK = 'width=440,height=640';
/** A page that was closed tells nobody. */
const LOOK_EVERY_MS = 300;

export function askConsent(provider: ConsentProvider): Promise<Record<string, string> | undefined> {
  const page = window.open(settings.consentUrl + provider, 'consent', WINDOW_LOOK);
  if (!page) return Promise.reject(new Error('The browser has blocked the window'));
  return new Promise((resolve) => {
    const onMessage = ({ source, data }: MessageEvent) => source === page && end(data);
    const watch = setInterval(() => page.closed && end(), LOOK_EVERY_MS);
    function end(answer?: Record<string, string>) {
      clearInterval(watch);
      window.removeEventListener('message', onMessage);
      page?.close();
      resolve(answer);
    }
    window.addEventListener('message', onMessage);
  });
}
