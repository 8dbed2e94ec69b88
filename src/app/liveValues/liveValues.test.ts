/** @jest-environment node */
import { getApp } from 'firebase/app';
import { getDatabase, goOffline } from 'firebase/database';
import { type DataSnapshot, databaseFB, get, onValue, realtimeClient, set } from '@/api/realtime';
import { store } from '@/store/store';
import {
  getLastUpdate,
  listenBanner,
  listenInfoFormazione,
  unlistenBanner,
  unlistenInfoFormazione,
} from './liveValues';

// Only get is replaced, for the answers of the last test; set and onValue stay those of the real
// client.
jest.mock('@/api/realtime', () => ({ ...jest.requireActual('@/api/realtime'), get: jest.fn() }));

const published = () => {
  const { banner, infoFormazione } = store.getState().appGeneral;
  return { banner, infoFormazione };
};

// Offline, the client answers its own listeners from its own writes: no server is needed.
beforeAll(() => {
  // Gives the path a known value before the connection goes, since offline a listener hears
  // nothing of a path that was never written.
  set('banner', null);
  goOffline(getDatabase(getApp(), databaseFB.url));
});
afterAll(() => realtimeClient.close());

test('what is published reaches the store, and an emptied value leaves the last one in place', () => {
  // The banner is written before its listener starts and infoFormazione after, so both orders are
  // covered.
  set('banner', { title: 'Mercato aperto' });
  listenBanner();
  listenInfoFormazione();
  set('infoFormazione', { visible: false, text: 'Turno rinviato' });
  // The listener hears this null but passes on truthy values only, so the title stays in the
  // store.
  set('banner', null);
  expect(published()).toEqual({
    banner: { title: 'Mercato aperto' },
    infoFormazione: { visible: false, text: 'Turno rinviato' },
  });
});

test('stopping detaches the own listeners alone, however often they were started', () => {
  const heardElsewhere: unknown[] = [];
  const stop = onValue('banner', (snapshot) => heardElsewhere.push(snapshot.val()));
  listenBanner();
  // The second start must detach the first listener. If it did not, one unlistenBanner would leave
  // the other attached, and 'after' would reach the store.
  listenBanner();
  listenInfoFormazione();
  set('banner', 'before');
  unlistenBanner();
  set('banner', 'after');
  set('infoFormazione', 'still heard');
  unlistenInfoFormazione();
  set('infoFormazione', 'after');
  stop();

  expect(published()).toEqual({ banner: 'before', infoFormazione: 'still heard' });
  // The foreign listener first hears the null that the previous test left behind, and goes on
  // hearing after unlistenBanner.
  expect(heardElsewhere).toEqual([null, 'before', 'after']);
});

test('the stamp of the last update is handed over when there is one', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const callback = jest.fn();
  const answer = (value: unknown) => ({ val: () => value }) as DataSnapshot;

  jest.mocked(get).mockResolvedValueOnce(answer(null));
  await getLastUpdate(callback);
  jest.mocked(get).mockRejectedValueOnce(new Error('Client is offline.'));
  await getLastUpdate(callback);
  expect(callback).not.toHaveBeenCalled();
  // The warning belongs to the rejected read alone: a missing stamp is no error and passes
  // silently, and neither case calls back.
  expect(warn).toHaveBeenCalledTimes(1);

  jest.mocked(get).mockResolvedValueOnce(answer(1_725_000_000_000));
  await getLastUpdate(callback);
  expect(callback.mock.calls).toEqual([[1_725_000_000_000]]);
});
