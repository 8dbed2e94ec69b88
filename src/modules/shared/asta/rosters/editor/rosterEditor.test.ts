import fc from 'fast-check';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import { sampleLeague, samplePlayer, samplePlayers, samplePurchase } from '../../testing/sampleLeague';
import { getTeamPurchasesInfo } from '../getTeamPurchasesInfo';
import { addPlayer, canTakeBack, releasePlayer, takeBack, typeCreditsLeft, typePrice } from './editRosters';
import { getNewBudgets, getNewPurchases } from './getNewPurchases';
import { noEdits, type RosterEdits } from './RosterEdits';
import { type RosterFacts, type RosterRow, type Rosters, rostersOf } from './rostersOf';

const past = samplePlayer('mattiuzzi', 'C', ['C']);
const pastPlayers = { [past.player_id]: past };

const facts = (purchases: readonly Purchase[], league: AuctionLeague = sampleLeague()): RosterFacts => ({
  purchases,
  league,
  players: samplePlayers,
  pastPlayers,
});

const rowsOf = ({ teams }: Rosters): RosterRow[] =>
  teams.flatMap(({ positions }) => Object.values(positions).flat());

/** Throws for what is not there: each test knows its rosters. */
function find<Found>(all: readonly Found[], isWanted: (one: Found) => boolean): Found {
  const found = all.find(isWanted);
  if (!found) throw new Error('Not there');
  return found;
}
const teamOf = ({ teams }: Rosters, id: string) => find(teams, ({ fantateam_id }) => fantateam_id === id);
const rowOf = (rosters: Rosters, id: string) =>
  find(rowsOf(rosters), ({ player }) => player.player_id === id);
const creditsLeft = (rosters: Rosters, id: string) => {
  const { max_credits, spent } = teamOf(rosters, id);
  return max_credits - spent;
};

describe('a team that has spent 460 of 500', () => {
  const purchases = [samplePurchase('rostagno', 'gabbiani', 440), samplePurchase('melis', 'gabbiani', 20)];
  const rosters = rostersOf(facts(purchases), noEdits);
  const melis = rowOf(rosters, 'melis');
  const standing = (edits: RosterEdits, list: readonly Purchase[] = purchases) => {
    const { spent, max_credits } = teamOf(rostersOf(facts(list), edits), 'gabbiani');
    return [spent, max_credits, max_credits - spent];
  };
  const released = releasePlayer(noEdits, melis, 7);

  test.each<[string, RosterEdits, number[]]>([
    ['as it is', noEdits, [460, 500, 40]],
    ['releases who has cost 20 for 7', released, [440, 487, 47]],
    ['releases him for nothing', releasePlayer(noEdits, melis, 0), [440, 480, 40]],
    ['takes him back', takeBack(released, melis), [460, 500, 40]],
    ['has paid 25 for him', typePrice(noEdits, melis, '25'), [465, 500, 35]],
    ['has paid 25 and takes him back', takeBack(typePrice(released, melis, '25'), melis), [465, 500, 35]],
    ['has paid 12.7', typePrice(noEdits, melis, '12.7'), [452, 500, 48]],
    ['has paid nothing', typePrice(noEdits, melis, '0'), [460, 500, 40]],
    ['has been paid for him', typePrice(noEdits, melis, '-50'), [460, 500, 40]],
    ['has paid letters', typePrice(noEdits, melis, 'dieci'), [460, 500, 40]],
    ['gets a player', addPlayer(noEdits, rosters, 'gabbiani', 'okpara'), [461, 500, 39]],
    ['has 100 credits left', typeCreditsLeft(noEdits, teamOf(rosters, 'gabbiani'), '100'), [460, 560, 100]],
    ['has 5 too few', typeCreditsLeft(noEdits, teamOf(rosters, 'gabbiani'), '-5'), [460, 455, -5]],
    ['has no figure left', typeCreditsLeft(noEdits, teamOf(rosters, 'gabbiani'), ''), [460, 500, 40]],
  ])('%s', (_, edits, expected) => {
    expect(standing(edits)).toEqual(expected);
  });

  test('buys and loses players while the administrator works', () => {
    expect(standing(released, [...purchases, samplePurchase('okpara', 'gabbiani', 30)])).toEqual([
      470, 487, 17,
    ]);
    expect(standing(released, purchases.slice(0, 1))).toEqual([440, 500, 60]);
  });
});

