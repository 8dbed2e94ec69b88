/*
 * Checks how purchases become one summary per team: the places shown for each role, the credits
 * spent, and the share of the budget used. Most tests go through `summarize` or
 * `getTeamPurchasesInfo` and read the places as short strings made by `placesOf`. The summaries
 * are remembered between calls, which the test about a single sale relies on when it compares
 * identities. The last test covers the sorting of mantra rosters by itself.
 */
import type { Fantaleague, Purchase, RosterRule, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole, MantraRole, PlayerWithStats } from '@/store/records/players';
import { startingRosters } from '../league/defaultRosterSettings';
import { sampleLeague, samplePlayer, samplePlayers, samplePurchase } from '../testing/sampleLeague';
import { getRolesLeft } from './getRolesLeft';
import { getTeamPurchasesInfo } from './getTeamPurchasesInfo';
import { isTaken } from './slots';
import { sortPlayersByRoles } from './sortPlayersByRoles';

const summarize = (purchases: Purchase[], fields: Partial<Fantaleague> = {}) =>
  getTeamPurchasesInfo({ purchases, players: samplePlayers, league: sampleLeague(fields), otherPlayers: {} });

/** Each role's places, such as "accardi ." for a player and a free place. */
const placesOf = (summary?: TeamSummary) =>
  Object.fromEntries(
    Object.entries(summary?.positions ?? {}).map(([role, slots]) => [
      role,
      slots.map((slot) => (isTaken(slot) ? slot.player_id : '.')).join(' '),
    ]),
  );

// The purchases are given out of order, and `created_at` has to put bordin before zanotto. Those
// with no team, or with a team that is not in the league, appear nowhere.
test('a roster in order of purchase, what it cost, and what the strategy had planned', () => {
  const summaries = getTeamPurchasesInfo({
    purchases: [
      samplePurchase('rostagno', 'lampare', 50, { created_at: 2000 }),
      samplePurchase('zanotto', 'lampare', 0, { created_at: 3000 }),
      samplePurchase('bordin', 'lampare', 11, { created_at: 1000 }),
      samplePurchase('melis', null, 11),
      samplePurchase('accardi', 'no_one', 8),
      samplePurchase('okpara', 'dissolved', 8),
    ],
    players: samplePlayers,
    league: sampleLeague(),
    strategy: { budget: { P: 9, D: 11, C: 21, A: 59 } },
    otherPlayers: {},
  });
  expect(Object.keys(summaries)).toEqual(['gabbiani', 'lampare', 'tortelli', 'scirocco']);
  // A team that has bought nobody still gets a full summary, with the plan of the strategy and
  // nothing used.
  expect(summaries.scirocco).toMatchObject({
    spent: 0,
    n_purchases: 0,
    budgets: { A: { value: 59, used: 0 } },
  });
  // The used budget is in percent of the 500 credits: 11 for bordin are 2.2, and 50 for rostagno
  // are 10. Zanotto, who cost 0, takes a place below, but `n_purchases` is expected to be 2.
  expect(summaries.lampare).toMatchObject({
    spent: 61,
    n_purchases: 2,
    max_player: 25,
    min_player: 25,
    budgets: { P: { value: 9, used: 2.2 }, D: { value: 11, used: 0 }, A: { value: 59, used: 10 } },
  });
  expect(placesOf(summaries.lampare)).toEqual({
    P: 'bordin zanotto .',
    D: '. . . . . . . .',
    C: '. . . . . . . .',
    A: 'rostagno . . . . .',
  });
  expect(summaries.lampare?.positions.P?.[0]).toMatchObject({
    name: 'BORDIN',
    price: 11,
    time_purchase: 1000,
  });
});

const sales = ['tessari', 'melis', 'rostagno', 'vidulich', 'bordin'].map((id) =>
  samplePurchase(id, 'gabbiani', 5),
);

// How many free places are shown depends on the rule. 'min-max-per-role' fills each role up to its
// minimum, so one defender is followed by five free places out of six. 'no-limit-per-role' adds
// one free place after the players. 'min-max-goalie-others' fills up the goalkeepers to two and
// adds nothing after an outfield player. Mantra rosters show no free places, and have a line T
// between C and A.
test.each<[RosterRule, 'classic' | 'mantra', Record<string, string>]>([
  [
    'min-max-per-role',
    'classic',
    { P: 'bordin .', D: 'melis . . . . .', C: 'tessari . . . . .', A: 'rostagno vidulich . .' },
  ],
  ['no-limit-per-role', 'classic', { P: 'bordin .', D: 'melis .', C: 'tessari .', A: 'rostagno vidulich .' }],
  ['min-max-goalie-others', 'classic', { P: 'bordin .', D: 'melis', C: 'tessari', A: 'rostagno vidulich' }],
  ['no-limit-per-role', 'mantra', { P: 'bordin', D: 'melis', C: '', T: 'tessari', A: 'vidulich rostagno' }],
  [
    'min-max-goalie-others',
    'mantra',
    { P: 'bordin', D: 'melis', C: '', T: 'tessari', A: 'vidulich rostagno' },
  ],
])('the places that %s shows in a %s league', (rule, asta_type, places) => {
  const { gabbiani, lampare } = summarize(sales, { asta_type, ...startingRosters[rule] });
  expect(placesOf(gabbiani)).toEqual(places);
  // Budgets and places must have the same roles in the same order, T included for mantra.
  expect(Object.keys(gabbiani?.budgets ?? {})).toEqual(Object.keys(places));
  expect(gabbiani?.spent).toBe(25);
  // Lampare has bought nobody here. In a classic league each of its roles must then show a free
  // place, also under 'min-max-goalie-others', where a role with one player shows none.
  expect(getRolesLeft(lampare)).toEqual(asta_type === 'mantra' ? [] : ['P', 'D', 'C', 'A']);
});

