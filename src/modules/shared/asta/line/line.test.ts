/** @jest-environment node */

import type { Auction, Purchase } from '@/store/records/auctions';
import { openRealtimeServer } from '../../../../../sandbox/realtime/testing';
import { readLeague } from '../records/readLeague';
import { getNewOrder } from '../turns/getNewOrder';
import { correctPurchases } from './correctPurchases';
import type { Raise } from './Line';
import { openLine } from './openLine';
import { substitutePurchases } from './substitutePurchases';
import { openPhone } from './testing/openPhone';

jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));
jest.mock('@/i18n', () => ({ translation: { t: (key: string) => key } }));

const instance = 'brivolo-asta-3';
const path = 'auction/league';
const league = readLeague({ fantaleague_id: 'league', db: 3, admin_id: 'anna', counter_time: 10 });

type Server = Awaited<ReturnType<typeof openRealtimeServer>>;
let server: Server;
let endings: (() => unknown)[];

beforeEach(async () => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  server = await openRealtimeServer();
  endings = [];
});
afterEach(async () => {
  for (const end of endings) await end();
  await server.close();
  jest.restoreAllMocks();
});

async function until(condition: () => unknown): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

async function enter(name: string, { uid = name, transactions = true } = {}) {
  const phone = openPhone({ name, uid, league, server: server.address });
  const said: string[] = [];
  const reloadLeague = jest.fn();
  const refuse = () => Promise.reject(new Error('permission_denied'));
  const client = transactions ? phone.client : { ...phone.client, transact: refuse };
  const line = openLine({
    ...phone,
    client,
    league,
    isParticipant: true,
    say: (text) => said.push(text),
    reloadLeague,
  });
  endings.push(line.close, phone.client.close);
  const { getState } = phone.store;
  await until(() => getState().auction.auction && getState().purchases.purchases && line.isClockKnown());
  return {
    ...line,
    client,
    getState,
    said,
    reloadLeague,
    auction: () => getState().auction.auction as Auction,
  };
}

const held = () => server.realtime.read(instance, path) as Record<string, unknown> | null;
const write = (record: object) => server.realtime.write(instance, path, record);
const running = (changes: object = {}) => ({
  player_id: 'keeper',
  price: 5,
  fantateam_id: 'c',
  user_id: 'carla',
  last_bid_time: Date.now() - 2000,
  update_type: 'raise',
  next_turn: 'a',
  ...changes,
});
const bid = (fantateam_id: string, price: number, changes: Partial<Raise> = {}): Raise => ({
  player_id: 'keeper',
  price,
  fantateam_id,
  order: null,
  anyTurn: false,
  ...changes,
});

