/*
 * Exports the app's JavaScript for phones through Expo, and finds the script of one system in the
 * folder that comes out.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { System } from '../../phone/nativeModules';
import { SERVICES } from '../../phone/network';
import { runExpo } from './expo';

export const systems: readonly System[] = ['android', 'ios'];

/** The app as phones get it, for `phone/`, which reads its code as a text. */
export function exportPhoneApp(folder: string, wanted: readonly System[]) {
  const platforms = wanted.flatMap((system) => ['--platform', system]);
  return runExpo(
    ['export', ...platforms, '--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder],
    { settings: { PHONE_IN_NODE: '1', EXPO_PUBLIC_SANDBOX_URL: SERVICES } },
  );
}

export function bundleOf(folder: string, system: System): string {
  const scripts = path.join(folder, '_expo/static/js', system);
  // The script is found by its ending, since its full name is not known here; a source map, ending
  // in ".js.map", does not match. Without a match the folder's own path comes back.
  return path.join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '');
}
