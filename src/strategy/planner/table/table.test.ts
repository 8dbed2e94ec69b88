/*
 * Checks the table from its data to the edits that come out of it. Small builders make players,
 * entries and a strategy of 500 credits, so that one percent is worth 5 credits; each test
 * overrides just what it is about. The tests cover percentages, tiers, search and filters, the
 * auction room, season statistics, sorting, and the change that a typed or chosen value saves.
 */
import { amountOf, percentageOf, shownPercentage } from '@/plain/percentages';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { defaultOrders, isSeparator, orderRows } from '../list/orderRows';
import { choiceEdit, numberEdit } from '../row/edits';
import { buildPlayersStats } from './buildSeason';
import { playersTableData, type TableArguments } from './playersTableData';
import type { StrategyColumn, StrategyTableRow } from './StrategyTableRow';

/**
 * The id is the name as given and the shown name is in capitals. The order of the mantra roles
 * matters: the tier tests rely on Dc being first, B second and Dd third.
 */
const player = (name: string, more: Partial<PlayerWithStats> = {}): PlayerWithStats => ({
  player_id: name,
  name: name.toUpperCase(),
  role: 'D',
  mantra_roles: ['Dc', 'B', 'Dd'],
  team_name_short: 'ATA',
  ...more,
});

const strategy: Strategy = {
  strategy_id: 's',
  strategy_name: 'Prima',
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
};

/**
 * Makes one player and one entry for each key. `more` is spread last, so a test may replace the
 * players or the entries altogether.
 */
function build(entries: Record<string, Partial<PlayerStrategy>>, more: Partial<TableArguments> = {}) {
  const names = Object.keys(entries);
  return playersTableData({
    players: names.map((name) => player(name)),
    playerStrategy: Object.fromEntries(
      names.map((name) => [name, { player_id: name, strategy_id: 's', ...entries[name] }]),
    ),
    strategy,
    strategyType: 'classic',
    myCredits: 500,
    role: 'D',
    search: '',
    filters: [],
    isOwn: true,
    ...more,
  });
}

/**
 * Looks through all tiers, so a test need not know in which one the player landed.
 */
function rowOf(entry: Partial<PlayerStrategy>, more?: Partial<TableArguments>): StrategyTableRow {
  const [row] = Object.values(build({ uno: entry }, more).rows).flat();
  if (!row) throw new Error('The player has no row');
  return row;
}

test('every price keeps its tenth of a percent on the way into the budget column and back', () => {
  // Every whole price from 0 to 500, both ends included.
  const prices = Array.from({ length: 501 }, (_, price) => price);
  // With 500 credits a price is a fifth of its number in percent: 33 credits are 6.6%.
  expect(prices.map((price) => shownPercentage(percentageOf(price, 500)))).toEqual(
    prices.map((price) => Number((price / 5).toFixed(1))),
  );
  // Here one percent is 3.5 credits, so shares are mostly not round, and prices above the 350
  // credits must survive as well.
  expect(prices.map((price) => amountOf(percentageOf(price, 350), 350))).toEqual(prices);
  // The shown share is cut, not rounded: 12.37 becomes 12.3. Amounts are rounded from the full
  // share: 61.85 gives 62 and 123.7 gives 124.
  expect([shownPercentage(12.37), amountOf(12.37, 500), amountOf(12.37, 1000)]).toEqual([12.3, 62, 124]);
});

// A second tier of 0 falls back to the first role's, and a 7 lands in 0 because the tiers end at
// 6.
test.each<[role: string, entry: Partial<PlayerStrategy>, tier: number]>([
  ['Dc', { fascia: 2, fascia_second: 4 }, 2],
  ['B', { fascia: 2, fascia_second: 4 }, 4],
  ['B', { fascia: 2, fascia_second: 0 }, 2],
  ['Dd', { fascia: 2, fascia_second: 4, fascia_third: 6 }, 6],
  ['Dc', { fascia: 7 }, 0],
  ['B', { fascia: 2, fascia_second: 7 }, 0],
])('in the mantra table of %s, %j stands in tier %i', (role, entry, tier) => {
  const table = build(
    { uno: entry },
    { role, strategyType: 'mantra', customFasce: { 6: { name: 'Ultimi' } } },
  );
  expect(Object.keys(table.rows)).toEqual(['0', '1', '2', '3', '4', '5', '6']);
  expect(table.rows[tier]).toHaveLength(1);

  // An edit must write to the field from which the row's tier was read. Otherwise choosing a tier
  // in the table of B would change the player's tier as Dc.
  const [row] = table.rows[tier] ?? [];
  const column = table.columns.find(({ accessor }) => accessor === 'fascia_main');
  const field = { Dc: 'fascia', B: 'fascia_second', Dd: 'fascia_third' }[role] ?? '';
  expect(row && column && choiceEdit(row, column, 3)).toEqual({
    player_id: 'uno',
    strategy_id: 's',
    [field]: 3,
  });
});

