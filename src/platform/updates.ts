import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { keepFollowedLink } from './links';

export interface FoundUpdate {
  /** The person cannot decline it. */
  mandatory: boolean;
}

/** Asks the update server for newer code than what runs. Builds without such a server never find any. */
export async function findUpdate(): Promise<FoundUpdate | undefined> {
  if (__DEV__ || !Updates.isEnabled) return undefined;
  const { isAvailable, isRollBackToEmbedded, manifest } = await Updates.checkForUpdateAsync();
  if (!isAvailable && !isRollBackToEmbedded) return undefined;
  const metadata: { mandatory?: string } = manifest && 'metadata' in manifest ? manifest.metadata : {};
  return { mandatory: metadata.mandatory === 'true' };
}

/** Rejects when the download breaks off. `onProgress` hears the share that has arrived, from 0 to 1. */
export async function downloadUpdate(onProgress: (share: number) => void): Promise<void> {
  const subscription = Updates.addUpdatesStateChangeListener(({ context }) =>
    onProgress(context.downloadProgress),
  );
  try {
    await Updates.fetchUpdateAsync();
  } finally {
    subscription.remove();
  }
}

/** Runs the code that was downloaded last; builds without an update server start again as they are. */
export async function restartApp(): Promise<void> {
  await keepFollowedLink();
  await (Updates.isEnabled && !__DEV__ ? Updates.reloadAsync() : reloadAppAsync());
}
