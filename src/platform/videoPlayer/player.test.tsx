import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState, Platform } from 'react-native';
import { usePlayer } from './player';

let leavePage = () => {};
const page = { addListener: (_: 'blur', listener: () => void) => (leavePage = listener) };
const Page = ({ children }: PropsWithChildren) => (
  <NavigationContext value={page as never}>{children}</NavigationContext>
);

test('a video stops when its page is left, and on Android with the app', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const sent = jest.fn((message: string) => JSON.parse(message).func);
  renderHook(() => usePlayer({ videoId: 'v', playing: true }, sent), { wrapper: Page });
  expect(sent).not.toHaveBeenCalled();
  leavePage();
  // A glance at the notifications.
  for (const state of ['inactive', 'background'] as const) listen.mock.calls[0]?.[1](state);
  expect(sent.mock.results.map(({ value }) => value)).toEqual(['pauseVideo', 'pauseVideo']);
});
