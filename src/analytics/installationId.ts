import { asyncStorage } from '@/platform/asyncStorage';
import type { InstallationKey } from '@/platform/storedKeys';
import { uuid } from '@/platform/uuid';

const underway = new Map<InstallationKey, Promise<string>>();

async function readOrMake(key: InstallationKey): Promise<string> {
  const known = await asyncStorage.getItem(key);
  if (known) return known;
  const fresh = uuid();
  await asyncStorage.setItem(key, fresh);
  return fresh;
}

/** The UUID that this installation keeps under `key`. Callers that overlap at first start get the same one. */
export function installationId(key: InstallationKey): Promise<string> {
  const shared = underway.get(key);
  if (shared) return shared;
  const started = readOrMake(key).finally(() => underway.delete(key));
  underway.set(key, started);
  return started;
}
