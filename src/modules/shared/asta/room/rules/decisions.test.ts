import { translation } from '@/i18n';
import { sampleLeague, samplePlayers, samplePurchase } from '../../testing/sampleLeague';
import { inPlay, now, sampleScene } from '../testing/sampleScene';
import { afterCountdown } from './afterCountdown';
import { decideAssignment } from './decideAssignment';
import { decideCall, decideTableCall } from './decideCall';
import { decideRaise } from './decideRaise';
import { decideSale } from './decideSale';
import { drawPool } from './drawPool';
import { endOfCalls } from './endOfCalls';
import { mayFold } from './mayFold';
import { nextTurnAfter } from './nextTurnAfter';
import { openingOrder, raisedOrder } from './orders';
import { saleId } from './saleId';
import { assignedPlayer, confirmedSale, discardedPlayer } from './sales';

beforeAll(() => translation.changeLanguage('it'));

type Fields = Parameters<typeof sampleScene>[0];

const sold = [samplePurchase('vidulich', 'tortelli', 9)];
const twice = sampleLeague({ max_purchases_per_player: 2 });
const listed = sampleLeague({ call_at_quotaz: true });
/** A league whose every team has this much. */
const credits = (max_credits: number, fields = {}) =>
  sampleLeague({
    ...fields,
    fantateams: sampleLeague().fantateams.map((team) => ({ ...team, max_credits })),
  });
const withoutForwards = sampleLeague({ players_settings_data: { P: 1, D: 1, C: 1, A: 0 } });
const silent = { refusal: null };
const told = (text: string) => ({ refusal: expect.stringContaining(text) });

const lampareLeads = (price: number) => ({ price, fantateam_id: 'lampare' });
const forTheTable = (price: number) => ({ price, fantateam_id: null });

test.each<[string, Fields, number, object]>([
  ['on turn', {}, 7, lampareLeads(7)],
  ['a figure cut to 0 is a call at 1', {}, 0, lampareLeads(1)],
  ['on another turn', { auction: { next_turn: 'tortelli' } }, 7, told('turno')],
  ['without a team, while nobody has the turn', { uid: 'x', auction: { next_turn: null } }, 7, told('turno')],
  ['while somebody is in play', { auction: inPlay, state: 'running' }, 7, silent],
  [
    'somebody whom no team has a place for',
    { uid: 'irma', league: withoutForwards },
    7,
    told('Nessuna squadra può comprare'),
  ],
  ['while the auction pauses', { league: sampleLeague({ auction_running: false }) }, 7, told('pausa')],
  ['somebody who is sold', { purchases: sold }, 7, told('già')],
  ['somebody who may be bought twice', { purchases: sold, league: twice }, 7, lampareLeads(7)],
  [
    'twice by the same team',
    { purchases: sold, league: twice, uid: 'nives', auction: { next_turn: 'tortelli' } },
    7,
    told('già'),
  ],
  ['above what the team can pay', { league: credits(30) }, 7, told('massimo 6 ')],
  ['at listed price', { league: listed }, 7, lampareLeads(21)],
  [
    'at a listed price that the team cannot pay',
    { league: credits(30, { call_at_quotaz: true }) },
    1,
    told('massimo 6 '),
  ],
  ['the administrator, for the team on turn', { uid: 'irma' }, 7, forTheTable(0)],
  ['the administrator, at listed price', { uid: 'irma', league: listed }, 7, forTheTable(20)],
  [
    'the administrator on his turn',
    { uid: 'irma', auction: { next_turn: 'gabbiani' } },
    7,
    { price: 7, fantateam_id: 'gabbiani' },
  ],
  [
    'the administrator beyond his means',
    { uid: 'irma', auction: { next_turn: 'gabbiani' }, league: credits(30) },
    7,
    forTheTable(0),
  ],
])('calling: %s', (_, fields, price, expected) => {
  expect(decideCall(sampleScene(fields), 'vidulich', price)).toEqual(expected);
});

