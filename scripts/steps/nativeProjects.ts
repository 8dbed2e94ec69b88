/*
 * Checks that Expo can generate the Android and iOS projects from the app's sources. These are
 * copied into a temporary folder, where the prebuild runs, so the generated projects stay out of
 * the working folder. Afterwards the start file of each system must contain the app's registered
 * name.
 */
import { cpSync, readdirSync, readFileSync, symlinkSync } from 'node:fs';
import path from 'node:path';
import { name as registeredName } from '../../src/app/appName.json';
import { runExpo } from '../lib/expo';
import type { Outcome } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';

const sources = ['app.config.ts', 'package.json', 'plugins', 'src'];

function namesTheApp(folder: string, fileName: string): boolean {
  // Searched by file name at any depth, as the folders above it can differ. A file that is not
  // found counts as one that lacks the name.
  const file = readdirSync(folder, { recursive: true, encoding: 'utf8' }).find(
    (entry) => path.basename(entry) === fileName,
  );
  return file !== undefined && readFileSync(path.join(folder, file), 'utf8').includes(`"${registeredName}"`);
}

/** Generates both native projects from the configuration alone, as a release does. */
export async function nativeProjects(): Promise<Outcome> {
  const folder = temporaryFolder();
  for (const source of sources) cpSync(source, path.join(folder, source), { recursive: true });
  // A link spares copying the packages, and deleting the temporary folder later removes the link,
  // not what it points to.
  symlinkSync(path.resolve('node_modules'), path.join(folder, 'node_modules'));

  const { succeeded, output } = await runExpo(['prebuild', '--no-install'], { folder });
  // So it speaks of settings that a package which is missing would have to carry out.
  if (!succeeded || output.includes('» ')) return { succeeded: false, output };
  if (!namesTheApp(path.join(folder, 'android'), 'MainActivity.kt')) {
    return { succeeded: false, output: `${output}\nMainActivity does not start "${registeredName}"` };
  }
  if (!namesTheApp(path.join(folder, 'ios'), 'AppDelegate.swift')) {
    return { succeeded: false, output: `${output}\nAppDelegate does not start "${registeredName}"` };
  }
  return { succeeded, output };
}
