import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { run } from './programs';

/** The first one has no windows of its own, and is a third faster. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

function findProgram(name: string): string | undefined {
  const folders: string[] = process.env.PATH?.split(path.delimiter) ?? [];
  const places = folders.map((folder) => path.join(folder, name));
  return places.find((place) => {
    try {
      accessSync(place, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** `BROWSER_PATH` names another one than the Chromium or Chrome on PATH. */
export function findBrowser(): string | undefined {
  const { BROWSER_PATH } = process.env;
  if (BROWSER_PATH) return BROWSER_PATH;
  for (const name of names) {
    const place = findProgram(name);
    if (place) return place;
  }
  const downloaded = chromium.executablePath();
  return existsSync(downloaded) ? downloaded : undefined;
}

async function installFromDebian() {
  if (process.getuid?.() !== 0 || !findProgram('apt-get')) return;
  const settings = { DEBIAN_FRONTEND: 'noninteractive' };
  await run(['apt-get', 'update'], { settings });
  for (const name of ['chromium-headless-shell', 'chromium']) {
    if ((await run(['apt-get', 'install', '-y', name], { settings })).succeeded) return;
  }
}

/** The installers' own messages stay unprinted: they name package servers. */
async function findOrInstall(): Promise<string> {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing a browser …');
  await installFromDebian();
  if (!findBrowser()) await run(['playwright', 'install', 'chromium']);
  const installed = findBrowser();
  if (installed) return installed;
  throw new Error(
    'No browser was found, and none could be installed. Install Chromium or Chrome, or name one in BROWSER_PATH.',
  );
}

let needed: Promise<string> | undefined;

/** The path of a browser, which is installed when none is found. */
export function needBrowser(): Promise<string> {
  needed ??= findOrInstall();
  return needed;
}
