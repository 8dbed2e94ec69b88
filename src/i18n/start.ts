import { requestJson } from '@/platform/http';
import { settings } from '@/settings';

export const reportLanguage = (stored: string | undefined) => console.log('setLanguage', stored);

/** Hands over the texts that each service publishes in a language, as they come. */
export function readPublishedTexts(code: string, add: (texts: Record<string, unknown>) => void) {
  for (const root of [settings.mainApiUrl, settings.gameApiUrl]) {
    requestJson<Record<string, unknown>>(`${root}locales/${code}`)
      .then(add)
      .catch((error) => console.log('Errore nel caricamento delle risorse:', error));
  }
}