test('rows follow the purchases, of which some have none', () => {
  const purchases = [
    samplePurchase('mattiuzzi', 'lampare', 9),
    samplePurchase('okpara', 'lampare', 30),
    samplePurchase('nobody knows him', 'lampare', 4),
    samplePurchase('melis', null, 0),
    samplePurchase('accardi', 'no_one', 0),
    samplePurchase('vidulich', 'deleted team', 50),
  ];
  const rosters = rostersOf(facts(purchases), noEdits);
  expect(rowsOf(rosters).map(({ player, venduto }) => [player.player_id, venduto])).toEqual([
    ['mattiuzzi', true],
    ['okpara', false],
  ]);
  // The room counts all three.
  expect(teamOf(rosters, 'lampare').spent).toBe(43);
  expect(Object.keys(getNewPurchases(rosters, sampleLeague()))).toEqual([
    'mattiuzzi-lampare',
    'okpara-lampare',
  ]);
});

test('who was released stays with the roster that has him now', () => {
  const purchases = [samplePurchase('okpara', 'lampare', 30)];
  const before = rostersOf(facts(purchases), noEdits);
  const moved = addPlayer(releasePlayer(noEdits, rowOf(before, 'okpara'), 10), before, 'tortelli', 'okpara');
  const canReturn = (max_purchases_per_player: number, edits: RosterEdits) => {
    const league = sampleLeague({ max_purchases_per_player });
    const rosters = rostersOf(facts(purchases, league), edits);
    return canTakeBack(rosters, rowOf(rosters, 'okpara'), league);
  };
  expect(canReturn(1, { ...moved, added: [] })).toBe(true);
  expect(canReturn(1, moved)).toBe(false);
  expect(canReturn(2, moved)).toBe(true);
  // A team has nobody twice.
  expect(canReturn(2, addPlayer(moved, before, 'lampare', 'okpara'))).toBe(false);
});

test('a player whom two teams have can be released and taken back, unless a third one gets him', () => {
  const purchases = [samplePurchase('okpara', 'lampare', 30), samplePurchase('okpara', 'scirocco', 8)];
  const before = rostersOf(facts(purchases), noEdits);
  const [first, second] = rowsOf(before) as [RosterRow, RosterRow];
  const canReturn = (edits: RosterEdits) => {
    const rosters = rostersOf(facts(purchases), edits);
    return canTakeBack(rosters, rowOf(rosters, 'okpara'), sampleLeague());
  };
  const released = releasePlayer(noEdits, first, 10);
  expect(canReturn(released)).toBe(true);
  expect(canReturn(addPlayer(releasePlayer(released, second, 3), before, 'tortelli', 'okpara'))).toBe(false);
});

test.each([null, 'no_one', 'deleted team'])(
  'a player whose purchase names %s can be put on a team',
  (nobody) => {
    const purchases = [samplePurchase('okpara', nobody, 0)];
    const edits = addPlayer(noEdits, rostersOf(facts(purchases), noEdits), 'tortelli', 'okpara');
    expect(rowOf(rostersOf(facts(purchases), edits), 'okpara').fantateam_id).toBe('tortelli');
  },
);

test('a sale takes the place of the same player added by hand, for good', () => {
  const edits = addPlayer(noEdits, rostersOf(facts([]), noEdits), 'tortelli', 'okpara');
  const sold = [samplePurchase('okpara', 'lampare', 30)];
  const owners = (all: RosterEdits) =>
    rowsOf(rostersOf(facts(sold), all)).map(({ fantateam_id, refund }) => [fantateam_id, refund]);
  expect(owners(edits)).toEqual([['lampare', null]]);
  const released = releasePlayer(edits, rowOf(rostersOf(facts(sold), edits), 'okpara'), 10);
  expect(owners(released)).toEqual([['lampare', 10]]);
});

