import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { phone } from '@/components/testing/phone';
import { SignInScreen } from './SignInScreen';

jest.mock('@/platform/appleSignIn');
jest.mock('@/platform/googleSignIn');

type Props = ComponentProps<typeof SignInScreen>;

test('whoever turns to the registration is not held up by a login that hangs, nor told of its end', async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  let refuse = () => {};
  const refusal = new Promise<Answer>((resolve) => {
    refuse = () => resolve([500, { message: 'Manutenzione' }]);
  });
  const calls = serve(({ path }) => (path.endsWith('/login') ? refusal : [200, {}]));
  const navigation = { navigate: jest.fn(), goBack: jest.fn() } as unknown as Props['navigation'];
  const page = (type: 'login' | 'registration') => (
    <SignInScreen navigation={navigation} route={{ key: 'k', name: 'NewSignIn', params: { type } }} />
  );
  const { rerender } = render(page('login'), { wrapper: phone });
  fireEvent.changeText(screen.getByTestId('signin-email-input'), 'anna@brivolo.example');
  fireEvent.changeText(screen.getByTestId('signin-password-input'), 'segreta1');
  fireEvent.press(screen.getByTestId('signin-submit-btn'));
  await waitFor(() => expect(calls.some(({ path }) => path.endsWith('/login'))).toBe(true));
  expect(screen.queryByTestId('signin-submit-btn')).toBeNull();

  fireEvent.press(screen.getByTestId('signin-switch-btn'));
  rerender(page('registration'));
  screen.getByTestId('signin-submit-btn');
  await act(async () => refuse());
  expect(screen.queryByTestId('signin-error')).toBeNull();
  jest.restoreAllMocks();
});
