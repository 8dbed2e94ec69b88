import { AppRegistry } from 'react-native';
import { waitForSharedScript } from './sharedScript';

export function showRoot(name: string) {
  waitForSharedScript();
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
