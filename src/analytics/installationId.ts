import { asyncStorage } from '@/platform/asyncStorage';
import { uuid } from '@/platform/uuid';

const underway = new Map<string, Promise<string>>();

async function readOrMake(key: string): Promise<string> {
  const known = await asyncStorage.getItem(key);
  if (known) return known;
  const fresh = uuid();
  await asyncStorage.setItem(key, fresh);
  return fresh;
}

/** The UUID that this installation keeps under `key`. Callers that overlap at first start get the same one. */
export function installationId(key: string): Promise<string> {
  const shared = underway.get(key);
  if (shared) return shared;
  const started = readOrMake(key).finally(() => underway.delete(key));
  underway.set(key, started);
  return started;
}
