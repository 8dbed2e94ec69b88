/*
 * Plays random auctions to test a promise: a team that stays within its highest offer can complete
 * its roster and never exceeds a limit or its credits. Generators supply the roster rule, the
 * credits and a list of wishes. `openTeam` keeps the purchases of a single team, and works out its
 * summary afresh for each offer. The wishes are bought first, then each group is filled up to its
 * minimum at 1 credit per player.
 */
import fc from 'fast-check';
import type { Limits, Purchase, RosterSettings } from '@/store/records/auctions';
import type { ClassicRole, MantraRole, PlayerWithStats, RuleSet } from '@/store/records/players';
import { groupsOf } from '../testing/groupsOf';
import { sampleLeague, samplePlayer, samplePurchase } from '../testing/sampleLeague';
import { getMaxOffer } from './getMaxOffer';
import { getTeamPurchasesInfo } from './getTeamPurchasesInfo';
import { getTeamThatCanBuyThePlayer } from './getTeamThatCanBuyThePlayer';

const roles: readonly ClassicRole[] = ['P', 'D', 'C', 'A'];
const mainRoles: Readonly<Record<ClassicRole, MantraRole>> = { P: 'Por', D: 'E', C: 'T', A: 'Pc' };

/**
 * The maximum is never below the minimum and is at least 1: 0 and 0 give 0 to 1, while 4 and 3
 * give 4 to 7.
 */
const limits = fc
  .tuple(fc.nat({ max: 4 }), fc.nat({ max: 3 }))
  .map(([min, more]): Limits => ({ min, max: Math.max(1, min + more) }));
const byRole = <Figure>(figure: fc.Arbitrary<Figure>) =>
  fc.record({ P: figure, D: figure, C: figure, A: figure });

/**
 * Each rule is generated together with the shape of settings that belongs to it, so no impossible
 * pair arises.
 */
const settings: fc.Arbitrary<RosterSettings> = fc.oneof(
  fc.record({
    number_of_players_selection: fc.constant('static' as const),
    players_settings_data: byRole(fc.integer({ min: 1, max: 4 })),
  }),
  fc.record({
    number_of_players_selection: fc.constant('min-max-per-role' as const),
    players_settings_data: byRole(limits),
  }),
  fc.record({
    number_of_players_selection: fc.constant('no-limit-per-role' as const),
    players_settings_data: limits,
  }),
  fc.record({
    number_of_players_selection: fc.constant('min-max-goalie-others' as const),
    players_settings_data: fc.record({ P: limits, otherRoles: limits }),
  }),
);

const wishes = fc.array(
  fc.record({ role: fc.constantFrom(...roles), share: fc.double({ min: 0, max: 1, noNaN: true }) }),
  { maxLength: 25 },
);

/** A team that buys alone in its league. */
function openTeam(rules: RosterSettings, asta_type: RuleSet, max_credits: number) {
  const team = { fantateam_id: 'team', team_name: 'Team', max_credits, position: 1 };
  const league = sampleLeague({ asta_type, ...rules, fantateams: [team] });
  const players: Record<string, PlayerWithStats> = {};
  const purchases: Purchase[] = [];
  const owned = (group: ReturnType<typeof groupsOf>[number]) =>
    purchases.filter(({ player_id }) => group.roles.some((role) => players[player_id]?.role === role)).length;
  return {
    owned,
    spent: () => purchases.reduce((sum, { price }) => sum + price, 0),
    /** What the team may pay for the next player of the role, after asking in both ways. */
    offerFor(role: ClassicRole) {
      const summaries = getTeamPurchasesInfo({ purchases, players, league, otherPlayers: {} });
      const offer = getMaxOffer(summaries.team, rules.number_of_players_selection, role);
      const buyers = getTeamThatCanBuyThePlayer({
        league,
        summaries,
        purchases,
        player: { player_id: 'next', role },
      });
      // The list of buyers and the highest offer are worked out separately, and must agree before
      // each purchase.
      expect(buyers.length > 0).toBe(offer > 0);
      return offer;
    },
    buy(role: ClassicRole, price: number) {
      // The number of purchases so far makes each id unique, such as "P0" and then "D1"; two
      // players with one id would overwrite each other in `players`.
      const player = samplePlayer(`${role}${purchases.length}`, role, [mainRoles[role]]);
      players[player.player_id] = player;
      purchases.push(samplePurchase(player.player_id, 'team', price));
    },
  };
}

test('who never offers more than he may can always fill his roster, and never overfills it', () => {
  fc.assert(
    fc.property(
      settings,
      fc.constantFrom<RuleSet>('classic', 'mantra'),
      fc.integer({ min: 1, max: 60 }),
      wishes,
      (rules, asta_type, more, wanted) => {
        const groups = groupsOf(rules);
        // The team can pay 1 credit for each required player and has at least 1 more: minimums
        // that add up to 6, with 1 extra, make 7 credits.
        const credits = groups.reduce((sum, { min }) => sum + min, more);
        const team = openTeam(rules, asta_type, credits);
        for (const { role, share } of wanted) {
          const offer = team.offerFor(role);
          // The price lies between 1 and the offer: half of 9 is rounded to 5, and a share of 0
          // still costs 1.
          if (offer > 0) team.buy(role, Math.max(1, Math.round(share * offer)));
        }
        for (const group of groups) {
          const role = group.roles.at(-1) ?? 'A';
          // If an earlier offer had been too high, the credits would run out here and the offer
          // would drop to 0 before the minimum is reached.
          while (team.owned(group) < group.min) {
            expect(team.offerFor(role)).toBeGreaterThan(0);
            team.buy(role, 1);
          }
          expect(team.owned(group)).toBeLessThanOrEqual(group.max);
        }
        expect(team.spent()).toBeLessThanOrEqual(credits);
      },
    ),
    { numRuns: 500 },
  );
});
