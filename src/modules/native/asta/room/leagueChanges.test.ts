import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { updateOrder } from '@/modules/shared/asta/league/saveTeams';
import { updateAuctionLastUpdate } from '@/modules/shared/asta/line/updateAuctionLastUpdate';
import { readAuction } from '@/modules/shared/asta/records/readAuction';
import { setAuction } from '@/store/slices/auction';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { handleUpdateAsta } from './handleUpdateAsta';

jest.mock('@/modules/shared/asta/line/updateAuctionLastUpdate', () => ({
  updateAuctionLastUpdate: jest.fn(),
}));

const team = (fantateam_id: string, position: number, user_id: string | null = null) => ({
  fantateam_id,
  position,
  user_id,
  team_name: fantateam_id,
  max_credits: 500,
});

const reads = ['fantaleague/fetch', 'players/override'];
const league = { fantaleague_id: 'l' };

/** Tells in which order the services and the other phones heard of a change. */
function start(answers: Record<string, Answer> = {}) {
  const heard: string[] = [];
  const bodies: Record<string, unknown> = {};
  serve(({ path, body }) => {
    const name = path.replace(/^.*\/main\//, '');
    if (!reads.includes(name)) heard.push(name);
    bodies[name] = JSON.parse(body || 'null');
    return answers[name] ?? (name === 'players/override' ? [200, []] : 200);
  });
  jest.mocked(updateAuctionLastUpdate).mockImplementation(async () => {
    heard.push('notice');
    return 'written';
  });
  return { heard, bodies };
}

beforeEach(() => {
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
afterEach(async () => {
  store.dispatch(setAuction(null));
  resetQueryCaches(store.dispatch);
  await new Promise(requestAnimationFrame);
});

test('a new call order keeps who has joined since it was shown', async () => {
  const shown = [team('a', 1), team('b', 2), team('c', 3)];
  const now = [team('a', 1), team('b', 2, 'new member'), team('c', 3), team('d', 4)];
  const { heard, bodies } = start({
    'fantaleague/fetch': [200, { fantaleague_id: 'l', fantateams: now }],
  });
  store.dispatch(
    generalApi.util.upsertQueryData(
      'getFantaleague',
      { fantaleague_id: 'l' },
      { fantaleague_id: 'l', fantateams: shown },
    ),
  );

  await updateOrder('l', ['b', 'a', 'c']);
  expect(bodies['fantaleague/update']).toEqual({
    fantaleague_id: 'l',
    fantateams: [team('b', 1, 'new member'), team('a', 2), team('c', 3), team('d', 4)],
  });
  expect(heard).toEqual(['fantaleague/update', 'notice']);
});

test('the other phones hear of new settings when the roles are saved, too', async () => {
  const { heard, bodies } = start();
  await handleUpdateAsta(league, { counter: 7, isPrivate: undefined, mod: 'no_mod', roles: { p: 'C' } });
  expect(heard).toEqual(['players/override/update', 'fantaleague/update', 'notice']);
  // Nothing else is sent: another phone may have changed it.
  expect(bodies['fantaleague/update']).toEqual({
    fantaleague_id: 'l',
    type: 'fantaleague',
    counter_time: 7,
    mod: 'no_mod',
  });
});

test('settings are refused while a player is in play', async () => {
  const { heard } = start();
  store.dispatch(setAuction(readAuction({ player_id: 'p' })));
  await expect(handleUpdateAsta(league, { raiseMode: 'ordered' })).rejects.toThrow(
    translation.t('modify_settings_inactive_auction_text'),
  );
  expect(heard).toEqual([]);
});

test.each<[string, Answer, string[]]>([
  ['refused: nobody has to read anything', 403, ['fantaleague/update']],
  ['not answered: it may have been made', 504, ['fantaleague/update', 'notice']],
])('a change that is %s', async (_, answer, expected) => {
  const { heard } = start({ 'fantaleague/update': answer });
  await expect(handleUpdateAsta(league, { counter: 7 })).rejects.toBeDefined();
  expect([...new Set(heard)]).toEqual(expected);
});
