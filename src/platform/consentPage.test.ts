/*
 * Plays the end of a consent page through a mocked `openAuthPage`, which returns the address that
 * the page ended at. An answer counts only with the `state` that `askConsent` put into the address
 * it opened.
 */
import { openAuthPage } from './authBrowser';
import { askConsent } from './consentPage';

jest.mock('./authBrowser');

const stateIn = (url: string) => new URL(url).searchParams.get('state');

// `%2B` and `%7C` must come back as `+` and `|`; the `state` is taken out of the answer.
test.each<[string, (url: string) => string | undefined, object | undefined]>([
  [
    'agreed to',
    (url) => `brivolo://?code=c&id_token=a.b%2Bc&user=apple%7C1&state=${stateIn(url)}`,
    { code: 'c', id_token: 'a.b+c', user: 'apple|1' },
  ],
  ['closed', () => undefined, undefined],
])('a consent page that is %s', async (_case, end, answer) => {
  jest.mocked(openAuthPage).mockImplementation(async (url) => end(url));
  expect(await askConsent('apple')).toEqual(answer);
});

test('nobody but the page that was asked can answer', async () => {
  const asked: string[] = [];
  jest.mocked(openAuthPage).mockImplementation(async (url) => {
    asked.push(url);
    // Both sign-ins get the first one's `state`: it fits the first, and is stale for the second,
    // which has drawn a new one.
    return `brivolo://?access_token=theirs&state=${stateIn(asked[0] ?? '')}`;
  });
  expect(await askConsent('google')).toEqual({ access_token: 'theirs' });
  await expect(askConsent('google')).rejects.toThrow();
  jest.mocked(openAuthPage).mockResolvedValue('brivolo://?access_token=theirs');
  await expect(askConsent('google')).rejects.toThrow();
});
