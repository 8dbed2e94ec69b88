/** @jest-environment node */
import { openRealtimeServer } from '../../../../../sandbox/realtime/testing';
import { readLeague } from '../records/readLeague';
import { openLine } from './openLine';
import { openPhone } from './testing/openPhone';

jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));
jest.mock('@/i18n', () => ({ translation: { t: (key: string) => key } }));

const league = readLeague({ fantaleague_id: 'league', db: 3, admin_id: 'anna' });

async function until(condition: () => unknown): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
}

test('a call runs from the first turn to the sale', async () => {
  const { address, realtime, close } = await openRealtimeServer();
  const phone = openPhone({ name: 'anna', uid: 'anna', league, server: address });
  const { store } = phone;
  const line = openLine({ ...phone, league, isParticipant: true, say: () => {}, reloadLeague: () => {} });
  await until(() => store.getState().auth.connected && store.getState().auction.auction);

  await expect(line.initAuction('a')).resolves.toBe('written');
  const call = { player_id: 'keeper', price: 1, fantateam_id: 'a', raise_state: [], turnOf: 'a' };
  await expect(line.firstCall(call)).resolves.toBe('written');
  await until(() => store.getState().auction.auction?.player_id === 'keeper');
  const raise = { player_id: 'keeper', price: 7, fantateam_id: 'b', order: null, anyTurn: false };
  await expect(line.raise(raise)).resolves.toBe('refused');
  await new Promise((resolve) => setTimeout(resolve, 600));
  await expect(line.raise(raise)).resolves.toBe('written');
  await expect(line.confirmPlayer('keeper', 'b')).resolves.toBe('written');
  expect(realtime.read('brivolo-asta-3', 'auction/league')).toEqual({
    fantaleague_id: 'league',
    next_turn: 'b',
    update_type: 'confirm',
    last_update: expect.any(Number),
  });
  line.close();
  await phone.client.close();
  await close();
});
