import { AppState } from 'react-native';

/** Calls the listener whenever the app may be about to end: the system gives no other notice. */
export function onAppLeave(listener: () => void): void {
  // "inactive" is a glance at the notifications.
  AppState.addEventListener('change', (state) => {
    if (state === 'background') listener();
  });
}
