import { runCommand } from './lib/command';
import { exportWebApp } from './lib/exportWebApp';

const folder = 'dist/release';

runCommand(async () => {
  console.log('Building the web app …');
  // Other builds leave the settings of a release alone.
  const { succeeded, output } = await exportWebApp(folder, { EXPO_NO_DOTENV: '0' });
  console.log(succeeded ? `The page and its files are in ${folder}/` : output);
  return succeeded ? 0 : 1;
});
