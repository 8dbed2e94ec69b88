import { calledAmount, followedAmount, offeredAmount, type PriceView, typedAmount } from './amounts';

const running: PriceView = {
  state: 'running',
  price: 10,
  player_id: null,
  activePlayerId: null,
  assignedAt: null,
  opening: 1,
};

test.each<[string, number, Partial<PriceView>, Partial<PriceView>, number]>([
  ['a rival bids more', 12, {}, { price: 15 }, 16],
  ['a rival bids as much', 12, {}, { price: 12 }, 13],
  ['a rival bids less', 12, {}, { price: 11 }, 12],
  ['the room settles a bid', 12, {}, { state: 'checking' }, 12],
  ['the player is sold', 53, { state: 'checking', price: 52 }, { state: 'paused', price: 0 }, 1],
  [
    'a sound setting changes before the call',
    8,
    { state: 'paused', price: 0 },
    { state: 'paused', price: 0 },
    8,
  ],
  ['the room opens on a running bidding', 1, { state: null, price: 0 }, {}, 11],
  ['an assignment starts', 15, { state: 'paused' }, { state: 'assign', opening: 40 }, 40],
  ['and then the others see it', 40, { state: 'assign' }, { state: 'assign', assignedAt: 40 }, 40],
  [
    'its price comes back from the database while the next one is typed',
    50,
    { state: 'assign', assignedAt: 1 },
    { state: 'assign', assignedAt: 5 },
    50,
  ],
  ['it is cancelled', 50, { state: 'assign', assignedAt: 50 }, { state: 'paused' }, 1],
])('the amount when %s', (_, amount, before, now, expected) => {
  expect(followedAmount(amount, { ...running, ...before }, { ...running, ...now })).toBe(expected);
});

test.each<[string, number | undefined]>([
  ['15', 15],
  ['15.5', 15],
  ['15,5', 15],
  ['0', undefined],
  ['', undefined],
  ['-', undefined],
])('"%s" typed stands for %s', (text, expected) => {
  expect(typedAmount(text)).toBe(expected);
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
