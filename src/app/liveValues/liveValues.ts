import { get, type InstanceChoice, onValue } from '@/api/realtime';
import { setBanner, setInfoFormazione } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** Hands over the stamp of the players' last update, once, when there is one. Never rejects. */
export async function getLastUpdate(
  callback: (stamp: number) => void,
  database?: InstanceChoice,
): Promise<void> {
  try {
    const stamp = (await get('general/lastUpdateTest', database)).val();
    if (stamp) callback(stamp);
  } catch (error) {
    console.warn('The last update of the players could not be read:', error);
  }
}

/** A pair that starts and stops one listener of its own; starting again replaces it. */
function liveValue<Value>(path: string, keep: (value: Value) => void) {
  let stop: (() => void) | undefined;

  function unlisten(): void {
    stop?.();
    stop = undefined;
  }

  /** Listeners take what they are about first; these are about the whole app, and ignore it. */
  function listen(_subject?: unknown, database?: InstanceChoice): void {
    unlisten();
    stop = onValue(
      path,
      (snapshot) => {
        const value = snapshot.val();
        if (value) keep(value);
      },
      database,
    );
  }

  return { listen, unlisten };
}

export const { listen: listenBanner, unlisten: unlistenBanner } = liveValue('banner', (banner) =>
  store.dispatch(setBanner(banner)),
);

export const { listen: listenInfoFormazione, unlisten: unlistenInfoFormazione } = liveValue(
  'infoFormazione',
  (info) => store.dispatch(setInfoFormazione(info)),
);