test('search goes by player and club, targets are followed or planned, and a comment leads the notes', () => {
  const players = [
    player('uno'),
    player('due', { team_name_short: 'BOL' }),
    player('atalino'),
    player('tre', { team_name_short: 'REN' }),
  ];
  // No entries are passed, so whatever is found comes from the players' own data and the followed
  // list.
  const found = (more: Partial<TableArguments>) =>
    Object.values(build({}, { players, ...more }).rows).flatMap((rows) =>
      rows.map(({ player_id }) => player_id),
    );
  // The search is trimmed and put in lower case. "uno" has nothing of it in his name and is found
  // by his club.
  expect(found({ search: 'aTaL ' })).toEqual(['uno', 'atalino']);
  // The code REN does not contain the word, so this passes only if the code is resolved to the
  // club's name.
  expect(found({ search: 'rennes' })).toEqual(['tre']);
  // A followed player is a target even without an entry in the strategy.
  expect(found({ filters: ['target'], allFollowedPlayers: ['due'] })).toEqual(['due']);
  expect(rowOf({ comment: 'Solo a poco', notes: ['rigorista'] }).notes).toEqual([
    'comment$$Solo a poco',
    'rigorista',
  ]);
  expect([rowOf({}).locked, rowOf({}, { isOwn: false }).locked]).toEqual([false, true]);
});

test('an auction room shows what was paid and by whom, and lets those call who may', () => {
  // The price differs from the planned 50, so the test can tell which of the two is shown.
  const purchase = { purchase_id: 'p', player_id: 'uno', user_id: '', fantaleague_id: '', price: 33 };
  const team = { fantateam_id: 't', team_name: 'Real Sottosuolo', max_credits: 500, position: 1 };
  const room = { isAsta: true, fantaTeams: { t: team }, myFantateam: team, astaMode: 'random' } as const;
  const bought = (fantateam_id: string | null) =>
    rowOf({ perc_price: 10 }, { ...room, purchases: { uno: { ...purchase, fantateam_id } } });
  expect(bought('t')).toMatchObject({ price: 33, purchased: 'Real Sottosuolo', yourPurchase: true });
  // A purchase without a team has no buyer's name to show and is not the user's, even though he
  // has a team.
  expect(bought(null)).toMatchObject({ purchased: 'Non comprato', yourPurchase: undefined });
  // Without a purchase the plan counts: 10% of 500 credits.
  expect(rowOf({ perc_price: 10 }, room)).toMatchObject({ price: 50 });

  // The call column comes first when it exists, so the first id tells whether it is there. In
  // random mode it needs the administrator; in "assegna" it does not.
  const firstColumn = (more: Partial<TableArguments>) => build({}, { ...room, ...more }).columns[0]?.id;
  expect([firstColumn({}), firstColumn({ imAdmin: true }), firstColumn({ astaMode: 'assegna' })]).toEqual([
    'fascia',
    'chiama',
    'assegna',
  ]);
  expect([build({}).columns.length, build({}, { role: 'P' }).columns.length]).toEqual([23, 21]);
});

test('statistics are those of the season, penalties count as goals, and what nobody knows stays empty', () => {
  // The earlier season has 9 goals, which would show up in the result if seasons were mixed.
  const stats = [
    { season: 's_23_24', presenze: 30, gf: 9 },
    { season: 's_24_25', presenze: 12, gf: 2, r_plus: 1 },
  ];
  const players = [player('uno', { active: true, stats }), player('due', { active: true }), player('tre')];
  const { uno, due, tre } = buildPlayersStats(players, 's_24_25');
  // The 2 goals and the 1 penalty make 3. Starts and minutes become 0 because the 12 appearances
  // are known.
  expect(uno).toMatchObject({ s_24_25_presenze: 12, s_24_25_gf: 3, s_24_25_titolare: 0, s_24_25_minuti: 0 });
  // He is active but has no statistics, so his figures are null rather than 0.
  expect(due).toMatchObject({ s_24_25_gf: null, s_24_25_titolare: null });
  expect(tre).toBeUndefined();
});

