/*
 * Checks what links do from end to end: a link or pasted text goes in, and the tests look at
 * storage, requests, the console, crash reports and the snackbar. The link code itself is real;
 * the network, the opener of outside addresses and the reporter are replaced. Each test sets the
 * reply of the smart link service through one shared variable, which is put back before the next
 * test. The store is not put back, so tests that read the snackbar clear it themselves.
 */
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import * as opener from '@/platform/openExternalLink';
import { settings } from '@/settings';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { handleDeepLink } from './handleDeepLink';
import { followSmartLink, handleSmartLink } from './handleSmartLink';
import { openLink } from './openLink';
import { processReferral } from './processReferral';
import { smartLinkIn } from './smartLinkIn';

// Jest lifts this above the imports, so `openLink` already receives the replaced module and no
// address leaves the test.
jest.mock('@/platform/openExternalLink');

/**
 * Gets its implementation before each test, as that one depends on the reply of the moment.
 */
const fetchMock = jest.spyOn(globalThis, 'fetch');
const warn = jest.spyOn(console, 'warn').mockImplementation();
/**
 * Silenced here once: clearing the mocks between tests forgets their calls but keeps these
 * implementations.
 */
const report = jest.spyOn(crashReporter, 'report').mockImplementation();
const log = jest.spyOn(console, 'log').mockImplementation();

const SMART_LINK_URL = `${settings.serverlessUrl}production/smart-link/get-data`;
/**
 * A function and not a Response, because the body of a Response can be read only once and a test
 * may ask several times.
 */
let smartLinkReply: () => Response;

/**
 * The parsed JSON bodies of the requests whose address ends in the path, in the order of sending.
 */
function sent(path: string) {
  return fetchMock.mock.calls
    .filter(([url]) => String(url).endsWith(path))
    .map(([, init]) => JSON.parse(String(init?.body)));
}
/**
 * Tracking goes out as ordinary requests, so the recorded codes are read from their bodies. Other
 * events are left out.
 */
const recordedReferrals = () =>
  sent('production/message')
    .filter(({ event }) => event === 'app_aperta_tramite_referral')
    .map(({ props }) => props.referral);

beforeEach(async () => {
  // The first referral is kept for good, so one left by an earlier test would block those of the
  // next.
  await asyncStorage.clear();
  jest.clearAllMocks();
  smartLinkReply = () => new Response('{}');
  // Looks up `smartLinkReply` at each request, so a test can change the reply midway. Other
  // addresses get an empty object.
  fetchMock.mockImplementation(async (url) =>
    url === SMART_LINK_URL ? smartLinkReply() : new Response('{}'),
  );
});

