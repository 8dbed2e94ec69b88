/** @jest-environment node */
import type { Auction } from '@/store/records/auctions';
import { readAuction } from '../../records/readAuction';
import { readLeague } from '../../records/readLeague';
import type { Call, Raise } from '../Line';
import type { Guard } from './Guard';
import { guardClose } from './guardClose';
import { guardEndOfCall } from './guardEndOfCall';
import { guardFirstCall } from './guardFirstCall';
import { guardFold } from './guardFold';
import { guardRaise } from './guardRaise';
import { guardReopen } from './guardReopen';
import { guardSale } from './guardSale';
import { guardPassedTurn, guardSkippedTeam } from './guardTurns';

const now = 1_900_000_000_000;
const writer = { fantaleague_id: 'league', user_id: 'anna' };
const league = readLeague({ fantaleague_id: 'league', counter_time_first: 20, counter_time: 10 });
const serverTime = { '.sv': 'timestamp' };

const atRest = { next_turn: 'a', update_type: 'reset' };
const inPlay = {
  player_id: 'keeper',
  price: 5,
  fantateam_id: 'c',
  last_bid_time: now - 15_000,
  next_turn: 'a',
};
const closed = { ...inPlay, asta_state: 'closed' };
const ordered = {
  ...inPlay,
  raise_state: [{ fantateam_id: 'c', state: 'raised' }, { fantateam_id: 'a' }, { fantateam_id: 'b' }],
};

const call = (changes: Partial<Call> = {}) =>
  guardFirstCall(
    { player_id: 'keeper', price: 1, fantateam_id: 'a', raise_state: [], turnOf: 'a', ...changes },
    writer,
  );
const raise = (changes: Partial<Raise> = {}) =>
  guardRaise(
    { player_id: 'keeper', price: 6, fantateam_id: 'a', order: null, anyTurn: false, ...changes },
    writer,
  );
const order = ({ raise_state }: Auction) => raise_state;
const fold = (fantateam_id: string, isAutomatic = false) => guardFold({ fantateam_id, isAutomatic }, league);
const close = (seen: object, nobodyOnTurn = false) => guardClose(readAuction(seen), nobodyOnTurn, league);
const end = (player_id: string | null, purchase_id: string | null = null) =>
  guardEndOfCall('reset', { fantaleague_id: 'league', player_id, next_turn: 'b', purchase_id });

/** By the purchase "a", which began so many ms ago. */
const held = (since: number) => ({ sale_id: 'a', sale_time: now - since, update_type: 'update_turn' });
const younger = (by: number) => ({ ...inPlay, last_bid_time: now - by });

