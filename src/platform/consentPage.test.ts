import { openAuthPage } from './authBrowser';
import { askConsent } from './consentPage';

jest.mock('./authBrowser');

test.each([
  ['brivolo://?code=c&id_token=a.b%2Bc&user=apple%7C1', { code: 'c', id_token: 'a.b+c', user: 'apple|1' }],
  [undefined, undefined],
])('a consent page that ends at %s answers %j', async (endedAt, answer) => {
  jest.mocked(openAuthPage).mockResolvedValue(endedAt);
  expect(await askConsent('apple')).toEqual(answer);
});
