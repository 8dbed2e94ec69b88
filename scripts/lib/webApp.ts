import { readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { exportWebApp } from './exportWebApp';
import type { Outcome } from './programs';

export const webFolder = path.resolve('dist/web');

/** Tells which settings are in the last build; its time is that build's start. */
const record = path.join(webFolder, 'built-with.json');

const notInTheApp = new Set([
  ...['.ci', '.expo', '.git', 'android', 'bench', 'dist', 'docs', 'e2e', 'ios', 'node_modules'],
  ...['phone', 'sandbox', 'scripts', 'test-results'],
]);

/** A folder's own time changes when a file in it comes or goes. */
function lastChange(entry: string): number {
  const stats = statSync(entry, { throwIfNoEntry: false });
  if (!stats?.isDirectory()) return stats?.mtimeMs ?? 0;
  const inside = readdirSync(entry).map((name) => lastChange(path.join(entry, name)));
  return Math.max(stats.mtimeMs, ...inside);
}

function appSettings(): string {
  const names = Object.keys(process.env).filter((name) => name.startsWith('EXPO_PUBLIC_'));
  return JSON.stringify(process.env, names.sort(), 2);
}

function isUpToDate(): boolean {
  const built = statSync(record, { throwIfNoEntry: false });
  if (!built || readFileSync(record, 'utf8') !== appSettings()) return false;
  const sources = readdirSync('.').filter((name) => !notInTheApp.has(name));
  return sources.every((source) => lastChange(source) < built.mtimeMs);
}

/** For the sandbox, which serves it and plays the phone's system. */
export async function buildWebApp(): Promise<Outcome> {
  const start = new Date();
  const outcome = await exportWebApp(webFolder, { EXPO_PUBLIC_DEVICE_EVENTS_URL: '/control/events' });
  if (!outcome.succeeded) return outcome;
  writeFileSync(record, appSettings());
  utimesSync(record, start, start);
  return outcome;
}

/** Builds the web app unless the last build still holds. */
export async function needWebApp() {
  if (isUpToDate()) return;
  console.log('Building the web app …');
  const { succeeded, output } = await buildWebApp();
  if (!succeeded) throw new Error(`${output}\nThe web app could not be built.`);
}
