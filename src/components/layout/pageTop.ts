import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Set where something else already keeps a page free of the status bar. Its dialogs still need the screen's own inset. */
export const PageTop = createContext<number | undefined>(undefined);

/** How much of the page the status bar covers, in px. */
export function usePageTop(): number {
  const { top } = useSafeAreaInsets();
  return useContext(PageTop) ?? top;
}