describe('bids', () => {
  test('of two sent together the higher one wins, whichever arrives last', async () => {
    write(running());
    const [anna, bruno] = [await enter('anna'), await enter('bruno')];
    for (const [slow, high] of [
      ['anna', 9],
      ['bruno', 14],
    ] as const) {
      server.realtime.delay({ client: slow, ms: 100 });
      server.realtime.delay({ client: slow === 'anna' ? 'bruno' : 'anna', ms: 0 });
      const outcomes = await Promise.all([anna.raise(bid('a', high)), bruno.raise(bid('b', high - 1))]);
      expect(outcomes[0]).toBe('written');
      expect(held()).toMatchObject({ price: high, fantateam_id: 'a', user_id: 'anna', next_turn: 'a' });
      await until(() => bruno.auction().price === high);
      await wait(600);
    }
  });

  test('that reach a closed or sold player change nothing', async () => {
    write(running({ last_bid_time: Date.now() - 20_000 }));
    const [anna, bruno] = [await enter('anna'), await enter('bruno')];
    server.realtime.delay({ client: 'bruno', ms: 200 });
    const late = bruno.raise(bid('b', 6));
    await expect(anna.setAuctionClosed(anna.auction(), false)).resolves.toBe('written');
    const closed = held();
    await expect(late).resolves.toBe('refused');
    expect(held()).toEqual(closed);

    await anna.reopenAsta(null);
    await until(() => bruno.auction().asta_state === null);
    await wait(600);
    const later = bruno.raise(bid('b', 7));
    await anna.beginSale(anna.auction(), 'sale');
    await anna.confirmPlayer('keeper', 'b', 'sale');
    await expect(later).resolves.toBe('refused');
    expect(held()).toEqual({
      fantaleague_id: 'league',
      next_turn: 'b',
      timeToPass: 8,
      update_type: 'confirm',
      last_update: expect.any(Number),
    });
  });

  test('within 500 ms of the last one are refused, except when that record shows the own clock to be wrong', async () => {
    write(running({ last_bid_time: Date.now() - 100 }));
    const anna = await enter('anna');
    write(running({ last_bid_time: Date.now() }));
    await until(() => anna.auction().last_bid_time === held()?.last_bid_time);
    await expect(anna.raise(bid('a', 6))).resolves.toBe('refused');
    write(running({ last_bid_time: Date.now() + 60_000 }));
    await until(() => anna.auction().last_bid_time === held()?.last_bid_time);
    await expect(anna.raise(bid('a', 6))).resolves.toBe('written');
  });

  test('in turn are worked out on the order that the server holds', async () => {
    const raise_state = [
      { fantateam_id: 'c', state: 'raised' },
      { fantateam_id: 'a' },
      { fantateam_id: 'b' },
    ];
    write(running({ raise_state }));
    const [anna, bruno] = [await enter('anna'), await enter('bruno')];
    const order = (team: string) => (present: Auction) => getNewOrder(present.raise_state, 'raised', team);
    await expect(bruno.raise(bid('b', 9, { order: order('b') }))).resolves.toBe('refused');

    server.realtime.delay({ client: 'bruno', ms: 150 });
    const stale = bruno.fold({ fantateam_id: 'a', isAutomatic: false });
    await anna.fold({ fantateam_id: 'a', isAutomatic: false });
    await expect(stale).resolves.toBe('refused');
    await until(() => bruno.auction().update_type === 'fold');
    await wait(600);
    await expect(bruno.raise(bid('b', 9, { order: order('b') }))).resolves.toBe('written');
    expect(held()).toMatchObject({
      price: 9,
      fantateam_id: 'b',
      raise_state: [
        { fantateam_id: 'c' },
        { fantateam_id: 'a', state: 'folded' },
        { fantateam_id: 'b', state: 'raised' },
      ],
    });
  });
});

describe('a sale', () => {
  test('keeps the bidding closed while its purchase is written', async () => {
    write(running({ asta_state: 'closed' }));
    const [anna, tablet] = [await enter('anna'), await enter('tablet', { uid: 'anna' })];
    await expect(anna.beginSale(anna.auction(), 'sale')).resolves.toBe('written');
    await until(() => tablet.auction().sale_id);
    await expect(tablet.beginSale(tablet.auction(), 'discarded')).resolves.toBe('refused');
    await expect(tablet.beginSale(tablet.auction(), 'sale')).resolves.toBe('written');
    await expect(tablet.reopenAsta(null)).resolves.toBe('refused');
    // The phone that began it is gone: it did not get as far as the purchase.
    const abandoned = Date.now() - 11_000;
    write({ ...held(), sale_time: abandoned });
    await until(() => tablet.auction().sale_time === abandoned);
    await expect(tablet.reopenAsta(null)).resolves.toBe('written');
  });

  test('is refused to a phone that shows what another device has moved on from', async () => {
    write(running({ asta_state: 'closed' }));
    const anna = await enter('anna');
    const seen = anna.auction();
    for (const change of [{ price: 6 }, { asta_state: null }, { last_bid_time: 1 }, { player_id: 'other' }]) {
      write(running({ asta_state: 'closed', last_bid_time: seen.last_bid_time, ...change }));
      await expect(anna.beginSale(seen, 'sale')).resolves.toBe('refused');
    }
  });
});

describe('lines', () => {
  test('a phone that was cut off drops its moves, and comes back into the running call', async () => {
    write(running());
    const bruno = await enter('bruno');
    server.realtime.cut({ client: 'bruno', forMs: 700 });
    await until(() => bruno.getState().auth.connected === false);
    await expect(bruno.raise(bid('b', 6))).resolves.toBe('dropped');
    write(running({ price: 8 }));
    await until(() => bruno.getState().auth.connected && bruno.auction().price === 8);
    expect(held()).toMatchObject({ price: 8, fantateam_id: 'c' });
    expect(bruno.said).toEqual([]);
    await until(() => server.realtime.read(instance, 'users_online/league/bruno'));
  });

  test('the outcome is open when the line breaks after the bid was sent', async () => {
    write(running());
    const bruno = await enter('bruno');
    server.realtime.delay({ client: 'bruno', ms: 100 });
    const outcome = bruno.raise(bid('b', 6));
    await wait(150);
    server.realtime.cut({ client: 'bruno' });
    await expect(outcome).resolves.toBe('open');
    await until(() => bruno.auction().price === 6);
  });

  test('nobody waits longer than 3 s for a line that no longer answers', async () => {
    write(running());
    const bruno = await enter('bruno');
    server.realtime.delay({ client: 'bruno', ms: 60_000 });
    const start = performance.now();
    const [first, second] = [bruno.raise(bid('b', 6)), bruno.raise(bid('b', 7))];
    await expect(first).resolves.toBe('open');
    expect(performance.now() - start).toBeLessThan(3500);
    expect(bruno.said).toEqual(['connection_issues_text']);
    await expect(second).resolves.toBe('dropped');
    expect(held()).toMatchObject({ price: 5 });
    server.realtime.delay({ ms: 0 });
  });
});

