import { AppRegistry } from 'react-native';

export function showRoot(name: string) {
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
