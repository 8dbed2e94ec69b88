import type { Fantaleague, Purchase, RaiseEntry } from '@/store/records/auctions';
import { getTeamPurchasesInfo } from '../rosters/getTeamPurchasesInfo';
import { sampleLeague, samplePlayers, samplePurchase } from '../testing/sampleLeague';
import { auctionFindTurn } from './auctionFindTurn';
import { createOrderFromAsta } from './createOrderFromAsta';
import { findMyStateInAuction } from './findMyStateInAuction';
import { findNextTurn } from './findNextTurn';
import { getNewCounter } from './getNewCounter';
import { getNewOrder } from './getNewOrder';
import { isAuctionRunning } from './isAuctionRunning';

const teams = sampleLeague().fantateams;

function auctionOf(fields: Partial<Fantaleague> = {}, purchases: Purchase[] = []) {
  const league = sampleLeague(fields);
  const summaries = getTeamPurchasesInfo({ purchases, players: samplePlayers, league, otherPlayers: {} });
  return { league, summaries, purchases };
}

const withCredits = (credits: Record<string, number>) => ({
  fantateams: teams.map((team) => ({
    ...team,
    max_credits: credits[team.fantateam_id] ?? team.max_credits,
  })),
});

describe('the next team to call', () => {
  const spree = samplePurchase('rostagno', 'lampare', 300);

  test.each<[string, string | null, string[], Partial<Fantaleague>, Purchase[], string | null]>([
    ['follows in call order', 'gabbiani', [], {}, [], 'lampare'],
    ['is the first one after the last', 'scirocco', [], {}, [], 'gabbiani'],
    ['is the first one where nobody had the turn', null, [], {}, [], 'gabbiani'],
    ['follows a team that was taken out', 'lampare', ['lampare', 'tortelli'], {}, [], 'scirocco'],
    ['has a budget left', 'gabbiani', [], withCredits({ lampare: 300 }), [spree], 'tortelli'],
    ['is not over its budget', 'gabbiani', [], withCredits({ lampare: 200 }), [spree], 'tortelli'],
    ['can pay the places it has to fill', 'gabbiani', [], withCredits({ lampare: 20 }), [], 'tortelli'],
    [
      'has the turn again when it is alone',
      'lampare',
      ['gabbiani', 'tortelli', 'scirocco'],
      {},
      [],
      'lampare',
    ],
    [
      'is the administrator’s when nobody can call',
      'lampare',
      teams.map((team) => team.fantateam_id),
      {},
      [],
      'gabbiani',
    ],
    [
      'is nobody when he plays no team',
      'lampare',
      teams.map((team) => team.fantateam_id),
      { admin_id: 'ugo' },
      [],
      null,
    ],
  ])('%s', (_, current, skipList, fields, purchases, next) => {
    const { league, summaries } = auctionOf(fields, purchases);
    expect(findNextTurn(league, current, summaries, skipList)).toBe(next);
  });

  test('is each in its turn, also where two share a place', () => {
    const { league, summaries } = auctionOf({
      fantateams: teams.map((team, index) => ({ ...team, position: [1, 2, 2, 3][index] ?? 0 })),
    });
    let current: string | null = null;
    const calls = Array.from({ length: 5 }, () => {
      current = findNextTurn(league, current, summaries, []);
      return current;
    });
    expect(calls).toEqual(['gabbiani', 'lampare', 'tortelli', 'scirocco', 'gabbiani']);
  });
});

describe('ordered bidding', () => {
  const player = { player_id: 'vidulich', role: 'A' } as const;

  test('goes round until one team is left', () => {
    const auction = { ...auctionOf(), player, skipList: [] };
    const called = getNewOrder(createOrderFromAsta({ ...auction, price: 1 }), 'reorder', 'lampare');
    let order = getNewOrder(called, 'raised', 'lampare');
    expect(order.map(({ fantateam_id }) => fantateam_id)).toEqual([
      'lampare',
      'tortelli',
      'scirocco',
      'gabbiani',
    ]);
    expect(auctionFindTurn(order, 'lampare')).toBe('tortelli');

    order = getNewOrder(order, 'folded', 'tortelli');
    expect(auctionFindTurn(order, 'lampare')).toBe('scirocco');

    const previousOrder = getNewOrder(order, 'raised', 'scirocco');
    order = createOrderFromAsta({ ...auction, price: 2, previousOrder });
    expect(order).toEqual([
      { fantateam_id: 'gabbiani' },
      { fantateam_id: 'lampare' },
      { fantateam_id: 'tortelli', state: 'folded' },
      { fantateam_id: 'scirocco', state: 'raised' },
    ]);
    expect(findMyStateInAuction(order, 'gabbiani', 'scirocco')).toBe('TURNO');
    expect(findMyStateInAuction(order, 'tortelli', 'scirocco')).toBe('FOLD');
    expect(findMyStateInAuction(order, 'scirocco', 'scirocco')).toBeNull();

    order = getNewOrder(getNewOrder(order, 'folded', 'gabbiani'), 'folded', 'lampare');
    expect(auctionFindTurn(order, 'scirocco')).toBeNull();
    // Somebody without a team is not on turn because nobody is.
    expect(findMyStateInAuction(order, null, 'scirocco')).toBeNull();
  });

  test('leaves out who cannot bid one more, has the player, or was taken out', () => {
    const auction = auctionOf({ ...withCredits({ gabbiani: 64 }), max_purchases_per_player: 2 }, [
      samplePurchase('vidulich', 'lampare', 5),
    ]);
    const order = (price: number) =>
      createOrderFromAsta({ ...auction, player, price, skipList: ['tortelli'] }).map(({ state }) => state);
    // 64 credits and 24 more players to buy: 40 is the most.
    expect(order(39)).toEqual([undefined, 'folded', 'folded', undefined]);
    expect(order(40)).toEqual(['folded', 'folded', 'folded', undefined]);
  });

  test.each<[string, RaiseEntry['state'][], string | null, string | null]>([
    ['the first, when nobody has raised', [undefined, undefined, undefined], null, 'gabbiani'],
    ['the first, after the last one', ['folded', undefined, 'raised'], 'tortelli', 'lampare'],
    [
      'the first, when the leader has nothing left to raise',
      [undefined, undefined, 'folded'],
      'tortelli',
      'gabbiani',
    ],
    [
      'the next one, when an old order has come back',
      ['raised', undefined, undefined],
      'lampare',
      'tortelli',
    ],
    ['never the leader', ['folded', undefined, 'folded'], 'lampare', null],
  ])('has on turn %s', (_, states, leader, onTurn) => {
    const order = states.map((state, index) => ({ fantateam_id: teams[index]?.fantateam_id ?? '', state }));
    expect(auctionFindTurn(order, leader)).toBe(onTurn);
  });
});

test.each([
  [1.5, 8, true],
  [9.4, 1, true],
  [10, 0, true],
  [10.001, 0, false],
  [60, 0, false],
])('%s s after a bid the countdown from 10 shows %s', (elapsed, shown, isRunning) => {
  jest.useFakeTimers({ now: 1_000_000 });
  const offset = 7000;
  const record = { last_bid_time: 1_000_000 - offset - elapsed * 1000 };
  expect(getNewCounter(record, offset, 10)).toBe(shown);
  expect(isAuctionRunning(record, offset, 10)).toBe(isRunning);
  jest.useRealTimers();
});
