/*
 * Checks the roster draft's conversions and its validator against the real starting rosters. The
 * first test takes each roster to a draft and back. The table then overlays typed figures on a
 * rule's starting draft and expects the places to mend with their text, and the last test follows
 * typed figures through to the payload.
 */
import { translation } from '@/i18n';
import { startingRosters } from '@/modules/shared/asta/league/defaultRosterSettings';
import type { RosterRule } from '@/store/records/auctions';
import { rosterDraftOf, rosterOf, rosterProblem, startingDraft } from './rosterDraft';

// Conversion must lose nothing, or merely opening and saving the form would change a league's
// roster.
test.each(Object.values(startingRosters))('$number_of_players_selection comes back as it was', (roster) => {
  const draft = rosterDraftOf(roster);
  expect(rosterProblem(draft)).toBeNull();
  expect(rosterOf(draft)).toEqual(roster);
});

/**
 * zeros('min', 'max') gives { min: '0', max: '0' }, figures as text just as a form holds them.
 */
const zeros = (...places: string[]) => Object.fromEntries(places.map((place) => [place, '0']));

// The order of places matters, since toEqual compares arrays by position. "A squad of nobody"
// names only max because a minimum of 0 is no obstacle. In the row on numbers, "100" would sort
// before "22" as text and the crossing would be missed.
test.each<[string, RosterRule, Record<string, string>, string[], Parameters<typeof translation.t>[0]]>([
  ['an emptied limit', 'static', { D: '' }, ['D'], 'roster_figure_needed_text'],
  [
    'no whole numbers',
    'static',
    { D: '1.5', C: 'otto', A: '-1' },
    ['D', 'C', 'A'],
    'roster_figure_needed_text',
  ],
  ['nobody to buy', 'static', zeros('P', 'D', 'C', 'A'), ['P', 'D', 'C', 'A'], 'roster_empty_text'],
  ['a squad of nobody', 'no-limit-per-role', zeros('min', 'max'), ['max'], 'roster_empty_text'],
  ['a crossed squad', 'no-limit-per-role', { min: '31' }, ['min', 'max'], 'roster_min_above_max_text'],
  ['a crossed role', 'min-max-per-role', { 'C.max': '5' }, ['C.min', 'C.max'], 'roster_min_above_max_text'],
  [
    'limits compared as numbers',
    'min-max-goalie-others',
    { 'otherRoles.min': '100' },
    ['otherRoles.min', 'otherRoles.max'],
    'roster_min_above_max_text',
  ],
])('%s has to be mended', (_, rule, typed, places, text) => {
  const draft = startingDraft(rule);
  const problem = rosterProblem({ rule, figures: { ...draft.figures, ...typed } });
  expect(problem).toEqual({ places, text: translation.t(text) });
});

// Zero is refused only when it stands in all the maxima. ' 12' passes because blanks around the
// digits are allowed and Number drops them; C and A keep their starting 8 and 6.
test('a role may go without players, and typed figures are sent as numbers', () => {
  const draft = startingDraft('static');
  const typed = { ...draft, figures: { ...draft.figures, P: '0', D: ' 12' } };
  expect(rosterProblem(typed)).toBeNull();
  expect(rosterOf(typed).players_settings_data).toEqual({ P: 0, D: 12, C: 8, A: 6 });
});