test('a player without a listed price is called as in other leagues', () => {
  expect(decideCall(sampleScene({ league: listed }), 'unknown', 3)).toEqual(lampareLeads(3));
  expect(decideTableCall(sampleScene({ league: listed }), 'unknown')).toEqual(forTheTable(0));
});

const ordered = sampleLeague({ raise_mode: 'ordered' });
const order = [
  { fantateam_id: 'lampare' },
  { fantateam_id: 'tortelli', state: 'raised' as const },
  { fantateam_id: 'gabbiani' },
];
/** "gabbiani" is on turn. */
const inOrder = { league: ordered, auction: { ...inPlay, raise_state: order }, state: 'running' as const };

test.each<[string, Fields, number, object]>([
  ['one more', { auction: inPlay }, 1, { player_id: 'vidulich', price: 11, fantateam_id: 'lampare' }],
  ['with nobody in play', {}, 1, silent],
  ['after the close', { auction: { ...inPlay, asta_state: 'closed' } }, 1, silent],
  ['half a credit', { auction: inPlay }, 1.5, silent],
  ['nothing', { auction: inPlay }, 0, silent],
  [
    'to the last credit that can be spared',
    { auction: inPlay },
    466,
    { player_id: 'vidulich', price: 476, fantateam_id: 'lampare' },
  ],
  ['above that', { auction: inPlay }, 467, told('massimo 476 ')],
  [
    'for a player whom the team has',
    { auction: { ...inPlay, fantateam_id: 'lampare' }, purchases: sold, league: twice, uid: 'nives' },
    1,
    told('già'),
  ],
  ['out of turn', inOrder, 1, silent],
  [
    'out of turn, as administrator',
    { ...inOrder, auction: { ...inOrder.auction, raise_state: order.slice(0, 2) }, uid: 'irma' },
    1,
    { player_id: 'vidulich', price: 11, fantateam_id: 'gabbiani' },
  ],
  [
    'for a player whom this phone does not know',
    { auction: { ...inPlay, player_id: 'newcomer' } },
    1,
    { player_id: 'newcomer', price: 11, fantateam_id: 'lampare' },
  ],
])('raising: %s', (_, fields, increment, expected) => {
  expect(decideRaise(sampleScene(fields), increment)).toEqual(expected);
});

test('a team is folded by itself on its turn, or by the administrator, and never after another has the turn', () => {
  expect(mayFold(sampleScene({ ...inOrder, uid: 'irma' }), 'gabbiani')).toBe(true);
  expect(mayFold(sampleScene({ ...inOrder, uid: 'irma' }), 'lampare')).toBe(false);
  expect(mayFold(sampleScene({ ...inOrder, uid: 'nives' }), 'gabbiani')).toBe(false);
  expect(mayFold(sampleScene({ ...inOrder, league: sampleLeague(), uid: 'irma' }), 'gabbiani')).toBe(false);
});

test('who does what once the time to bid is up', () => {
  const decided = { ...inPlay, raise_state: [] };
  const endings: [Fields, object][] = [
    [{ auction: inPlay }, { kind: 'wait' }],
    [
      { auction: inPlay, uid: 'irma' },
      { kind: 'close', nobodyOnTurn: false },
    ],
    [
      { ...inOrder, uid: 'irma' },
      { kind: 'fold', fantateam_id: 'gabbiani' },
    ],
    [{ ...inOrder, uid: 'nives' }, { kind: 'wait' }],
    [
      { ...inOrder, auction: { ...inPlay, raise_state: order.slice(0, 2) }, uid: 'irma' },
      { kind: 'offerSkip' },
    ],
    [
      { league: ordered, auction: decided, uid: 'irma' },
      { kind: 'close', nobodyOnTurn: true },
    ],
    // An administrator without a team is not the one whom an empty order has on turn.
    [
      { league: { ...ordered, admin_id: 'x' }, auction: decided, uid: 'x' },
      { kind: 'close', nobodyOnTurn: true },
    ],
  ];
  for (const [fields, ending] of endings) expect(afterCountdown(sampleScene(fields))).toEqual(ending);
});