test('rows are sorted inside their tiers, or all together, and those without a value come last', () => {
  // At 500 credits the planned prices are 5, 100 and 25, while "senza" and "altro" have none.
  const { rows } = build({
    poco: { fascia: 1, perc_price: 1 },
    tanto: { fascia: 1, perc_price: 20 },
    senza: { fascia: 1 },
    altro: {},
    medio: { fascia: 3, perc_price: 5 },
  });
  // Reduces the list to tier numbers for separators and ids for players, so that one array shows
  // both the grouping and the order.
  const read = (...order: Parameters<typeof orderRows>[1] & object) =>
    orderRows(rows, order).map((item) => (isSeparator(item) ? item.fascia : item.player_id));
  // Tier 0 stands after the numbered tiers, and within tier 1 the dearest comes first.
  const byTier = [1, 'tanto', 'poco', 'senza', 3, 'medio', 0, 'altro'];
  expect(read(...defaultOrders)).toEqual(byTier);
  // Turning the tiers round puts 3 before 1 but leaves 0 at the end.
  expect(read({ id: 'fascia', direction: 'desc' }, { id: 'name', direction: 'asc' })).toEqual([
    ...[3, 'medio', 1, 'poco', 'senza', 'tanto', 0, 'altro'],
  ]);
  // Sorted by price there are no separators. The two without a price come last even in ascending
  // order, and the name decides between them.
  const flat = ['poco', 'medio', 'tanto', 'altro', 'senza'];
  expect(read({ id: 'price', direction: 'asc' }, { id: 'name', direction: 'asc' })).toEqual(flat);
  // An order with an empty id changes nothing, and the one after it still counts.
  expect(
    read({ id: 'price', direction: 'asc' }, { id: '', direction: 'desc' }, { id: 'name', direction: 'asc' }),
  ).toEqual(flat);
});

// The row starts at 10%, so typing 50 of 500 or 2000 of 20,000 changes nothing and saves nothing.
// Values above the column's maximum are brought down to it: 1500 becomes 1000, and 150% becomes
// 100%.
test.each<[column: string, typed: number, credits: number, change: object | undefined]>([
  ['price', 25, 500, { price: 25 }],
  ['price', 1500, 500, { price: 1000 }],
  ['price', 0, 500, { price: 0 }],
  ['price', 50, 500, undefined],
  ['price', 2000, 20_000, undefined],
  ['price', 3000, 20_000, { price: 3000 }],
  ['percentage', 5.5, 500, { perc_price: 5.5 }],
  ['percentage', 0.6, 500, { perc_price: 0.6 }],
  ['percentage', 150, 500, { perc_price: 100 }],
])('%s typed as %d, with %d credits, saves %j', (accessor, typed, myCredits, change) => {
  const column = build({}, { myCredits }).columns.find((one) => one.accessor === accessor) as StrategyColumn;
  const ids = { player_id: 'uno', strategy_id: 's' };
  const row = rowOf({ perc_price: 10 }, { myCredits });
  expect(numberEdit(row, column, typed)).toEqual(change && { ...ids, ...change });
});

test('a price typed in an auction room is a share of the league’s credits, whatever the strategy’s are', () => {
  // The league has 300 credits and the strategy 500, so the two would give different results.
  const room = { isAsta: true, myCredits: 300 };
  const column = build({}, room).columns.find(({ accessor }) => accessor === 'price') as StrategyColumn;
  // The entry's price of 50 is 10% of the strategy's 500; in the room the same share is 30.
  const row = rowOf({ price: 50, perc_price: 10 }, room);
  expect(row.price).toBe(30);
  // 60 of 300 credits are saved as 20%, with no absolute price, which would be in the wrong
  // credits for the strategy.
  expect(numberEdit(row, column, 60)).toEqual({ player_id: 'uno', strategy_id: 's', perc_price: 20 });
});
