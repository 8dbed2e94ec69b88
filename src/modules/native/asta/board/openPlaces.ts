import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { getPositionsLeft } from '@/modules/shared/asta/rosters/getPositionsLeft';
import type { Limits, RosterSettings, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';

interface Figure {
  label?: string;
  count: number;
}

/** A line about the places that a team has still to fill. */
export interface OpenPlaces {
  /** Whose places these are; absent where the rule knows no roles. */
  role?: ClassicRole | 'otherRoles';
  figures: Figure[];
  /** Percent of the team's credits: what it has spent on the role, and what the strategy plans for it. */
  budget?: { value?: number; used: number };
}

const roles = ['P', 'D', 'C', 'A'] as const;

/** In the lines that the league's roster rule asks for. */
export function openPlaces(summary: TeamSummary, league: RosterSettings): OpenPlaces[] {
  const open = getPositionsLeft(summary, league);
  switch (open.rule) {
    case 'static':
      return roles.map((role) => ({
        role,
        figures: [{ count: open.left[role] }],
        budget: summary.budgets[role],
      }));
    case 'min-max-per-role':
      return roles.map((role) => ({ role, figures: minAndMax(open.left[role], 'm:', 'M:') }));
    case 'min-max-goalie-others':
      return [
        { role: 'P', figures: minAndMax(open.left.P, 'm:', 'M:') },
        { role: 'otherRoles', figures: minAndMax(open.left.otherRoles, 'm:', 'M:') },
      ];
    case 'no-limit-per-role': {
      const { min, max } = open.left;
      if (min === max) return [{ figures: [{ count: min }] }];
      const least = `${startCase(translation.t('min_label'))}:`;
      const most = `${startCase(translation.t('max_label'))}:`;
      return minAndMax(open.left, least, most).map((figure) => ({ figures: [figure] }));
    }
  }
}

const minAndMax = ({ min, max }: Limits, least: string, most: string): Figure[] => [
  { label: least, count: min },
  { label: most, count: max },
];
