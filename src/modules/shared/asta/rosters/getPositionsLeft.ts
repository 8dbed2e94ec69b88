/*
 * Subtracts what a team has bought from the limits in the league's settings. The rule chooses both
 * the shape of the settings and what is counted against them: the players of one role, the whole
 * roster, or goalkeepers apart from the others. The result carries the rule as its tag, so that a
 * caller can tell the shapes of `left` apart.
 */
import type { Limits, RosterSettings, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { countOutfield } from './quotas';
import { countTaken } from './slots';

/** How many players a team must (`min`) and may (`max`) still buy, as the league's rule counts them. */
export type PositionsLeft =
  | { rule: 'static'; left: Record<ClassicRole, number> }
  | { rule: 'min-max-per-role'; left: Record<ClassicRole, Limits> }
  | { rule: 'no-limit-per-role'; left: Limits }
  | { rule: 'min-max-goalie-others'; left: { P: Limits; otherRoles: Limits } };

/**
 * Neither figure falls below 0: limits of 2 to 5 become 0 to 2 with three owned, and 0 to 0 with
 * nine.
 */
const without = ({ min, max }: Limits, owned: number): Limits => ({
  min: Math.max(0, min - owned),
  max: Math.max(0, max - owned),
});

const byRole = <Left>(leftOf: (role: ClassicRole) => Left): Record<ClassicRole, Left> => ({
  P: leftOf('P'),
  D: leftOf('D'),
  C: leftOf('C'),
  A: leftOf('A'),
});

/** A team without a summary has bought nobody yet. */
export function getPositionsLeft(summary: TeamSummary | undefined, league: RosterSettings): PositionsLeft {
  const { positions = {}, n_purchases = 0 } = summary ?? {};
  switch (league.number_of_players_selection) {
    case 'static': {
      const figures = league.players_settings_data;
      return {
        rule: 'static',
        left: byRole((role) => Math.max(0, figures[role] - countTaken(positions[role]))),
      };
    }
    case 'min-max-per-role': {
      const figures = league.players_settings_data;
      return {
        rule: 'min-max-per-role',
        left: byRole((role) => without(figures[role], countTaken(positions[role]))),
      };
    }
    // Here the number of purchases counts, not the filled places, so a player whose role nobody
    // knows uses up a place too.
    case 'no-limit-per-role':
      return { rule: 'no-limit-per-role', left: without(league.players_settings_data, n_purchases) };
    case 'min-max-goalie-others': {
      const { P, otherRoles } = league.players_settings_data;
      return {
        rule: 'min-max-goalie-others',
        left: {
          P: without(P, countTaken(positions.P)),
          otherRoles: without(otherRoles, countOutfield(positions)),
        },
      };
    }
  }
}
