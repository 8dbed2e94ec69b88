import { type AmountView, calledAmount, followedAmount, offeredAmount } from './amounts';

const running: AmountView = { state: 'running', player_id: 'tessari', activePlayerId: 'tessari', price: 10 };
const chosen: AmountView = { ...running, state: 'paused', player_id: null, price: 0 };
const assigned: AmountView = { ...chosen, state: 'assign' };

test.each<[string, number, AmountView, AmountView, number]>([
  ['a rival bids more', 12, running, { ...running, price: 15 }, 16],
  ['a rival bids as much', 12, running, { ...running, price: 12 }, 13],
  ['a rival bids less', 12, running, { ...running, price: 11 }, 12],
  ['he is called again for less', 11, running, { ...running, price: 2 }, 3],
  ['the room settles a bid', 12, running, { ...running, state: 'checking' }, 12],
  ['the player is sold', 53, { ...running, price: 52 }, { ...chosen, activePlayerId: null }, 1],
  ['a sound setting changes before the call', 8, chosen, { ...chosen }, 8],
  ['the room opens on a running bidding', 1, { ...chosen, activePlayerId: null }, running, 11],
  ['the own call comes into play', 44, chosen, { ...running, price: 44 }, 45],
  [
    'somebody else is called in place of the choice',
    44,
    { ...chosen, activePlayerId: 'bordin' },
    running,
    11,
  ],
  ['another player is chosen', 44, chosen, { ...chosen, activePlayerId: 'bordin' }, 1],
  ['an assignment starts', 40, chosen, assigned, 40],
  ['it starts at a listed price', 1, chosen, { ...assigned, listed: 22 }, 22],
  ['another player is drawn for it', 40, { ...chosen, activePlayerId: 'bordin' }, assigned, 1],
  [
    'another device has started it',
    1,
    { ...chosen, activePlayerId: null },
    { ...assigned, assignedAt: 40 },
    40,
  ],
  [
    'its price comes back from the database while the next one is chosen',
    50,
    assigned,
    { ...assigned, assignedAt: 5 },
    50,
  ],
  ['it is cancelled', 50, { ...assigned, assignedAt: 50 }, chosen, 1],
  ['it has not reached the room', 40, assigned, chosen, 40],
])('the amount when %s', (_, amount, before, now, expected) => {
  expect(followedAmount(amount, false, before, now)).toBe(expected);
});

test('a typed amount survives a rival, but not its player', () => {
  expect(followedAmount(12, true, running, { ...running, price: 15 })).toBe(12);
  expect(followedAmount(12, true, running, { ...running, player_id: 'bordin', price: 1 })).toBe(2);
});

test('an offer goes as high as the team can pay, and never out without beating the price', () => {
  expect(offeredAmount(12, 25, 10)).toBe(12);
  expect(offeredAmount(30, 25, 10)).toBe(25);
  expect(offeredAmount(10, 25, 10)).toBeNull();
  expect(offeredAmount(30, 25, 25)).toBeNull();
  expect(offeredAmount(30, 0, 0)).toBeNull();
});

test('a call opens at the chosen or the listed price, and for the table one credit below', () => {
  expect(calledAmount({ amount: 7, leads: true })).toBe(7);
  expect(calledAmount({ amount: 0, leads: true })).toBe(1);
  expect(calledAmount({ amount: 7, listed: 40, leads: true })).toBe(40);
  expect(calledAmount({ amount: 7, listed: 0, leads: true })).toBe(1);
  expect(calledAmount({ amount: 7, leads: false })).toBe(0);
  expect(calledAmount({ amount: 7, listed: 40, leads: false })).toBe(39);
});
