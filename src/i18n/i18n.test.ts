/*
 * Tests the text engine as a whole and then the built-in tables. For the engine, each case runs
 * `start`, which sets the device language, the stored choice and the published bundles, loads the
 * module afresh and returns it with what it asked for and saved. The table tests need no engine:
 * they compare the Italian and English texts directly for repeated keys, differing placeholders
 * and empty texts.
 */
import en from './en';
import it from './it';
import { auctions } from './it/auctions';
import { browser } from './it/browser';
import { club } from './it/club';
import { italianOnly } from './it/italianOnly';
import { manager } from './it/manager';
import { players } from './it/players';
import { season } from './it/season';
import { shared } from './it/shared';
import { shell } from './it/shell';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * begin with `mock`, so these names must keep that prefix.
 */
const mockDevice = { languageCode: 'it' };
const mockTexts = new Map<string, string>();
const mockSetPageLanguage = jest.fn();

// Makes the real module load here even where a mock of it is set up.
jest.unmock('./start');
jest.mock('expo-localization', () => ({ getLocales: () => [mockDevice] }));
// The functions look up `mockTexts` when called, not when the factory runs, which may be before
// the constant exists.
jest.mock('@/platform/storage', () => ({
  storage: {
    getString: (key: string) => mockTexts.get(key),
    set: (key: string, value: string) => mockTexts.set(key, value),
  },
}));
jest.mock('@/platform/pageLanguage', () => ({
  setPageLanguage: (code: string) => mockSetPageLanguage(code),
}));

type Engine = typeof import('./index');

/**
 * What a start of the app finds. `stored` and `earlier` hold the same key in two places, the
 * synchronous storage and the asynchronous one. `bundles` maps a URL path to the texts published
 * there.
 */
interface Start {
  device?: string;
  stored?: string;
  earlier?: string;
  bundles?: Record<string, Record<string, string>>;
}

