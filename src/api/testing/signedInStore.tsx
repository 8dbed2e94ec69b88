import { act } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '../resetQueryCaches';
import { clientStore } from './clientStore';

/** Gives each test of a file a store of its own in which somebody is signed in, and hands it to hooks. */
export function eachTestSignedIn() {
  const signedIn = {
    store: clientStore('bearer'),
    wrapper: ({ children }: PropsWithChildren) => <Provider store={signedIn.store}>{children}</Provider>,
  };
  beforeEach(() => {
    signedIn.store = clientStore('bearer');
  });
  afterEach(async () => {
    await act(async () => resetQueryCaches(signedIn.store.dispatch));
    jest.restoreAllMocks();
  });
  return signedIn;
}
