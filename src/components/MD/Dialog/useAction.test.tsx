/*
 * Runs the hook under a stub page, has its action refused and checks which place tells the reason:
 * the hook's own `failure` or the snackbar in the real store. `refuseAfter` holds the shared
 * steps, and the callback it takes changes the scene while the action is still running. Both tests
 * use one store, so the user and the snackbar are set anew before each.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { GameRefusal } from '@/api/game/refusal';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { type AuthUser, setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { useAction } from './useAction';

const snackbar = () => store.getState().appGeneral.showSnackbar;

/** Asks for something on a page, and has it refused after `meanwhile`. */
async function refuseAfter(meanwhile: (page: { leave(): void; close(): void }) => void) {
  // Read through the stub at the moment of the refusal, so `leave` takes effect without another
  // render.
  let isFocused = true;
  const page = { isFocused: () => isFocused } as NavigationProp<ParamListBase>;
  const { result, unmount } = renderHook(useAction, {
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationContext value={page}>{children}</NavigationContext>
    ),
  });
  let refuse = () => {};
  // A promise runs its executor at once, so `refuse` already rejects `reply` when the action
  // starts.
  const reply = new Promise((_, reject) => (refuse = () => reject(new GameRefusal('Troppo tardi'))));
  let outcome: Promise<boolean> | undefined;
  act(() => {
    outcome = result.current.run(() => reply);
  });
  expect(result.current.running).toBe(true);
  meanwhile({
    leave: () => {
      isFocused = false;
    },
    close: unmount,
  });
  // The async `act` lets the hook finish handling the rejection, so its state is up to date below.
  await act(async () => refuse());
  expect(await outcome).toBe(false);
  // After an unmount this is still the value of the last render, so the cases that close the page
  // look at the snackbar alone.
  return result.current.failure;
}

beforeEach(() => {
  store.dispatch(setUser({ user: { uid: 'first' } as AuthUser }));
  store.dispatch(setShowSnackbar(false));
});

test('a refusal is told where the person asked as long as he is there, else in the snackbar, and once', async () => {
  expect(await refuseAfter(() => {})).toBe('Troppo tardi');
  expect(snackbar()).toBe(false);

  expect(await refuseAfter(({ leave }) => leave())).toBeUndefined();
  expect(snackbar()).toMatchObject({ message: 'Troppo tardi', failed: true });
  // Left standing, this message would satisfy the next expectation even if nothing were told.
  store.dispatch(setShowSnackbar(false));

  await refuseAfter(({ close }) => close());
  expect(snackbar()).toMatchObject({ message: 'Troppo tardi', failed: true });
});

test('nobody hears of what somebody else was refused who has signed out since', async () => {
  // The action starts under 'first' and is refused under 'second'. `orTell` compares the two and
  // keeps silent.
  await refuseAfter(({ close }) => {
    close();
    store.dispatch(setUser({ user: { uid: 'second' } as AuthUser }));
  });
  expect(snackbar()).toBe(false);
});