describe('links of the app’s scheme', () => {
  // Follows how the query is cut: at each '&', then at '='. So 'a=b' leaves 'a', a repeated name
  // keeps its last value, and a second '?' ends the query. The last row has a broken percent
  // sequence: decoding throws, and nothing is stored.
  test.each([
    ['brivolo://refer?ref=ABC', 'ABC'],
    ['brivolo://refer/?x=1&ref=ABC', 'ABC'],
    ['brivolo://refer?ref=A%20B', 'A B'],
    ['brivolo://refer?ref=a=b', 'a'],
    ['brivolo://refer?ref=first&ref=second', 'second'],
    ['brivolo://refer?ref=ABC?ref=XYZ', 'ABC'],
    ['brivolo://refer?ref', null],
    ['brivolo://refer', null],
    ['brivolo://refer?ref=%E0%A4%A', null],
  ])('%s leaves the referral %s', async (link, code) => {
    await handleDeepLink(link);
    expect(await asyncStorage.getItem('ref_2024')).toBe(code);
    expect(recordedReferrals()).toEqual(code === null ? [] : [code]);
    // These paths are known even where the code is missing or unreadable, so none counts as
    // unhandled.
    expect(warn).not.toHaveBeenCalled();
  });

  // An empty id or link must end before any request is made.
  test.each([
    ['brivolo://smart-link?id=5e-af', [{ id: '5e-af' }]],
    ['brivolo://smart-link/?id=5e-af', [{ id: '5e-af' }]],
    ['brivolo://smart-link?id=', []],
    ['', []],
    [null, []],
  ])('%s asks for the smart links %j', async (link, requests) => {
    await handleDeepLink(link);
    expect(sent('get-data')).toEqual(requests);
  });

  test('an invitation that cannot be looked up says so to whoever has tapped it', async () => {
    // Cleared by hand, since the store lives on from test to test.
    store.dispatch(setShowSnackbar(false));
    await handleDeepLink('brivolo://smart-link?id=5e-af');
    // The default reply carries no data, so the link stands for nothing. That is no failure, and
    // the person is told nothing.
    expect(store.getState().appGeneral.showSnackbar).toBe(false);
    smartLinkReply = () => new Response('', { status: 500 });
    await handleDeepLink('brivolo://smart-link?id=5e-af');
    expect(store.getState().appGeneral.showSnackbar).toMatchObject({ failed: true });
    // Only the refused request is reported; the first link adds no report.
    expect(report).toHaveBeenCalledTimes(1);
  });

  // Paths are compared exactly, so capitals do not match, and 'constructor' finds no inherited
  // member. Without a path, the log must stop before '?' or '#', since sign-in codes come back
  // there; links with a path are logged whole.
  test.each([
    ['brivolo://REFER?ref=ABC', 'brivolo://REFER?ref=ABC'],
    ['brivolo://constructor?ref=ABC', 'brivolo://constructor?ref=ABC'],
    ['altro://refer?ref=ABC', 'altro://refer?ref=ABC'],
    ['brivolo://', 'brivolo://'],
    ['brivolo://?code=secret&state=s', 'brivolo://'],
    ['brivolo:///?code=secret', 'brivolo:///'],
    ['brivolo://#id_token=secret', 'brivolo://'],
    ['https://app.example.com/?code=secret', 'https://app.example.com/'],
  ])('%s is unhandled and logged as %s', async (link, logged) => {
    await handleDeepLink(link);
    expect(warn.mock.calls).toEqual([['Unhandled deep link:', logged]]);
    expect(await asyncStorage.getItem('ref_2024')).toBeNull();
  });
});

