import { useWindowDimensions } from 'react-native';

const phone = { isXS: true, isSM: true, isMD: true, isLG: true, isXL: true, isBrowser: false };

/** The window's size, and flags that are those of a phone wherever the app runs. */
export function useViewport() {
  const { width, height } = useWindowDimensions();
  return { width, height, ...phone };
}
