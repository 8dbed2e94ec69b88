import type { Purchase, RosterRule } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { sampleLeague, samplePlayer, samplePurchase, sampleRules } from '../testing/sampleLeague';
import { canBuyAtThisPrice } from './canBuyAtThisPrice';
import { getMaxOffer } from './getMaxOffer';
import { getTeamPurchasesInfo } from './getTeamPurchasesInfo';
import { getTeamThatCanBuyThePlayer } from './getTeamThatCanBuyThePlayer';

type Squad = Partial<Record<ClassicRole, number>>;

const mantraRole = { P: 'Por', D: 'Dc', C: 'M', A: 'Pc' } as const;

/** The first team of a league after it has bought so many players of each role, for `spent` credits in all. */
function teamAfter(
  rule: RosterRule,
  squad: Squad,
  spent: number,
  asta_type: 'classic' | 'mantra' = 'classic',
) {
  const league = sampleLeague({ asta_type, ...sampleRules[rule] });
  const bought = (Object.keys(squad) as ClassicRole[]).flatMap((role) =>
    Array.from({ length: squad[role] ?? 0 }, (_, place) =>
      samplePlayer(`${role}${place}`, role, [mantraRole[role]]),
    ),
  );
  const purchases: Purchase[] = bought.map(({ player_id }, index) =>
    samplePurchase(player_id, 'gabbiani', index === 0 ? spent - bought.length + 1 : 1),
  );
  const players = Object.fromEntries(bought.map((player) => [player.player_id, player]));
  const summaries = getTeamPurchasesInfo({ purchases, players, league, otherPlayers: {} });
  const mayBuy = (role: ClassicRole) =>
    getTeamThatCanBuyThePlayer({ league, summaries, purchases, player: { player_id: 'new', role } }).some(
      ({ fantateam_id }) => fantateam_id === 'gabbiani',
    );
  return { league, summary: summaries.gabbiani, mayBuy };
}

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
  ['no-limit-per-role', { D: 10 }, 300, 'D', 186],
  ['no-limit-per-role', { D: 25 }, 300, undefined, 200],
  ['no-limit-per-role', { D: 30 }, 300, 'P', 0],
  ['min-max-goalie-others', {}, 0, 'D', 479],
  ['min-max-goalie-others', {}, 0, 'P', 479],
  ['min-max-goalie-others', { P: 5, A: 2 }, 100, 'P', 0],
  ['min-max-goalie-others', { P: 2, C: 3 }, 500, 'A', 0],
])('%s: after %j for %i, at most for %s', (rule, squad, spent, role, offer) => {
  const { summary, mayBuy } = teamAfter(rule, squad, spent);
  expect(getMaxOffer(summary, rule, role)).toBe(offer);
  expect(canBuyAtThisPrice(summary, offer, rule, role)).toBe(true);
  expect(canBuyAtThisPrice(summary, offer + 1, rule, role)).toBe(false);
  if (role) expect(mayBuy(role)).toBe(offer > 0);
});