const closed = { ...inPlay, asta_state: 'closed' as const };
const seen = { price: 10, fantateam_id: 'tortelli' };
const atClose = sampleScene({ auction: closed, uid: 'irma' });
const sale = confirmedSale(atClose, 'vidulich');
/** The league after the leading team's member has changed. */
const heldBy = (user_id: string | null) =>
  sampleLeague({
    fantateams: sampleLeague().fantateams.map((team) =>
      team.fantateam_id === 'tortelli' ? { ...team, user_id } : team,
    ),
  });
const oneForward = sampleLeague({ players_settings_data: { P: 1, D: 1, C: 1, A: 1 } });
const full = [samplePurchase('rostagno', 'tortelli', 3)];
const discarded = discardedPlayer(atClose, 'vidulich');

test.each<[string, Fields, object]>([
  [
    'as seen',
    {},
    {
      player_id: 'vidulich',
      fantateam_id: 'tortelli',
      price: 10,
      price_percentage: 0.02,
      user_id: 'nives',
      my_user_id: 'irma',
    },
  ],
  ['by a member', { uid: 'duilio' }, silent],
  ['before the close', { auction: inPlay }, silent],
  ['after a late bid', { auction: { ...closed, price: 11 } }, told('cambiata')],
  ['to a team that cannot pay any more', { league: credits(33) }, told('massimo 9 ')],
  [
    'to a team whose last place was filled meanwhile',
    { league: oneForward, purchases: full },
    told('massimo 0 '),
  ],
  ['to whoever was expelled', { league: heldBy(null) }, told('non è più in lega')],
  [
    'to whoever was expelled, after somebody else has joined',
    { league: heldBy('oto') },
    told('non è più in lega'),
  ],
  ['of a player who is sold', { purchases: [samplePurchase('vidulich', 'lampare', 3)] }, told('già')],
  [
    'that was written before the line broke',
    { purchases: [sale], league: oneForward },
    { purchase_id: sale.purchase_id },
  ],
  ['of a player whose discard was cut off', { purchases: [discarded] }, { price: 0, fantateam_id: null }],
])('confirming a sale %s', (_, fields, expected) => {
  expect(decideSale(sampleScene({ auction: closed, uid: 'irma', ...fields }), seen)).toMatchObject(expected);
});

test('a player whom nobody took is written down without a team', () => {
  const auction = { ...closed, price: 0, fantateam_id: null, user_id: 'irma' };
  const unsold = decideSale(sampleScene({ auction, uid: 'irma' }), { price: 0, fantateam_id: null });
  expect(unsold).toMatchObject({ fantateam_id: null, price: 0, price_percentage: 0, call_type: 'random' });
});

test('one sale has one id on every device, and no other sale has it', () => {
  const ids = ['a', 'b', 'ab'].flatMap((league) =>
    ['p', 'q', 'bp'].flatMap((player) => [1, 2, now, now + 1].map((time) => saleId(league, player, time))),
  );
  expect(new Set(ids).size).toBe(ids.length);
  expect(saleId('a', 'p', now)).toBe(saleId('a', 'p', now));
  for (const id of ids)
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});

const lampare = sampleLeague().fantateams.find(({ fantateam_id }) => fantateam_id === 'lampare');
const nobody = { fantateam_id: 'no_one', team_name: 'no_one' } as const;

test.each<[string, Fields, typeof lampare | typeof nobody | null, number, object]>([
  ['at the figure shown', {}, lampare, 40, { fantateam_id: 'lampare', price: 40, price_percentage: 0.08 }],
  ['to nobody', {}, nobody, 40, { fantateam_id: null, price: 0, price_percentage: 0 }],
  ['without a choice', {}, null, 40, told('Seleziona una squadra')],
  ['above the maximum', {}, lampare, 477, told('Lampare FC può spendere al massimo 476 ')],
  ['for nothing', {}, lampare, 0, told('massimo')],
  ['while somebody is in play', { auction: inPlay }, lampare, 40, silent],
  ['of a player who is sold', { purchases: sold }, lampare, 40, told('già')],
])('assigning %s', (_, fields, team, price, expected) => {
  const scene = sampleScene({ uid: 'irma', ...fields });
  expect(decideAssignment(scene, 'vidulich', team, price)).toMatchObject(expected);
});

