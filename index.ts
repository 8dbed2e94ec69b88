import 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { App } from './src/app/App';
import { name } from './src/app/appName.json';
import { showRoot } from './src/platform/showRoot';

LogBox.ignoreAllLogs();
AppRegistry.registerComponent(name, () => App);
showRoot(name);