describe('the first referral', () => {
  // The codes come by three ways, yet all pass through the one queue in `processReferral`.
  test('stays for good and is recorded once, also when several codes arrive together', async () => {
    smartLinkReply = () => new Response(JSON.stringify({ data: { ref: 'THREE' } }));
    await Promise.all([
      processReferral('ONE'),
      handleDeepLink('brivolo://refer?ref=TWO'),
      handleSmartLink('5e-af'),
    ]);
    await processReferral('FOUR');
    // Compares the record with what is stored instead of naming the winner. A second entry or
    // another code would fail it.
    expect(recordedReferrals()).toEqual([await asyncStorage.getItem('ref_2024')]);
  });

  test('that could not be stored leaves the place to the next', async () => {
    // Hits just the next write, which is that of 'LOST' because it queued first. Its failure must
    // not break the queue: 'KEPT' then finds the place still empty.
    jest.mocked(asyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
    await Promise.all([processReferral('LOST'), processReferral('KEPT')]);
    expect(report).toHaveBeenCalledTimes(1);
    expect(recordedReferrals()).toEqual(['KEPT']);
  });
});

describe('smart links', () => {
  // Reads the four keys together; a key that was never written gives null.
  const pending = async () =>
    Object.fromEntries(await asyncStorage.multiGet(['ref_2024', 'friend', 'redirect', 'league']));

  test('leave each action that they carry where the home screen looks for it', async () => {
    // The friend and the league are stored as JSON, the redirect as plain text. That is why 42
    // becomes '42' here, while the text b7-c1 below keeps its quotes.
    const data = { ref: 'ABC', user_id: 'u-7', id: 'invitation-1', league_id: 42, url: 'https://x.example' };
    smartLinkReply = () => new Response(JSON.stringify({ data }));
    await handleSmartLink('5e-af');
    expect(await pending()).toEqual({
      ref_2024: 'ABC',
      friend: '{"user_id":"u-7"}',
      redirect: 'invitation-1',
      league: '42',
    });
    // Just the kinds may appear in the console, not their values.
    expect(log.mock.calls).toEqual([['Data successfully stored:', 'ref, user_id, id, league_id']]);

    // An empty user_id counts as absent, so the friend from the first link stays while redirect
    // and league are replaced.
    smartLinkReply = () => new Response('{"data":{"id":"invitation-2","league_id":"b7-c1","user_id":""}}');
    await handleSmartLink('5e-b0');
    expect(await pending()).toMatchObject({
      friend: '{"user_id":"u-7"}',
      redirect: 'invitation-2',
      league: '"b7-c1"',
    });
  });

  // The number is how many reports are due: a reply without data is a valid answer and gives none.
  test.each([
    ['refused', () => new Response('{"message":"no"}', { status: 500 }), 1],
    ['unreadable', () => new Response('<html>'), 1],
    ['without data', () => new Response('{}'), 0],
  ])('with a reply that is %s leave everything as it was', async (_case, reply, errors) => {
    await asyncStorage.setItem('redirect', 'invitation-1');
    smartLinkReply = reply;
    await handleSmartLink('5e-af');
    expect(await pending()).toEqual({ ref_2024: null, friend: null, redirect: 'invitation-1', league: null });
    expect(report).toHaveBeenCalledTimes(errors);
  });

  // False means that there is nothing to follow, by a 404 or by data without any action. Any other
  // refusal has to reject, so that callers can tell the two apart.
  test('that stand for nothing are told from those that could not be read', async () => {
    smartLinkReply = () => new Response('{"message":"No such link"}', { status: 404 });
    expect(await followSmartLink('5e-af')).toBe(false);
    smartLinkReply = () => new Response('{"data":{}}');
    expect(await followSmartLink('5e-af')).toBe(false);
    smartLinkReply = () => new Response('', { status: 500 });
    await expect(followSmartLink('5e-af')).rejects.toThrow();
    smartLinkReply = () => new Response('{"data":{"id":"invitation-1"}}');
    expect(await followSmartLink('5e-af')).toBe(true);
  });

  test('stop at an action that cannot be stored, without failing', async () => {
    smartLinkReply = () => new Response('{"data":{"user_id":"u-7","id":"invitation-1"}}');
    // The friend is written before the redirect, so the failing write is the friend's and the
    // redirect is not tried.
    jest.mocked(asyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
    await handleSmartLink('5e-af');
    expect(await pending()).toMatchObject({ friend: null, redirect: null });
    expect(report).toHaveBeenCalledTimes(1);
  });
});

const site = `${settings.appSiteUrl}/app/`;

// An id runs over digits, a to f and hyphens, in lower case, and must follow the address directly.
// So 5eAF ends at 5e, AF5e gives nothing, and an address followed by a space is passed over for
// the next.
test.each([
  [`Entra! ${site}5e-af, ti aspettiamo`, '5e-af'],
  [`${site} e poi ${site}5e-af`, '5e-af'],
  [`${site}5eAF`, '5e'],
  [`${site}AF5e`, undefined],
  ['https://altrove.example/app/5e-af', undefined],
  ['5e-af', undefined],
  ['', undefined],
])('in the pasted text %j the invitation is %s', (text, id) => {
  expect(smartLinkIn(text)).toBe(id);
});

// Schemes that could start other apps are refused, the app's own included, and so is an address
// with a space in front.
test.each([
  ['https://creator.example/guida', true],
  ['HTTP://creator.example', true],
  ['mailto:supporto@brivolo.example', true],
  ['javascript:alert(1)', false],
  ['brivolo://smart-link?id=5e-af', false],
  ['intent://pay#Intent;scheme=https;end', false],
  ['tel:+39000', false],
  [' https://creator.example', false],
  ['', false],
])('the address %j is opened: %p', async (address, opens) => {
  store.dispatch(setShowSnackbar(false));
  await openLink(address);
  expect(jest.mocked(opener.openExternalLink).mock.calls).toEqual(opens ? [[address]] : []);
  // Exactly one of the two happens: the address is opened or the person reads of the failure.
  expect(Boolean(store.getState().appGeneral.showSnackbar)).toBe(!opens);
});
