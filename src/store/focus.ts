import type { Dispatch } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { AppState, Platform } from 'react-native';

/**
 * Tells the query layer when the app is in front, so that polling can pause while it is not. A browser also says
 * when the network is back; phones have no such event.
 */
export function listenToFocus(dispatch: Dispatch): void {
  if (Platform.OS === 'web') {
    setupListeners(dispatch);
    return;
  }
  setupListeners(dispatch, (_dispatch, { onFocus, onFocusLost }) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') dispatch(onFocus());
      // "inactive" is a glance at the notifications: not worth a pause.
      if (state === 'background') dispatch(onFocusLost());
    });
    return () => subscription.remove();
  });
}