test('a server without transactions still gets tested moves', async () => {
  write(running());
  const anna = await enter('anna', { transactions: false });
  await expect(anna.raise(bid('a', 6))).resolves.toBe('written');
  write(running({ price: 9 }));
  await expect(anna.raise(bid('a', 8))).resolves.toBe('refused');
  await expect(anna.resetAuction('keeper', null)).resolves.toBe('written');
  expect(held()).toEqual({
    fantaleague_id: 'league',
    next_turn: 'a',
    update_type: 'reset',
    last_update: expect.any(Number),
  });
});

test('the league is loaded again when its notice changes, not for the first record', async () => {
  write({ next_turn: 'a', last_update_asta: 5 });
  const anna = await enter('anna');
  await anna.updateTurn('b');
  expect(anna.reloadLeague).not.toHaveBeenCalled();
  await anna.updateAuctionLastUpdate();
  await until(() => anna.reloadLeague.mock.calls.length === 1);
  expect(held()).toMatchObject({ next_turn: 'b', update_type: 'asta_db_update' });
});

describe('presence', () => {
  const present = () => server.realtime.read(instance, 'users_online/league');

  test('outlives another device of the same member, and ends with the last', async () => {
    const [phone, tablet] = [await enter('anna'), await enter('tablet', { uid: 'anna' })];
    const bruno = await enter('bruno');
    phone.close();
    server.realtime.write(instance, 'users_online/league/anna', null);
    await until(() => tablet.getState().auction.onlineUsers.length === 2);
    await until(() => bruno.getState().auction.onlineUsers.length === 2);
    tablet.close();
    await until(() => bruno.getState().auction.onlineUsers.length === 1);
    expect(present()).toEqual({ bruno: true });
    expect(tablet.getState()).toMatchObject({
      auction: { auction: null, assignment: null, onlineUsers: [] },
      purchases: { purchases: null },
    });
  });

  test('ends when the app dies, and is back after an interruption', async () => {
    await enter('anna');
    await enter('bruno');
    server.realtime.cut({ client: 'anna', forMs: 400 });
    expect(present()).toEqual({ bruno: true });
    await until(() => JSON.stringify(present()) === '{"bruno":true,"anna":true}');
  });
});

