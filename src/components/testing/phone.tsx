/*
 * Wraps what a test renders in the app's own store and in fixed safe area insets.
 */
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/store/store';

/**
 * `useSafeAreaInsets` throws without a context value, even where nothing is covered.
 */
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What stands around every part of the app. */
export const phone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={insets}>
    <Provider store={store}>{children}</Provider>
  </SafeAreaInsetsContext>
);
