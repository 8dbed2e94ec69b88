import { useEffect } from 'react';
import { onValue } from '@/api/realtime';
import { setOffset } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** In ms. Less may be the time that the answer took; an auction's room measures that, too. */
const NOTICED = 10_000;

/** Learns with each connection how far this device's clock runs ahead of the server's. */
export function useServerClock() {
  useEffect(
    () =>
      onValue('.info/serverTimeOffset', (snapshot) => {
        const lead = -snapshot.val();
        const known = store.getState().persisted.offset ?? 0;
        if (Math.abs(lead - known) > NOTICED) store.dispatch(setOffset({ offset: lead }));
      }),
    [],
  );
}
