import type { LineServices } from './LineServices';

/**
 * Keeps this person among those present, until told to leave or until the connection ends. The entry may vanish
 * meanwhile: with another device of the same person, or with a former connection that the server gave up late.
 */
export function setImOnline({ client, league, store, uid }: Omit<LineServices, 'reloadLeague' | 'say'>) {
  const present = `users_online/${league.fantaleague_id}`;
  let isRefused = false;

  function enter(): void {
    if (isRefused) return;
    client.removeAtDisconnect(`${present}/${uid}`, league.db)?.catch(() => undefined);
    client.update(present, { [uid]: true }, league.db)?.catch((error) => {
      // The client takes its own entry back, which looks like one that has vanished.
      isRefused = true;
      console.warn('error set', error);
    });
  }

  const stop = client.onValue(
    `${present}/${uid}`,
    (snapshot) => {
      if (snapshot.val() === null && store.getState().auth.connected) enter();
    },
    league.db,
  );

  return {
    enter,
    leave(): void {
      stop();
      client.cancelAtDisconnect(`${present}/${uid}`, league.db)?.catch(() => undefined);
      client
        .update(present, { [uid]: null }, league.db)
        ?.catch((error) => console.warn('error unlistenAuction', error));
    },
  };
}
