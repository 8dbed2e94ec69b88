import { Linking } from 'react-native';

/** Opens the app's page in the system's settings. Rejects where there is none, as in a browser. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}