test.each<[string, boolean, Guard, object]>([
  ['a call by the team on turn', true, call(), atRest],
  ['a call whose turn was given to another team', false, call(), { next_turn: 'b' }],
  [
    'the administrator’s call for the table at 0',
    true,
    call({ turnOf: null, price: 0, fantateam_id: null }),
    {},
  ],
  ['a call that somebody leads at 0', false, call({ price: 0 }), atRest],
  ['a second call', false, call({ turnOf: null }), inPlay],
  ['a call while an assigned player is written down', false, call(), { ...atRest, ...held(2000) }],
  ['a call after a phone has given up on that', true, call(), { ...atRest, ...held(11_000) }],
  [
    'a second assignment at the same time',
    false,
    guardSale(readAuction(atRest), 'b'),
    { ...atRest, ...held(2000) },
  ],
  ['the same assignment once more', true, guardSale(readAuction(atRest), 'a'), { ...atRest, ...held(2000) }],
  [
    'an assignment after another device has ended one',
    false,
    guardSale(readAuction(atRest), 'b'),
    { ...atRest, next_turn: 'b' },
  ],
  ['an assignment while a call runs', false, guardSale(readAuction(atRest), 'a'), inPlay],

  ['a higher bid', true, raise(), inPlay],
  ['a bid of the present price', false, raise({ price: 5 }), inPlay],
  ['a bid of half credits', false, raise({ price: 6.5 }), inPlay],
  ['a bid on another player', false, raise({ player_id: 'striker' }), inPlay],
  ['a bid on a player who has been sold', false, raise(), atRest],
  ['a bid on a closed player', false, raise(), closed],
  ['a bid after a notice came during the call', true, raise(), { ...inPlay, update_type: 'asta_db_update' }],
  ['a bid on turn', true, raise({ order }), ordered],
  ['a bid out of turn', false, raise({ order, fantateam_id: 'b' }), ordered],
  ['the administrator’s bid out of turn', true, raise({ order, fantateam_id: 'b', anyTurn: true }), ordered],

  ['a fold on turn', true, fold('a'), ordered],
  ['a fold of a team whose turn has passed', false, fold('b'), ordered],
  ['a fold of the leader', false, fold('c'), ordered],
  ['an automatic fold after the countdown', true, fold('a', true), ordered],
  ['an automatic fold before its end', false, fold('a', true), { ...ordered, last_bid_time: now - 8000 }],

  ['a close after the countdown', true, close(inPlay), inPlay],
  ['a close within the clocks’ tolerance', true, close(younger(9000)), younger(9000)],
  ['a close before that', false, close(younger(8999)), younger(8999)],
  [
    'a close with a first call’s longer countdown',
    false,
    close({ ...inPlay, is_first: true }),
    { ...inPlay, is_first: true },
  ],
  ['a close of a record that has changed', false, close(inPlay), { ...inPlay, price: 6 }],
  ['a second close', false, close(closed), closed],
  ['a close with nobody on turn', true, close(ordered, true), { ...younger(0), raise_state: [] }],
  ['a close with somebody on turn', false, close(ordered, true), ordered],
  ['a close of a call that was cancelled', false, close(ordered, true), atRest],

  ['a reopening', true, guardReopen(null), closed],
  ['a reopening of a player who has been sold', false, guardReopen(null), atRest],
  ['the end of a call', true, end('keeper'), closed],
  ['the end of a call that has given way to another', false, end('striker'), inPlay],
  ['an end without a call', true, end(null), {}],
  ['an end without a call while one runs', false, end(null), inPlay],
  ['the end of a sale', true, end('keeper', 'a'), { ...closed, ...held(2000) }],
  ['the end of a sale that is over', false, end(null, 'a'), atRest],
  ['a cancelling while a sale is written down', false, end('keeper'), { ...closed, ...held(2000) }],
  ['a cancelling of what a phone has given up', true, end('keeper'), { ...closed, ...held(11_000) }],
  ['one held until next year by a broken clock', true, end('keeper'), { ...closed, ...held(-1e10) }],
  ['a first turn', true, guardPassedTurn(null, 'a'), {}],
  ['a first turn where there is one', false, guardPassedTurn(null, 'a'), atRest],
  ['a turn in place of a full team’s', true, guardPassedTurn('a', 'b'), atRest],
  ['one that somebody has given to another team since', false, guardPassedTurn('a', 'b'), { next_turn: 'c' }],
  ['one in the middle of a call', false, guardPassedTurn('a', 'b'), inPlay],
  ['one while an assignment is written down', false, guardPassedTurn('a', 'b'), { ...atRest, ...held(2000) }],
])('%s: %s', (_, isAllowed, guard, record) => {
  expect(guard(readAuction(record), now) !== null).toBe(isAllowed);
});

test('what is written is what older versions of the app read', () => {
  expect(raise()(readAuction(inPlay), now)).toEqual({
    fantaleague_id: 'league',
    user_id: 'anna',
    player_id: 'keeper',
    price: 6,
    fantateam_id: 'a',
    is_first: false,
    last_bid_time: serverTime,
    update_type: 'raise',
  });
  expect(close(inPlay)(readAuction(inPlay), now)).toEqual({
    asta_state: 'closed',
    closed_time: serverTime,
    skip_control: false,
    player_id: 'keeper',
    timeToPass: 8,
    update_type: 'close_auction',
  });
  expect(close(closed, true)(readAuction(closed), now)).toMatchObject({
    skip_control: true,
    timeToPass: null,
  });
  expect(fold('a')(readAuction(ordered), now)).toEqual({
    fantaleague_id: 'league',
    raise_state: [
      { fantateam_id: 'c', state: 'raised' },
      { fantateam_id: 'a', state: 'folded' },
      { fantateam_id: 'b' },
    ],
    last_bid_time: serverTime,
    update_type: 'fold',
  });
});

test('a team’s turns are skipped and taken up again without touching the other teams', () => {
  const record = readAuction({ teamsToSkip: ['a', 'b'], next_turn: 'a' });
  const skip = (id: string, isSkipped: boolean) => guardSkippedTeam(id, isSkipped, () => 'd');
  const update_type = 'teams_to_skip';
  expect(skip('c', true)(record, now)).toEqual({ teamsToSkip: ['a', 'b', 'c'], update_type });
  expect(skip('a', false)(record, now)).toEqual({ teamsToSkip: ['b'], update_type });
});

test('a team that is taken out hands on the turn to call, but not that of a call under way', () => {
  const callerAfter = jest.fn(() => 'b');
  const skip = guardSkippedTeam('a', true, callerAfter);
  expect(skip(readAuction({ ...atRest, teamsToSkip: ['c'] }), now)).toMatchObject({ next_turn: 'b' });
  expect(callerAfter).toHaveBeenCalledWith(['c', 'a']);
  expect(skip(readAuction(inPlay), now)).not.toHaveProperty('next_turn');
});