/** Loads the engine anew, as a start of the app does, and lets its background work finish. */
async function start({ device = 'it', stored, earlier, bundles = {} }: Start) {
  // Must come before the requires below, which would otherwise return the engine already loaded,
  // with the language of the case before.
  jest.resetModules();
  mockDevice.languageCode = device;
  mockTexts.clear();
  if (stored) mockTexts.set('@app_language', stored);
  // Required after the reset, so that this is the same instance the engine gets when it loads.
  const { asyncStorage } = require('@/platform/asyncStorage');
  await asyncStorage.clear();
  if (earlier) await asyncStorage.setItem('@app_language', earlier);
  const asked: string[] = [];
  // Answers by path alone, whatever the host. A path without a bundle gets status 503, so a case
  // with no bundles is one in which all services fail. It has to be in place before the engine
  // loads.
  global.fetch = jest.fn(async (url: string) => {
    const path = new URL(url).pathname;
    asked.push(path);
    const body = bundles[path];
    return { ok: !!body, status: body ? 200 : 503, text: async () => JSON.stringify(body ?? {}) };
  }) as unknown as typeof fetch;
  const engine = require('./index') as Engine;
  // Loading starts work that nobody here can await, such as the requests, so the test gives it 20
  // ms.
  await new Promise((resolve) => setTimeout(resolve, 20));
  // `saved` is a function so that it reads the storage when asked, also after a later change of
  // language.
  return { ...engine, asked, saved: () => mockTexts.get('@app_language') };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

// The stored choice beats the earlier one, and both beat the device. French is stored as 'fr'
// although there is no built-in table for it, and so reads in Italian.
test.each([
  [{ device: 'en' }, 'en', 'Back'],
  [{ device: 'it' }, 'it', 'Indietro'],
  [{ device: 'fr' }, 'fr', 'Indietro'],
  [{ device: 'it', stored: 'en' }, 'en', 'Back'],
  [{ device: 'it', earlier: 'en' }, 'en', 'Back'],
  [{ device: 'en', stored: 'it', earlier: 'en' }, 'it', 'Indietro'],
])('%j stores %s and reads "%s"', async (given, stored, text) => {
  const { translation, saved } = await start(given);
  expect(saved()).toBe(stored);
  expect(translation.t('back_button_label')).toBe(text);
});

// Only the '/main' bundle answers; '/game' fails with 503. The inserted '<sfida>' must come out
// unescaped, and a server text that is no key must come back whole, with its colon and full stops.
test('published texts replace and extend the built-in ones, and one failing service costs only its own', async () => {
  const { translation, serverText } = await start({
    bundles: { '/main/locales/it': { back_button_label: 'Torna', quest_1_title: 'La prima {{thing}}' } },
  });
  expect(translation.t('back_button_label')).toBe('Torna');
  expect(serverText('quest_1_title', { thing: '<sfida>' })).toBe('La prima <sfida>');
  expect(translation.t('login_label')).toBe('Login');
  expect(serverText('Premio: 5 crediti. Bravo!')).toBe('Premio: 5 crediti. Bravo!');
});

test('a language without a built-in table still gets the texts that only the Italian bundle holds', async () => {
  const { translation, serverText, asked } = await start({
    stored: 'fr',
    bundles: {
      '/game/locales/it': { quest_12_title: 'Dodici punti' },
      '/main/locales/fr': { login_label: 'Entrer' },
    },
  });
  // Sorted because the order of the requests does not matter, just that both services are asked
  // for French and for Italian.
  expect(asked.sort()).toEqual([
    '/game/locales/fr',
    '/game/locales/it',
    '/main/locales/fr',
    '/main/locales/it',
  ]);
  expect(serverText('quest_12_title')).toBe('Dodici punti');
  expect(translation.t('login_label')).toBe('Entrer');
});

test.each([
  ['en', 'en'],
  ['fr', 'it'],
])('a page with %s chosen says that its texts are in %s', async (stored, spoken) => {
  await start({ stored });
  // Looks at the last call because the mock is not cleared between cases and still holds the
  // earlier ones.
  expect(mockSetPageLanguage).toHaveBeenLastCalledWith(spoken);
});

test('a chosen language is kept for the next start', async () => {
  const { changeLanguage, translation, saved } = await start({ device: 'it' });
  await changeLanguage('en');
  expect(saved()).toBe('en');
  expect(translation.t('back_button_label')).toBe('Back');
});

// An empty string counts as a translation; just a missing key falls back to Italian.
test('a text without translation shows in Italian, an empty translation stays empty', async () => {
  const { translation } = await start({ stored: 'en', bundles: { '/main/locales/en': { and_label: '' } } });
  expect(translation.t('room_start_in')).toBe('Inizia in');
  expect(translation.t('and_label')).toBe('');
});

describe('the built-in texts', () => {
  /** Texts that the two languages word in their own way, with the reason. */
  const freelyTranslated = {
    auction_not_available_description: 'English names no creator',
    import_creators_strategy_text: 'English is a plain headline',
    renew_quendaro_3: 'English draws every amount alike',
    team_form_status: 'English puts no article before a club',
    team_probability: 'English puts no article before a club',
    team_results_vs: 'English puts no article before a club',
    team_value_comparison: 'English puts no article before a club',
  };

  // Lists the distinct placeholders and tags of a text, sorted, so that order and repetition do
  // not count: '{{n}} of <b>{{n}}</b>' gives '</b>', '<b>' and '{{n}}'. A text without marks makes
  // `match` return null, which becomes an empty set.
  const marksOf = (text: string) => [...new Set(text.match(/{{\w+}}|<\/?\w+\/?>/g))].sort();

  test('stand in one area each', () => {
    const areas = [shared, shell, players, auctions, season, browser, manager, club, italianOnly];
    const keys = areas.flatMap((area) => Object.keys(area));
    // Keeps each key whose first position is another one, thus the repeats. When areas are joined
    // by spreading, a repeated key would silently take the text of the later area.
    expect(keys.filter((key, position) => keys.indexOf(key) !== position)).toEqual([]);
  });

  test('carry the same placeholders and tags in both languages', () => {
    const italian: Record<string, string> = it;
    // An English key that Italian lacks is compared with an empty text, so it shows up here if it
    // carries marks.
    const different = Object.entries<string>(en)
      .filter(([key, text]) => marksOf(text).join() !== marksOf(italian[key] ?? '').join())
      .map(([key]) => key);
    // The exceptions are taken out at the end, so a failure names just the keys that still need an
    // answer.
    expect(different.filter((key) => !(key in freelyTranslated))).toEqual([]);
  });

  test('say something', () => {
    // A text counts as silent when it is blank or merely repeats its own key.
    const silent = [it, en]
      .flatMap((table) => Object.entries<string>(table))
      .filter(([key, text]) => !text.trim() || text === key);
    // English has no ending for one request.
    expect(silent.filter(([key]) => key !== 'singular_suffix')).toEqual([]);
  });
});
