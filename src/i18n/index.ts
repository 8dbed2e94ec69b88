import { getLocales } from 'expo-localization';
import { createInstance, type i18n } from 'i18next';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { setPageLanguage } from '@/platform/pageLanguage';
import { storage } from '@/platform/storage';
import en from './en';
import it from './it';
import { readPublishedTexts, reportLanguage } from './start';

export { RichText } from './RichText';

export const LANGUAGE_KEY = '@app_language';

const NAMESPACE = 'translation';
const builtIn = { it, en };

export type TextKey = keyof typeof it;
type Values = Record<string, unknown>;

/** The library's own typing of keys would take seconds of every type check. */
interface Translation extends Omit<i18n, 't'> {
  t(key: TextKey, values?: Values): string;
}

export const translation: Translation = createInstance();

const storedLanguage = storage.getString(LANGUAGE_KEY);
reportLanguage(storedLanguage);

/** The device's own code is stored as it is ("fr"), so that a bundle of that language is found later. */
const language = storedLanguage || (getLocales()[0]?.languageCode ?? 'it');
if (!storedLanguage) storage.set(LANGUAGE_KEY, language);

// Not always the chosen one: without a table of its own a language shows the Italian texts.
translation.on('languageChanged', () => setPageLanguage(translation.resolvedLanguage ?? 'it'));
translation.init({
  resources: { it: { [NAMESPACE]: it }, en: { [NAMESPACE]: en } },
  lng: storedLanguage || (language === 'en' ? 'en' : 'it'),
  fallbackLng: 'it',
  interpolation: { escapeValue: false },
  // The game sends whole sentences in place of keys: a colon or full stop in them means nothing.
  keySeparator: false,
  nsSeparator: false,
  showSupportNotice: false,
  initAsync: false,
});

if (!storedLanguage) restoreEarlierLanguage();
loadBundles(language);

/** Versions before the synchronous store kept the language in the asynchronous one. */
async function restoreEarlierLanguage() {
  try {
    const earlier = await asyncStorage.getItem(LANGUAGE_KEY);
    if (!earlier) return;
    storage.set(LANGUAGE_KEY, earlier);
    await translation.changeLanguage(earlier);
  } catch (error) {
    console.log('Errore nel caricamento della lingua:', error);
  }
}

/**
 * Lays the texts that the services publish over the built-in ones. Some texts of the game exist only
 * there and fall back to Italian, so a language without a built-in table needs the Italian ones too.
 */
function loadBundles(code: string) {
  const codes = code in builtIn ? [code] : [code, 'it'];
  for (const bundle of codes) {
    readPublishedTexts(bundle, (texts) =>
      translation.addResourceBundle(bundle, NAMESPACE, texts, true, true),
    );
  }
}

/** For what a service sent: the text of a key, or the words themselves when they are no key. */
export function serverText(keyOrWords: string, values?: Values) {
  return translation.t(keyOrWords as TextKey, values);
}

/** Texts that modules looked up at load keep the old language: the caller restarts the app. */
export async function changeLanguage(code: string) {
  try {
    storage.set(LANGUAGE_KEY, code);
    await translation.changeLanguage(code);
  } catch (error) {
    crashReporter.report('The language could not be kept', error);
  }
}
