import { setStringAsync } from 'expo-clipboard';
import { Platform, Share } from 'react-native';
import { shareLink } from './shareLink';
import { shareLink as shareInBrowser } from './shareLink.web';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const invitation = { title: 'Invito', message: 'Partecipa', url: 'https://a.example/x' };
const abort = Object.assign(new Error('dismissed'), { name: 'AbortError' });

test.each([
  ['ios', { title: 'Invito', message: 'Partecipa', url: 'https://a.example/x' }],
  ['android', { title: 'Invito', message: 'Partecipa https://a.example/x' }],
] as const)('on %s the link reaches the other app', async (os, content) => {
  jest.replaceProperty(Platform, 'OS', os);
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('dismissed'));
  expect(await shareLink(invitation)).toBe('shown');
  expect(share).toHaveBeenCalledWith(content, { subject: 'Invito' });
});

test.each([
  ['shares', async () => {}, 'shown', 0],
  ['shares nothing after a dismissal', () => Promise.reject(abort), 'shown', 0],
  ['without a share sheet copies', undefined, 'copied', 1],
])('a browser that %s', async (_, share, outcome, copies) => {
  jest.mocked(setStringAsync).mockClear();
  Object.defineProperty(globalThis, 'navigator', { value: { share }, configurable: true });
  expect(await shareInBrowser(invitation)).toBe(outcome);
  expect(setStringAsync).toHaveBeenCalledTimes(copies);
});
