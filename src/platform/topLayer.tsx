import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { InTopWindow } from './windowRoom';

/** Draws over everything, open windows included. No window opens out of it. */
export function TopLayer({ children }: { children: ReactNode }) {
  if (Platform.OS !== 'ios') return <InTopWindow>{children}</InTopWindow>;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
