import { translation } from '@/i18n';
import { startingRosters } from '@/modules/shared/asta/league/defaultRosterSettings';
import type { RosterRule, RosterSettings } from '@/store/records/auctions';

/** A roster rule while it is edited: its figures are what the person has typed, by their place ("D", "D.min"). */
export interface RosterDraft {
  rule: RosterRule;
  figures: Readonly<Record<string, string>>;
}

/** Whose places a figure counts: a role's, the other roles' together, or the whole squad's. */
export type FigureGroup = 'P' | 'D' | 'C' | 'A' | 'otherRoles' | 'squad';

const roles: readonly FigureGroup[] = ['P', 'D', 'C', 'A'];

export const figureGroups: Readonly<Record<RosterRule, readonly FigureGroup[]>> = {
  static: roles,
  'min-max-per-role': roles,
  'no-limit-per-role': ['squad'],
  'min-max-goalie-others': ['P', 'otherRoles'],
};

export const bounds = ['min', 'max'] as const;
export type Bound = (typeof bounds)[number];

/** Where the draft keeps a figure. The rule "static" has one for each role, the others have two. */
export const placeOf = (group: FigureGroup, bound?: Bound) =>
  [group === 'squad' ? null : group, bound].filter(Boolean).join('.');

export function rosterDraftOf({
  number_of_players_selection,
  players_settings_data,
}: RosterSettings): RosterDraft {
  const figures = Object.entries(players_settings_data).flatMap(
    ([place, figure]: [string, object | number]) =>
      typeof figure === 'number'
        ? [[place, String(figure)]]
        : Object.entries(figure).map(([bound, value]) => [`${place}.${bound}`, String(value)]),
  );
  return { rule: number_of_players_selection, figures: Object.fromEntries(figures) };
}

/** The draft of a rule that somebody has just chosen. */
export const startingDraft = (rule: RosterRule) => rosterDraftOf(startingRosters[rule]);

export interface RosterProblem {
  /** The figures to mend, by their place. */
  places: readonly string[];
  text: string;
}

/** With such figures nobody could finish his roster, or even begin it. */
export function rosterProblem({ rule, figures }: RosterDraft): RosterProblem | null {
  const places = Object.keys(figures);
  const untold = places.filter((place) => !/^\s*\d+\s*$/.test(figures[place] ?? ''));
  if (untold.length > 0) return { places: untold, text: translation.t('roster_figure_needed_text') };

  const figureOf = (place: string) => Number(figures[place]);
  const crossed = figureGroups[rule]
    .map((group) => bounds.map((bound) => placeOf(group, bound)))
    .filter(([min = '', max = '']) => figureOf(min) > figureOf(max));
  if (crossed.length > 0) return { places: crossed.flat(), text: translation.t('roster_min_above_max_text') };

  const most = places.filter((place) => !place.endsWith('min'));
  if (most.every((place) => figureOf(place) === 0))
    return { places: most, text: translation.t('roster_empty_text') };
  return null;
}

/** What the services are sent. The draft has to be without a problem. */
export function rosterOf({ rule, figures }: RosterDraft): RosterSettings {
  const figureOf = (group: FigureGroup) =>
    rule === 'static'
      ? Number(figures[placeOf(group)])
      : Object.fromEntries(bounds.map((bound) => [bound, Number(figures[placeOf(group, bound)])]));
  const groups = figureGroups[rule];
  return {
    number_of_players_selection: rule,
    players_settings_data:
      rule === 'no-limit-per-role'
        ? figureOf('squad')
        : Object.fromEntries(groups.map((group) => [group, figureOf(group)])),
  } as RosterSettings;
}
