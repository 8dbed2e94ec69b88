import 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { App } from './src/app/App';
import { name } from './src/app/appName.json';
import { showRoot } from './src/platform/showRoot';

/** The kit's gallery stands at its own path, and only while somebody changes the app in a browser. */
function rootComponent() {
  if (__DEV__ && globalThis.location?.pathname === '/gallery') {
    return require('./src/gallery/Gallery').Gallery;
  }
  return App;
}

LogBox.ignoreAllLogs();
AppRegistry.registerComponent(name, rootComponent);
showRoot(name);
