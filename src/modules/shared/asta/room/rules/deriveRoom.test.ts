import { sampleLeague, samplePurchase } from '../../testing/sampleLeague';
import { inPlay, now, sampleScene } from '../testing/sampleScene';
import { type Before, deriveRoom } from './deriveRoom';

const ordered = sampleLeague({ raise_mode: 'ordered' });
const assignment = { player_id: 'okpara', price: 1, fantateam_id: null, last_bid_time: null };
const atRest: Before = { auction: { player_id: null, next_turn: 'lampare' }, isAssigning: false };
const called: Before = { ...atRest, auction: { ...atRest.auction, player_id: 'vidulich' } };
const assigned: Before = { ...atRest, isAssigning: true };

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['nobody in play', {}, 'paused', []],
  ['no turn yet', { auction: { next_turn: null } }, 'paused', ['passTurn']],
  ['no turn yet, watched from outside', { auction: { next_turn: null }, isSpectator: true }, 'paused', []],
  ['an assignment', { assignment }, 'assign', []],
  ['another team leads', { auction: inPlay }, 'checking', ['showRunning']],
  ['the own team leads', { auction: { ...inPlay, fantateam_id: 'lampare' } }, 'running', []],
  [
    'nobody leads, and nobody is without a team',
    { auction: { ...inPlay, fantateam_id: null }, uid: 'x' },
    'checking',
    ['showRunning'],
  ],
  ['a call for the table', { auction: { ...inPlay, price: 0, fantateam_id: null } }, 'running', []],
  ['closed long ago', { auction: { ...inPlay, asta_state: 'closed', last_bid_time: 1 } }, 'confirm', []],
  ['time is up', { auction: { ...inPlay, last_bid_time: now - 10_001 } }, undefined, ['endOfTimer']],
  [
    'after a call there is more time',
    { auction: { ...inPlay, is_first: true, last_bid_time: now - 10_001 } },
    'checking',
    ['showRunning'],
  ],
  [
    'time is up by this clock, which runs ahead',
    { auction: { ...inPlay, last_bid_time: now - 10_001 }, offset: 5000 },
    'checking',
    ['showRunning'],
  ],
  [
    'in order, with somebody left to bid',
    { league: ordered, auction: { ...inPlay, raise_state: [{ fantateam_id: 'lampare' }] } },
    'checking',
    ['showRunning'],
  ],
  [
    'in order, with nobody left but the leader',
    {
      league: ordered,
      auction: {
        ...inPlay,
        raise_state: [{ fantateam_id: 'lampare', state: 'folded' }, { fantateam_id: 'tortelli' }],
      },
    },
    undefined,
    ['endOfTimer'],
  ],
  ['a call beats an assignment', { auction: inPlay, assignment }, 'checking', ['showRunning']],
  [
    'a call beats an assignment, which the administrator ends',
    { auction: inPlay, assignment, uid: 'irma' },
    'checking',
    ['removeAssign', 'showRunning'],
  ],
  [
    'a late bid on a player who is sold',
    { auction: inPlay, uid: 'irma', purchases: [samplePurchase('vidulich', 'lampare', 9)] },
    'checking',
    ['takeBack'],
  ],
  [
    'a late bid on him in the middle of another sale',
    {
      auction: { ...inPlay, asta_state: 'closed', sale_id: 'other' },
      uid: 'irma',
      purchases: [samplePurchase('vidulich', 'lampare', 9)],
    },
    'checking',
    ['takeBack'],
  ],
  [
    'a late call of a player who is sold',
    {
      auction: { ...inPlay, price: 0, fantateam_id: null, update_type: 'first_call' },
      uid: 'irma',
      purchases: [samplePurchase('vidulich', null, 0)],
    },
    'checking',
    ['takeBack'],
  ],
] as const)('%s', (_, fields, state, duties) => {
  const derived = deriveRoom(sampleScene(fields as Parameters<typeof sampleScene>[0]), null, null);
  expect(derived.state).toBe(state);
  expect(derived.duties.map(({ kind }) => kind)).toEqual(duties);
});

test('the first turn goes to the first team that can buy, and to nobody where none is left', () => {
  const broke = sampleLeague({
    admin_id: 'nobody',
    fantateams: [{ fantateam_id: 'a', team_name: 'A', max_credits: 0, position: 1 }],
  });
  expect(deriveRoom(sampleScene({ auction: { next_turn: null } }), null, null).duties).toEqual([
    { kind: 'passTurn', from: null, next_turn: 'gabbiani' },
  ]);
  expect(deriveRoom(sampleScene({ league: broke, auction: { next_turn: null } }), null, null).duties).toEqual(
    [],
  );
});

test('a team that can buy nobody loses the turn, but not while a list that knows its players is missing', () => {
  const duties = (player_id: string) => {
    const purchases = [samplePurchase(player_id, 'lampare', 500)];
    return deriveRoom(sampleScene({ uid: 'irma', purchases }), null, null).duties;
  };
  expect(duties('okpara')).toEqual([{ kind: 'passTurn', from: 'lampare', next_turn: 'tortelli' }]);
  expect(duties('unknown')).toEqual([]);
});

test.each([
  ['a settings notice', {}, atRest, undefined],
  ['the player was sold', {}, called, null],
  ['somebody else calls now', { auction: { next_turn: 'tortelli' } }, atRest, null],
  ['an assignment that others made has ended', {}, assigned, null],
  ['the administrator gave up his own', { uid: 'irma' }, assigned, undefined],
  [
    'his other device has sold the player',
    { uid: 'irma', activePlayerId: 'okpara', purchases: [samplePurchase('okpara', 'tortelli', 1)] },
    assigned,
    null,
  ],
  [
    'the administrator gave up a drawn player',
    { uid: 'irma', league: sampleLeague({ asta_mode: 'random' }) },
    assigned,
    null,
  ],
])('the chosen player after: %s', (_, fields, before, chosen) => {
  expect(deriveRoom(sampleScene(fields), before, null).activePlayerId).toBe(chosen);
});

test('a drawn assignment outlasts the record’s events, but not a call', () => {
  expect(deriveRoom(sampleScene(), atRest, 'okpara')).toMatchObject({
    state: 'assign',
    activePlayerId: 'okpara',
  });
  expect(deriveRoom(sampleScene({ auction: inPlay }), atRest, 'okpara').activePlayerId).toBe('vidulich');
});
