import type { Fantaleague } from '@/store/records/auctions';
import { readAssignment, readAuction } from './readAuction';
import { readLeague } from './readLeague';
import { readPurchases } from './readPurchases';

const league = (fields: object) => readLeague({ fantaleague_id: 'l', ...fields } as Fantaleague);

test.each([
  ['close_auction', 's1'],
  ['confirm', null],
  ['reset', null],
])('after "%s" the record is held for the sale %s', (update_type, sale_id) => {
  expect(readAuction({ update_type, sale_id: 's1' })).toMatchObject({ sale_id });
});

test('a shared record is read whole, whatever the database kept of it', () => {
  const atRest = readAuction(null);
  expect(atRest).toMatchObject({
    player_id: null,
    price: 0,
    raise_state: [],
    teamsToSkip: [],
    next_turn: null,
  });
  expect(readAuction('odd')).toEqual(atRest);
  const odd = readAuction({
    price: '12',
    asta_state: 'open',
    update_type: 'newer kind',
    // A list whose first place was emptied comes back as a record.
    raise_state: {
      1: { fantateam_id: 'b', state: 'raised' },
      2: { fantateam_id: 'c', state: 'odd' },
      3: 'odd',
    },
    teamsToSkip: ['b', null, 7],
  });
  expect(odd).toMatchObject({
    price: 12,
    asta_state: null,
    update_type: null,
    raise_state: [{ fantateam_id: 'b', state: 'raised' }, { fantateam_id: 'c' }],
    teamsToSkip: ['b'],
  });
  expect(readAssignment({})).toBeNull();
  expect(readAssignment({ player_id: 'p' })).toMatchObject({ player_id: 'p', price: 0, fantateam_id: null });
});

test.each([
  [
    'without a rule, the older one',
    { player_per_position: { P: 2, D: 7, C: 7, A: 5 } },
    'static',
    { P: 2, A: 5 },
  ],
  ['without any rule, what new leagues start with', {}, 'static', { P: 3, D: 8, C: 8, A: 6 }],
  [
    'a mantra league without a rule',
    { asta_type: 'mantra', min_player: 27 },
    'no-limit-per-role',
    { min: 27, max: 30 },
  ],
  [
    'figures that were typed',
    {
      number_of_players_selection: 'min-max-per-role',
      players_settings_data: { P: { min: '2', max: '5' }, D: { min: 6 } },
    },
    'min-max-per-role',
    { P: { min: 2, max: 5 }, D: { min: 6, max: 0 }, A: { min: 0, max: 0 } },
  ],
])('roster of a league: %s', (_, fields, rule, figures) => {
  const { number_of_players_selection, players_settings_data } = league(fields);
  expect(number_of_players_selection).toBe(rule);
  expect(players_settings_data).toMatchObject(figures);
});

test('a league’s teams stand in call order, and its timers have their defaults', () => {
  const read = league({
    fantateams: [
      { fantateam_id: 'c', position: 2, max_credits: '450' },
      { fantateam_id: 'b', position: 2, user_id: '' },
      { fantateam_id: 'a', position: 1 },
    ],
    num_credits: 300,
    counter_time: 0,
    min_audio_wait: 'odd',
  });
  expect(read.fantateams.map(({ fantateam_id }) => fantateam_id)).toEqual(['a', 'c', 'b']);
  expect(read.fantateams.map(({ team_name }) => team_name)).toEqual(['', '', '']);
  expect(read.fantateams.map(({ max_credits }) => max_credits)).toEqual([300, 450, 300]);
  expect(read.fantateams[2]?.user_id).toBeNull();
  expect(read).toMatchObject({ counter_time_first: 20, counter_time: 10, min_audio_wait: 5, timeToPass: 8 });
  expect(league({ counter_time_first: 30 }).timeToPass).toBe(24);
});

test.each([
  ['the same for all teams', [1000, 1000], 1000],
  ['different for a team', [1000, 1020], 500],
  ['nothing for all teams', [0, 0], 500],
  ['not told', [undefined, undefined], 500],
])('budgets that are %s give the league its credits', (_, budgets, credits) => {
  const fantateams = budgets.map((max_credits, position) => ({
    fantateam_id: `${position}`,
    position,
    max_credits,
  }));
  expect(league({ fantateams, num_credits: 500 }).num_credits).toBe(credits);
});

test('purchases: what names no player is left out, and a time that is none does not reach the history', () => {
  const sale = {
    purchase_id: 'a',
    player_id: 'vidulich',
    fantateam_id: 'lampare',
    price: '12',
    created_at: 5,
  };
  // A record is what its key says, whatever it calls itself.
  const purchases = readPurchases({ a: sale, b: { ...sale, created_at: 'ieri' }, c: { price: 3 }, d: null });
  expect(purchases.map(({ purchase_id, price, created_at }) => [purchase_id, price, created_at])).toEqual([
    ['a', 12, 5],
    ['b', 12, undefined],
  ]);
});
