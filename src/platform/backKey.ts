import { BackHandler } from 'react-native';

/** Calls the newest listener alone when the person asks to go back; returns what ends the listening. */
export function listenToBackKey(onBack: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
}