describe('what is saved', () => {
  beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }));
  afterEach(() => jest.useRealTimers());

  test('kept, released and added players', () => {
    const kept = samplePurchase('melis', 'gabbiani', 20, { created_at: 5, call_type: 'skip', user_id: '' });
    const other = samplePurchase('okpara', 'gabbiani', 20, { created_at: 6, my_user_id: 'duilio' });
    const before = rostersOf(facts([kept, other]), noEdits);
    const edits = addPlayer(
      releasePlayer(typePrice(noEdits, rowOf(before, 'melis'), '25'), rowOf(before, 'okpara'), 7),
      before,
      'lampare',
      'vidulich',
    );
    const rosters = rostersOf(facts([kept, other]), edits);
    const [added] = edits.added;
    const common = { fantaleague_id: 'league', season: expect.any(String), updated_at: 1_000_000 };
    const administrator = { user_id: 'irma', my_user_id: 'irma' };
    expect(getNewPurchases(rosters, sampleLeague())).toStrictEqual({
      'melis-gabbiani': {
        ...common,
        ...administrator,
        purchase_id: 'melis-gabbiani',
        player_id: 'melis',
        fantateam_id: 'gabbiani',
        price: 25,
        price_percentage: 0.051,
        created_at: 5,
      },
      'okpara-gabbiani': null,
      [added?.purchase_id ?? '']: {
        ...common,
        ...administrator,
        purchase_id: added?.purchase_id,
        player_id: 'vidulich',
        fantateam_id: 'lampare',
        price: 1,
        price_percentage: 0.002,
        created_at: 1_000_000,
      },
    });
    expect(getNewBudgets(rosters, sampleLeague())).toEqual({ gabbiani: { max_credits: 487 } });
  });

  test('each of two purchases of one player goes by itself', () => {
    const purchases = [20, 5].map((price, index) =>
      samplePurchase('melis', 'gabbiani', price, { purchase_id: `sale ${index}` }),
    );
    const pricesAfter = (edits: RosterEdits) =>
      Object.values(getNewPurchases(rostersOf(facts(purchases), edits), sampleLeague())).map(
        (purchase) => purchase?.price,
      );
    expect(pricesAfter(noEdits)).toEqual([20, 5]);
    const second = find(rowsOf(rostersOf(facts(purchases), noEdits)), ({ price }) => price === 5);
    expect(pricesAfter(releasePlayer(noEdits, second, 5))).toEqual([20, undefined]);
  });

  test('nothing of a player who was added and released, and no share of an empty budget', () => {
    const edits = addPlayer(noEdits, rostersOf(facts([]), noEdits), 'lampare', 'melis');
    const row = rowOf(rostersOf(facts([]), edits), 'melis');
    expect(getNewPurchases(rostersOf(facts([]), releasePlayer(edits, row, 3)), sampleLeague())).toEqual({});
    const broke = typeCreditsLeft(edits, teamOf(rostersOf(facts([]), edits), 'lampare'), '-1');
    const [purchase] = Object.values(getNewPurchases(rostersOf(facts([]), broke), sampleLeague()));
    expect(purchase).toMatchObject({ price: 1, price_percentage: 0 });
  });
});

const teamIds = sampleLeague().fantateams.map(({ fantateam_id }) => fantateam_id);
const playerIds = [...Object.keys(samplePlayers), past.player_id, 'nobody knows him'];

const step = fc.record({
  kind: fc.constantFrom('sale', 'deletion', 'budget', 'price', 'release', 'return', 'addition', 'credits'),
  team: fc.constantFrom(...teamIds),
  player: fc.constantFrom(...playerIds),
  place: fc.nat(20),
  figure: fc.nat(120),
});
type Step = typeof step extends fc.Arbitrary<infer Value> ? Value : never;

interface Evening {
  purchases: readonly Purchase[];
  league: AuctionLeague;
  edits: RosterEdits;
}

const rostersIn = ({ purchases, league, edits }: Evening) => rostersOf(facts(purchases, league), edits);