const squad = (role: ClassicRole, count: number, name = role as string) =>
  Array.from({ length: count }, (_, index) => samplePlayer(`${name}${index}`, role, []));

// The two numbers are the players bought and the places expected. Too few are filled up, such as 2
// goalkeepers to 3 places, while too many are all kept, such as 4 in 4. Under 'no-limit-per-role'
// the free place is added even beyond the maximum: 31 players give 32 places.
test.each<[RosterRule, ClassicRole, number, number]>([
  ['static', 'P', 2, 3],
  ['static', 'P', 4, 4],
  ['min-max-per-role', 'P', 1, 2],
  ['min-max-per-role', 'P', 3, 3],
  ['min-max-per-role', 'P', 6, 6],
  ['no-limit-per-role', 'P', 31, 32],
  ['min-max-goalie-others', 'P', 6, 6],
  ['min-max-goalie-others', 'D', 31, 31],
])(
  'under %s a team with more %s than it may have, or fewer (%i), shows %i places and all its players',
  (rule, role, count, places) => {
    const bought = squad(role, count);
    const { gabbiani } = getTeamPurchasesInfo({
      purchases: bought.map(({ player_id }) => samplePurchase(player_id, 'gabbiani', 2)),
      players: Object.fromEntries(bought.map((player) => [player.player_id, player])),
      league: sampleLeague(startingRosters[rule]),
      otherPlayers: {},
    });
    expect(gabbiani?.positions[role]).toHaveLength(places);
    expect(gabbiani?.positions[role]?.filter(isTaken)).toHaveLength(count);
    expect(gabbiani).toMatchObject({
      spent: 2 * count,
      n_purchases: count,
      budgets: { [role]: { used: (100 * 2 * count) / 500 } },
    });
  },
);

// `hasLeft` depends on which of the two lists knows the player: those in `players` are still
// there, those found in `otherPlayers` alone have gone. The id 'unheard-of' is in neither, so he
// has no role and no place.
test('who has left the league is marked and keeps his place, also without his mantra roles', () => {
  const [left, playing] = [squad('D', 2, 'left'), squad('D', 7)];
  const byId = (players: typeof left) =>
    Object.fromEntries(players.map((player) => [player.player_id, player]));
  const info = (rule: RosterRule, asta_type: 'classic' | 'mantra', bought: typeof left) =>
    getTeamPurchasesInfo({
      purchases: [...bought, { player_id: 'unheard-of' }].map(({ player_id }) =>
        samplePurchase(player_id, 'gabbiani', 3),
      ),
      players: byId(playing),
      league: sampleLeague({ asta_type, ...startingRosters[rule] }),
      otherPlayers: byId(left),
    }).gabbiani;

  const [D0, D1, D2] = playing as [PlayerWithStats, PlayerWithStats, PlayerWithStats];
  const small = info('min-max-per-role', 'classic', [...left, D0, D1, D2]);
  expect(placesOf(small).D).toBe('left0 left1 D0 D1 D2 .');
  // A free place has no `non_presente` at all, and the default turns it into false for the
  // comparison.
  expect(small?.positions.D?.map(({ non_presente = false }) => non_presente)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
  // Nobody knows the last one's role, but he has been paid for.
  expect(small).toMatchObject({ spent: 18, n_purchases: 6 });
  // Nine defenders for eight places: those who have left are not dropped to make the roster fit.
  expect(placesOf(info('static', 'classic', [...playing, ...left])).D).toBe(
    'D0 D1 D2 D3 D4 D5 D6 left0 left1',
  );
  expect(placesOf(info('no-limit-per-role', 'mantra', left)).D).toBe('left0 left1');
});

// `toBe` compares identity, so the order of these calls matters: each one is compared with the
// summaries of the call before. The sales are copied to show that equal content is enough, and
// `updated_at` changes to show that unrelated fields of the league do not count.
test('a sale changes the summary of one team alone', () => {
  const first = summarize(sales);
  const next = [...sales.map((sale) => ({ ...sale })), samplePurchase('okpara', 'tortelli', 30)];
  const second = summarize(next, { updated_at: 'later' });
  expect(second.gabbiani).toBe(first.gabbiani);
  expect(second.tortelli).toMatchObject({ spent: 30 });
  // `with` returns a copy in which only the first sale differs, 6 credits instead of 5. Gabbiani's
  // total goes from 25 to 26, and tortelli keeps its object.
  const dearer = summarize(next.with(0, samplePurchase('tessari', 'gabbiani', 6)));
  expect(dearer.gabbiani).toMatchObject({ spent: 26 });
  expect(dearer.tortelli).toBe(second.tortelli);
  // The same purchases under another rule must be summarized again, or the old maximum of 25
  // players would remain.
  expect(summarize(next, startingRosters['no-limit-per-role']).tortelli).toMatchObject({ max_player: 30 });
});

// Each id is the player's own list of roles, so the expected order can be read directly. A single
// role comes before the same role with a second one, and the empty place goes last. All have the
// classic role 'D', which therefore cannot explain the order.
test('mantra rosters are shown by main role, then by second role', () => {
  const slot = (...mantra_roles: MantraRole[]) =>
    samplePlayer(mantra_roles.join('/'), 'D', mantra_roles) as never;
  const slots = [slot('Dd', 'E'), {}, slot('Dc', 'Ds'), slot('Dc'), slot('Por'), slot('Dc', 'B')];
  expect(sortPlayersByRoles(slots).map(({ player_id }) => player_id)).toEqual([
    'Por',
    'Dc',
    'Dc/B',
    'Dc/Ds',
    'Dd/E',
    undefined,
  ]);
});