test('an assignment is the same at every try, and another one at another price', () => {
  const idAt = (price: number) =>
    assignedPlayer(sampleScene({ uid: 'irma' }), 'vidulich', lampare ?? null, price).purchase_id;
  expect(idAt(40)).toBe(idAt(40));
  expect(idAt(40)).not.toBe(idAt(41));
});

test('a team that this purchase fills does not call next', () => {
  const league = sampleLeague({
    number_of_players_selection: 'static',
    players_settings_data: { P: 0, D: 0, C: 0, A: 1 },
  });
  const scene = sampleScene({ league, auction: { ...closed, next_turn: 'lampare' }, uid: 'irma' });
  expect(nextTurnAfter(scene, confirmedSale(scene, 'vidulich'))).toBe('scirocco');
});

test('the order of a call starts with the caller, and a bid is laid over the order that the server holds', () => {
  const scene = sampleScene({ league: ordered });
  expect(openingOrder(scene, 'vidulich', 3, 'lampare')).toEqual([
    { fantateam_id: 'lampare', state: 'raised' },
    { fantateam_id: 'tortelli' },
    { fantateam_id: 'scirocco' },
    { fantateam_id: 'gabbiani' },
  ]);
  const present = {
    ...scene.auction,
    raise_state: [
      { fantateam_id: 'lampare', state: 'raised' as const },
      { fantateam_id: 'tortelli', state: 'folded' as const },
      { fantateam_id: 'gabbiani' },
    ],
    teamsToSkip: ['scirocco'],
  };
  expect(raisedOrder(scene, present, 'vidulich', 4, 'gabbiani')).toEqual([
    { fantateam_id: 'gabbiani', state: 'raised' },
    { fantateam_id: 'lampare' },
    { fantateam_id: 'tortelli', state: 'folded' },
    { fantateam_id: 'scirocco', state: 'folded' },
  ]);
  // Without the player's role nobody is folded for him.
  expect(raisedOrder(scene, present, 'newcomer', 4, 'lampare')).toEqual(present.raise_state);
});

test('the draw leaves out who is sold, excluded, without a place in any team or too dear for all, and goes by the role of the league’s rules', () => {
  const names = (fields: Fields, role: string | null, skipped: string[] = [], price = 1) =>
    drawPool(sampleScene(fields), role, skipped, () => price).map(({ player_id }) => player_id);
  expect(names({ purchases: sold }, 'A')).toEqual(['rostagno']);
  expect(names({ purchases: sold, league: twice }, 'A', ['rostagno'])).toEqual(['vidulich']);
  expect(names({ league: sampleLeague({ asta_type: 'mantra' }) }, 'T')).toEqual(['tessari']);
  expect(names({}, 'all')).toHaveLength(8);

  expect(names({ league: withoutForwards }, 'A')).toEqual([]);
  expect(names({ league: withoutForwards }, 'D')).not.toEqual([]);
  expect(names({ league: credits(3) }, 'D')).toEqual([]);
  expect(names({ league: credits(30) }, 'D')).toHaveLength(2);
  expect(names({ league: credits(30) }, 'D', [], 30)).toEqual([]);
});

const ids = Object.keys(samplePlayers);
const called = (player_ids: string[]) => player_ids.map((player_id) => samplePurchase(player_id, null, 0));

test.each<[string, Fields, ReturnType<typeof endOfCalls>]>([
  ['at the start', {}, null],
  ['when all are sold or discarded', { purchases: called(ids) }, 'no_players_left_text'],
  ['when all but one may be bought once more', { purchases: called(ids), league: twice }, null],
  [
    'when only forwards are left, whom nobody needs',
    { purchases: called(ids.slice(0, 6)), league: withoutForwards },
    'no_buyers_text',
  ],
  ['when nobody can pay', { league: credits(3) }, 'no_buyers_text'],
])('whether calls go on %s', (_, fields, expected) => {
  expect(endOfCalls(sampleScene(fields))).toBe(expected);
});