/** The evening after one step, and what the administrator's own steps do to the credits that the team has left. */
function after(evening: Evening, { kind, team, player, place, figure }: Step): [Evening, string?, number?] {
  const { purchases, league, edits } = evening;
  const rosters = rostersIn(evening);
  const rows = rowsOf(rosters);
  const row = rows[place % Math.max(1, rows.length)];
  const edited = (next: RosterEdits, id: string, gain: number): [Evening, string, number] => [
    { ...evening, edits: next },
    id,
    gain,
  ];
  switch (kind) {
    case 'sale': {
      if (purchases.some(({ player_id }) => player_id === player)) return [evening];
      const sale = samplePurchase(player, team, figure, { purchase_id: `${player} ${place} ${figure}` });
      return [{ ...evening, purchases: [...purchases, sale] }];
    }
    case 'deletion':
      return [{ ...evening, purchases: purchases.filter((_, index) => index !== place) }];
    case 'budget': {
      const fantateams = league.fantateams.map((one) =>
        one.fantateam_id === team ? { ...one, max_credits: one.max_credits + figure } : one,
      );
      return [{ ...evening, league: { ...league, fantateams } }];
    }
    case 'credits': {
      const gain = figure - creditsLeft(rosters, team);
      return edited(typeCreditsLeft(edits, teamOf(rosters, team), `${figure}`), team, gain);
    }
    case 'addition': {
      const isTaken = rows.some((one) => one.player.player_id === player && one.refund === null);
      if (isTaken || !samplePlayers[player]) return [evening];
      return edited(addPlayer(edits, rosters, team, player), team, -1);
    }
    case 'price':
      if (!row || row.refund !== null) return [evening];
      return edited(typePrice(edits, row, `${figure + 1}`), row.fantateam_id, row.price - figure - 1);
    case 'release':
      if (!row || row.refund !== null) return [evening];
      return edited(releasePlayer(edits, row, figure), row.fantateam_id, figure);
    case 'return':
      if (!row || row.refund === null || !canTakeBack(rosters, row, league)) return [evening];
      return edited(takeBack(edits, row), row.fantateam_id, 0 - row.refund);
  }
}

test('no credit and no player gets lost, whatever arrives while rosters are edited', () => {
  fc.assert(
    fc.property(fc.array(step, { maxLength: 40 }), (steps) => {
      let evening: Evening = { purchases: [], league: sampleLeague(), edits: noEdits };
      for (const one of steps) {
        const before = rostersIn(evening);
        const [next, team, gain = 0] = after(evening, one);
        if (team) {
          const rosters = rostersIn(next);
          for (const id of teamIds) {
            expect(creditsLeft(rosters, id) - creditsLeft(before, id)).toBe(id === team ? gain : 0);
          }
        }
        evening = next;
      }

      const shown = rostersIn(evening);
      const changes = getNewPurchases(shown, evening.league);
      const budgets = getNewBudgets(shown, evening.league);
      const untouched = evening.purchases.filter(({ purchase_id }) => !(purchase_id in changes));
      const purchases = [...untouched, ...Object.values(changes).flatMap((purchase) => purchase ?? [])];
      const league = {
        ...evening.league,
        fantateams: evening.league.fantateams.map((team) => ({ ...team, ...budgets[team.fantateam_id] })),
      };
      const room = getTeamPurchasesInfo({
        purchases,
        league,
        players: samplePlayers,
        otherPlayers: pastPlayers,
      });
      for (const id of teamIds) {
        const { max_credits = 0, spent = 0 } = room[id] ?? {};
        expect(max_credits - spent).toBe(creditsLeft(shown, id));
      }
      const kept = rowsOf(shown).filter(({ refund }) => refund === null);
      const owned = purchases.filter(({ player_id }) => player_id !== 'nobody knows him');
      const pairs = (all: readonly (readonly [string, unknown])[]) => all.map(String).sort();
      expect(pairs(owned.map((one) => [one.player_id, one.fantateam_id]))).toEqual(
        pairs(kept.map((one) => [one.player.player_id, one.fantateam_id])),
      );
      expect(new Set(owned.map(({ player_id }) => player_id)).size).toBe(owned.length);
    }),
    { numRuns: 500 },
  );
});
