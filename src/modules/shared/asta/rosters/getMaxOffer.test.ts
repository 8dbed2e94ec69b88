/*
 * Checks the most that a team may offer against worked figures for the four roster rules, in a
 * league where each team has 500 credits. `teamAfter` turns a short squad such as { P: 3, D: 8 }
 * into purchases, and these into the summary which the functions under test read. Each row of the
 * large table then puts the same question to `getMaxOffer`, `canBuyAtThisPrice` and
 * `getTeamThatCanBuyThePlayer`, whose answers have to agree. The tests after it cover a team
 * without credits, a player with several owners, and the places left.
 */
import type { Purchase, RosterRule } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { startingRosters } from '../league/defaultRosterSettings';
import { sampleLeague, samplePlayer, samplePlayers, samplePurchase } from '../testing/sampleLeague';
import { canBuyAtThisPrice } from './canBuyAtThisPrice';
import { getMaxOffer } from './getMaxOffer';
import { getPositionsLeft } from './getPositionsLeft';
import { getTeamPurchasesInfo } from './getTeamPurchasesInfo';
import { getTeamThatCanBuyThePlayer } from './getTeamThatCanBuyThePlayer';

type Squad = Partial<Record<ClassicRole, number>>;

const mantraRole = { P: 'Por', D: 'Dc', C: 'M', A: 'Pc' } as const;

/** The first team of a league after buying so many players of each role, for `spent` credits in all. */
function teamAfter(
  rule: RosterRule,
  squad: Squad,
  spent: number,
  asta_type: 'classic' | 'mantra' = 'classic',
) {
  const league = sampleLeague({ asta_type, ...startingRosters[rule] });
  const bought = (Object.keys(squad) as ClassicRole[]).flatMap((role) =>
    Array.from({ length: squad[role] ?? 0 }, (_, place) =>
      samplePlayer(`${role}${place}`, role, [mantraRole[role]]),
    ),
  );
  // The first player bears nearly the whole cost and the others cost 1 each, so that the sum is
  // `spent`: 130 credits for 11 players are 120 + 10 × 1. With an empty squad there is no
  // purchase, and `spent` has no effect.
  const purchases: Purchase[] = bought.map(({ player_id }, index) =>
    samplePurchase(player_id, 'gabbiani', index === 0 ? spent - bought.length + 1 : 1),
  );
  const players = Object.fromEntries(bought.map((player) => [player.player_id, player]));
  const summaries = getTeamPurchasesInfo({ purchases, players, league, otherPlayers: {} });
  // The player on offer has an id that no purchase has, so the rule about buying somebody twice
  // cannot influence the answer.
  const mayBuy = (role: ClassicRole) =>
    getTeamThatCanBuyThePlayer({ league, summaries, purchases, player: { player_id: 'new', role } }).some(
      ({ fantateam_id }) => fantateam_id === 'gabbiani',
    );
  return { league, summary: summaries.gabbiani, mayBuy };
}

