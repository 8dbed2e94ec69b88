/*
 * Keeps both live values flowing into the store for as long as the calling component is mounted.
 */
import { useEffect } from 'react';
import { listenBanner, listenInfoFormazione, unlistenBanner, unlistenInfoFormazione } from '../liveValues';

export function useLiveValues() {
  useEffect(() => {
    listenBanner();
    listenInfoFormazione();
    return () => {
      unlistenBanner();
      unlistenInfoFormazione();
    };
  }, []);
}