describe('purchases', () => {
  const sale = (changes: Partial<Purchase> = {}): Purchase => ({
    purchase_id: 'one',
    player_id: 'keeper',
    user_id: 'anna',
    fantaleague_id: 'league',
    fantateam_id: 'a',
    price: 12,
    ...changes,
  });

  test('a sale is stored once, also when two devices confirm it', async () => {
    const [phone, tablet] = [await enter('anna'), await enter('tablet', { uid: 'anna' })];
    const outcomes = await Promise.all([phone.addPurchase(sale()), tablet.addPurchase(sale({ price: 13 }))]);
    expect(outcomes).toEqual(['written', 'written']);
    await until(() => tablet.getState().purchases.purchases?.length === 1);
    const stored = phone.getState().purchases.purchases;
    expect(stored).toEqual(tablet.getState().purchases.purchases);
    expect(stored).toEqual([
      {
        ...sale({ price: stored?.[0]?.price }),
        created_at: expect.any(Number),
        updated_at: expect.any(Number),
      },
    ]);

    await expect(phone.addPurchase(sale({ purchase_id: 'two', fantateam_id: 'b' }))).resolves.toBe('refused');
    await phone.deleteBulkPurchases(['one']);
    await until(() => tablet.getState().purchases.purchases?.length === 0);
  });

  test('corrections that waited for the line leave alone what another device has done since', async () => {
    const [phone, tablet] = [await enter('anna'), await enter('tablet', { uid: 'anna' })];
    const known = () => phone.getState().purchases.purchases ?? [];
    await tablet.addPurchase(sale());
    await until(() => known().length === 1);
    const correct = (price: number) =>
      correctPurchases(league, known(), { one: sale({ price, updated_at: price }) }, phone.client);

    server.realtime.delay({ client: 'anna', ms: 100 });
    const unanswered = correct(5);
    await wait(150);
    server.realtime.cut({ client: 'anna' });
    await tablet.addPurchase(sale({ purchase_id: 'two', player_id: 'other' }));
    await expect(unanswered).resolves.toBe('written');
    await until(() => known().length === 2);

    server.realtime.cut({ client: 'anna', forMs: 700 });
    await until(() => phone.getState().auth.connected === false);
    const late = correct(9);
    await tablet.deletePurchase('one');
    await expect(late).resolves.toBe('refused');
    expect(Object.keys(server.realtime.read(instance, 'purchases/league') as object)).toEqual(['two']);
  }, 20_000);

  test('a sale that the phone has not heard of yet stops no corrections but those that add the same player', async () => {
    const [phone, tablet] = [await enter('anna'), await enter('tablet', { uid: 'anna' })];
    await tablet.addPurchase(sale());
    await until(() => phone.getState().purchases.purchases?.length === 1);
    const known = phone.getState().purchases.purchases ?? [];
    const added = (player_id: string) => ({
      added: sale({ purchase_id: 'added', player_id, updated_at: 8 }),
    });

    await tablet.addPurchase(sale({ purchase_id: 'two', player_id: 'other', fantateam_id: 'b' }));
    const correct = (changes: Record<string, Purchase>) =>
      correctPurchases(league, known, changes, phone.client);
    await expect(correct(added('other'))).resolves.toBe('refused');
    await expect(correct(added('third'))).resolves.toBe('written');
    await expect(correct({ one: sale({ price: 5, updated_at: 9 }) })).resolves.toBe('written');
    const held = server.realtime.read(instance, 'purchases/league') as Record<string, Purchase>;
    expect(
      Object.values(held)
        .map(({ purchase_id, price }) => [purchase_id, price])
        .sort(),
    ).toEqual([
      ['added', 12],
      ['one', 5],
      ['two', 12],
    ]);
  });
});

test('purchases that the database cannot hold are not taken for saved ones', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const purchase = { purchase_id: 'one', player_id: 'keeper', price: Number.NaN } as Purchase;
  await expect(substitutePurchases('league', { one: purchase }, 3)).rejects.toThrow('start');
  expect(log).toHaveBeenCalledTimes(1);
});

test('an assignment begins with a player, and no late change brings it back', async () => {
  write({ next_turn: 'b' });
  const [anna, bruno] = [await enter('anna'), await enter('bruno')];
  const assignment = () => bruno.getState().auction.assignment;
  await anna.assign({ player_id: 'keeper', price: 40 });
  await anna.assign({ fantateam_id: 'c' });
  await until(() => assignment()?.fantateam_id === 'c');
  expect(assignment()).toEqual({
    player_id: 'keeper',
    price: 40,
    fantateam_id: 'c',
    last_bid_time: expect.any(Number),
  });
  expect(server.realtime.read(instance, 'assign/league')).toMatchObject({
    fantaleague_id: 'league',
    user_id: 'anna',
    update_type: 'assign',
    next_turn: 'b',
  });
  await anna.removeAssign();
  await expect(anna.assign({ price: 41 })).resolves.toBe('refused');
  await until(() => assignment() === null);
  expect(server.realtime.read(instance, 'assign')).toBe(null);
  expect(bruno.auction()).toMatchObject({ next_turn: 'b', player_id: null });
});

test('who may not read the auction hears it, once', async () => {
  const { store, client } = openPhone({ name: 'stranger', uid: 'x', league, server: server.address });
  const refusing = {
    ...client,
    onValue: (...[, , , , onRefused]: Parameters<typeof client.onValue>) => {
      setTimeout(() => onRefused?.(new Error('permission_denied')));
      return () => {};
    },
  };
  const say = jest.fn();
  const line = openLine({
    store,
    client: refusing,
    uid: 'x',
    league,
    isParticipant: false,
    say,
    reloadLeague: jest.fn(),
  });
  endings.push(line.close, client.close);
  await until(() => say.mock.calls.length > 0);
  await wait(20);
  expect(say.mock.calls).toEqual([['auction_not_readable_text']]);
  await expect(line.passTurn(null, 'a')).resolves.toBe('refused');
});