// An empty static roster has 25 places, so the next player may cost 500 - 24 = 476. Once a minimum
// is met, another player of that role fills no gap: with two goalkeepers and 480 credits left, 16
// players are still missing, which gives 464. With too many in one role, the places left set the
// reserve: after { P: 9, D: 9 } 14 players are missing but only 7 places remain, so 6 credits are
// held back and 94 of the last 100 may be offered.
test.each<[RosterRule, Squad, number, ClassicRole | undefined, number]>([
  ['static', {}, 0, 'A', 476],
  ['static', {}, 0, undefined, 476],
  ['static', { P: 3, D: 8 }, 130, 'C', 357],
  ['static', { P: 3, D: 8 }, 130, 'P', 0],
  ['static', { P: 3, D: 8, C: 8, A: 6 }, 400, undefined, 0],
  ['min-max-per-role', {}, 0, 'P', 483],
  ['min-max-per-role', { P: 2 }, 20, 'P', 464],
  ['min-max-per-role', { P: 5 }, 20, 'P', 0],
  ['min-max-per-role', { P: 2, D: 6, C: 6, A: 4 }, 300, undefined, 200],
  // The last goalkeeper, and the last credit.
  ['min-max-per-role', { P: 1, D: 6, C: 6, A: 4 }, 499, 'P', 1],
  ['min-max-per-role', { P: 1, D: 6, C: 6, A: 4 }, 499, 'D', 0],
  ['no-limit-per-role', { D: 10 }, 300, 'D', 186],
  ['no-limit-per-role', { D: 25 }, 300, undefined, 200],
  ['no-limit-per-role', { D: 30 }, 300, 'P', 0],
  ['min-max-goalie-others', {}, 0, 'D', 479],
  ['min-max-goalie-others', {}, 0, 'P', 479],
  ['min-max-goalie-others', { P: 5, A: 2 }, 100, 'P', 0],
  ['min-max-goalie-others', { P: 2, C: 3 }, 500, 'A', 0],
  ['min-max-goalie-others', {}, 0, undefined, 479],
  // Nobody is in play, and only the goalkeeper is missing.
  ['min-max-goalie-others', { P: 1, D: 30 }, 405, undefined, 95],
  // A limit was lowered since, or a player's role has changed.
  ['static', { P: 5, D: 8, C: 8, A: 3 }, 400, 'P', 0],
  ['static', { P: 5, D: 8, C: 8, A: 3 }, 400, 'A', 100],
  ['static', { P: 5, D: 8, C: 7, A: 3 }, 400, 'A', 99],
  ['static', { P: 5, D: 8, C: 8, A: 4 }, 400, 'A', 0],
  ['static', { P: 9, D: 9 }, 400, 'C', 94],
  ['min-max-per-role', { P: 9, D: 16, C: 5, A: 2 }, 400, 'A', 100],
  ['min-max-per-role', { P: 9 }, 400, 'P', 0],
  ['min-max-goalie-others', { P: 9, D: 25 }, 400, 'P', 0],
  ['min-max-goalie-others', { P: 0, D: 34 }, 400, 'P', 100],
  ['min-max-goalie-others', { P: 9, D: 31 }, 400, undefined, 0],
])('%s: after %j for %i, at most for %s', (rule, squad, spent, role, offer) => {
  const { summary, mayBuy } = teamAfter(rule, squad, spent);
  expect(getMaxOffer(summary, rule, role)).toBe(offer);
  expect(canBuyAtThisPrice(summary, offer, rule, role)).toBe(true);
  // One credit more has to be refused, which makes the figure an exact limit. Where the offer is
  // 0, the line before expects a price of 0 to pass.
  expect(canBuyAtThisPrice(summary, offer + 1, rule, role)).toBe(false);
  if (role) expect(mayBuy(role)).toBe(offer > 0);
});

// Under 'static' the list of buyers looks at places alone, so here `mayBuy` is true although the
// offer is 0. The rows above contain no such case, or their last check would fail.
test('a team without credits but with a place is listed where each role has its number', () => {
  const { summary, mayBuy } = teamAfter('static', { P: 1 }, 500);
  expect(mayBuy('D')).toBe(true);
  expect(getMaxOffer(summary, 'static', 'D')).toBe(0);
});

// With one purchase per player the owners are not looked up, and lampare stays in the list
// although it has bordin already. From two on, an owner is left out.
test('where several teams may buy a player, none buys him twice', () => {
  const purchases = [samplePurchase('bordin', 'lampare', 10)];
  const buyers = (max_purchases_per_player: number) => {
    const league = sampleLeague({ max_purchases_per_player });
    const summaries = getTeamPurchasesInfo({ purchases, players: samplePlayers, league, otherPlayers: {} });
    const player = { player_id: 'bordin', role: 'P' } as const;
    return getTeamThatCanBuyThePlayer({ league, summaries, purchases, player }).map(
      (team) => team.fantateam_id,
    );
  };
  expect(buyers(1)).toEqual(['gabbiani', 'lampare', 'tortelli', 'scirocco']);
  expect(buyers(2)).toEqual(['gabbiani', 'tortelli', 'scirocco']);
});

// Both figures stop at 0 when a team has more than it may: nine defenders for eight places leave
// 0, not -1. Under 'min-max-goalie-others' the two defenders count towards the shared outfield
// limits, so 20 to 30 become 18 to 28.
test.each<[RosterRule, Squad, object]>([
  ['static', { P: 3, D: 2 }, { P: 0, D: 6, C: 8, A: 6 }],
  ['static', { P: 4, D: 9 }, { P: 0, D: 0, C: 8, A: 6 }],
  [
    'min-max-per-role',
    { P: 3, D: 2 },
    { P: { min: 0, max: 2 }, D: { min: 4, max: 8 }, C: { min: 6, max: 10 }, A: { min: 4, max: 8 } },
  ],
  ['no-limit-per-role', { P: 3, D: 2 }, { min: 20, max: 25 }],
  ['min-max-goalie-others', { P: 3, D: 2 }, { P: { min: 0, max: 2 }, otherRoles: { min: 18, max: 28 } }],
])('the places left under %s after %j', (rule, squad, left) => {
  const { league, summary } = teamAfter(rule, squad, 100);
  expect(getPositionsLeft(summary, league)).toEqual({ rule, left });
});
