import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, TextInput } from 'react-native';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import * as updates from '@/platform/updates';
import { CodePushManager } from './CodePushManager';

jest.mock('@/platform/updates');
const { findUpdate, downloadUpdate, restartApp } = jest.mocked(updates);

async function press(text: string) {
  await act(async () => void fireEvent.press(screen.getByText(text)));
  // iOS tells when the question's window has gone; here nobody does.
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

async function offer(update: updates.FoundUpdate) {
  findUpdate.mockResolvedValue(update);
  render(<CodePushManager />);
  await act(async () => {});
}

const percent = () => screen.getByRole('progressbar').props['aria-valuenow'];

beforeEach(() => {
  jest.clearAllMocks();
  restartApp.mockResolvedValue();
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});

test('a mandatory update cannot be declined, shows its progress and restarts the app after two seconds', async () => {
  let arrive = () => {};
  downloadUpdate.mockImplementation((onProgress) => {
    onProgress(999_999 / 1_000_000);
    return new Promise((resolve) => (arrive = resolve));
  });
  await offer({ mandatory: true });
  expect(screen.queryByText('Ignora')).toBeNull();
  await press('Aggiorna');
  expect(percent()).toBe(99);

  await act(async () => arrive());
  screen.getByText(translation.t('app_relaunch_label'));
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(restartApp).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('a mandatory update waits while a form holds something unsaved', async () => {
  const form = render(<Dialog open isChanged />);
  await offer({ mandatory: true });
  expect(screen.queryByText('Aggiorna')).toBeNull();
  await act(async () => form.rerender(<Dialog open />));
  // Over the form, where an iPhone can show it.
  form.getByText('Aggiorna');
});

test('a downloaded update waits for a form that was begun meanwhile, and for whoever types', async () => {
  let arrive = () => {};
  downloadUpdate.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const typing = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  await offer({ mandatory: false });
  await press('Aggiorna');
  const form = render(<Dialog open isChanged />);
  await act(async () => arrive());
  const wait = () => act(() => jest.advanceTimersByTimeAsync(2000));
  await wait();
  form.rerender(<Dialog open />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // He begins another one just before the end.
  form.rerender(<Dialog open isChanged />);
  await wait();
  form.rerender(<Dialog open />);
  typing.mockReturnValue({} as never);
  await wait();
  expect(restartApp).not.toHaveBeenCalled();
  typing.mockReturnValue(null as never);
  await wait();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('a declined update downloads nothing and is not offered again; one that is mandatory is', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await offer({ mandatory: false });
  await press('Ignora');
  const comeBack = () =>
    act(async () => {
      for (const [type, listener] of listen.mock.calls) if (type === 'change') listener('active');
    });
  await comeBack();
  expect(findUpdate).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Aggiorna')).toBeNull();
  expect(downloadUpdate).not.toHaveBeenCalled();

  findUpdate.mockResolvedValue({ mandatory: true });
  await comeBack();
  screen.getByText('Aggiorna');
});

test('an update that fails leaves nothing on the screen', async () => {
  let breakOff = () => {};
  downloadUpdate.mockReturnValue(
    new Promise((_, reject) => (breakOff = () => reject(new Error('Connection lost')))),
  );
  await offer({ mandatory: false });
  await press('Aggiorna');
  expect(percent()).toBe(0);
  await act(async () => breakOff());
  expect(screen.queryByRole('progressbar')).toBeNull();
});
