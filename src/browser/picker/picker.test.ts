/*
 * Checks the picker's logic without rendering: which rows the search and filters leave, what a
 * series of presses chooses, and which columns come out with which header and width. The cases go
 * through the real filter definitions, so ids, labels and defaults are tested with them.
 */
import { Dimensions } from 'react-native';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { FilterOption } from '@/store/records/requests';
import { appearancesFilter, clubFilter, clubsFilter, roleFilter } from '../pickerFilters';
import { buildColumnsDropdown } from './buildColumnsDropdown';
import { type FilterStates, getDataForFilters } from './getDataForFilters';
import { getFilters2 } from './getFilters2';

// Labels such as "Tutte" take part in the filtering and must be in the language that the cases
// use.
beforeAll(() => translation.changeLanguage('it'));

/**
 * SENZA has an empty club and no Mantra roles; Bestino has nothing but a name. A missing member
 * gives no values, so Bestino fails each active filter and shows up where none is active.
 */
const blank = { ...samplePlayers[0], name: 'SENZA', team_name_short: '', mantra_roles: [] };
const players = [...samplePlayers, blank, { name: 'Bestino' }];

// Filters come as functions because this table is built before `beforeAll` sets the language. In
// the last case "Tutti" is the label for all, which switches the role filter off, and `gone`
// belongs to no filter, so the text "z" alone decides.
test.each<[search: string, filters: () => FilterOption[], states: FilterStates, names: string[]]>([
  ['', () => [], {}, players.map(({ name = '' }) => name)],
  ['eS', () => [], {}, ['BESTINÒ', 'Bestino']],
  [' eS ', () => [], {}, ['BESTINÒ', 'Bestino']],
  ['', () => [clubFilter()], { team_name_short: 'ATA' }, ['ADUNTI', 'MERLAZZO']],
  ['merl', () => [clubsFilter()], { team_name_short: ['ATA', 'INT'] }, ['MERLAZZO']],
  ['', () => [clubsFilter(), roleFilter(false)], { team_name_short: ['ROM'], role: 'C' }, ['BESTINÒ']],
  ['', () => [roleFilter(true)], { mantra_roles: 'W' }, ['MERLAZZO']],
  ['', () => [appearancesFilter(38)], { presenze: 12 }, ['ZAPPALORI', 'ADUNTI', 'GROPPARO', 'SENZA']],
  ['z', () => [roleFilter(false)], { role: 'Tutti', gone: 'ATA' }, ['ZAPPALORI', 'MERLAZZO', 'SENZA']],
])('the text "%s" and what is chosen leave the right players', (search, filters, states, names) => {
  const rows = getDataForFilters(players, search, 'name', filters(), states);
  expect(rows.map(({ name }) => name)).toEqual(names);
});

/** What is chosen after each press; a control reports as the kit's group of buttons does. */
function press(filter: FilterOption, presses: readonly string[]) {
  // `other` belongs to another filter and must outlive each press.
  let states: FilterStates = { other: 'kept' };
  return presses.map((value) => {
    // Built anew for each press, since a control holds on to the choice it was made with.
    const [control] = getFilters2([filter], (update) => (states = update(states)), states);
    if (control?.type !== 'toggles') throw new Error('Nothing to press');
    const chosen = [control.chosen].flat();
    // A group with several values reports the whole list after the press, an exclusive one the
    // pressed value.
    const toggled = chosen.includes(value) ? chosen.filter((one) => one !== value) : [...chosen, value];
    control.onChange(undefined, control.exclusive ? value : toggled);
    expect(states).toHaveProperty('other', 'kept');
    return states[filter.filterId];
  });
}

// From ['Tutte'], pressing "ATA" reports both, and the label for all is dropped. Pressing "BOL"
// when it is the last one on reports an empty list, so the choice stays ['BOL']. With one club at
// a time, a second press on "BOL" goes back to the default, "Tutte".
test.each([
  [
    clubsFilter,
    ['ATA', 'BOL', 'ATA', 'BOL', 'Tutte', 'Tutte'],
    [['ATA'], ['ATA', 'BOL'], ['BOL'], ['BOL'], ['Tutte'], ['Tutte']],
  ],
  [clubFilter, ['ATA', 'BOL', 'BOL', 'Tutte'], ['ATA', 'BOL', 'Tutte', 'Tutte']],
])('presses choose one or several, and never nothing', (filter, presses, expected) => {
  expect(press(filter(), presses)).toEqual(expected);
});

const accessors = (isMantra: boolean, keys: string[]) =>
  buildColumnsDropdown(isMantra, keys, false).map(({ accessor }) => accessor);

// The repeated "fmv" counts once and "unknown" is left out. "role" follows the rule set, while the
// Mantra keys themselves yield nothing under the other one.
test('columns stand in the wanted order, under the rule set that is in force', () => {
  const keys = ['fmv', 'role', 'unknown', 'quotazione', 'name', 'mv_5_text', 'bonus_malus', 'fmv', 'open'];
  expect(accessors(false, keys)).toEqual(['fmv', 'role', 'quotazione', 'name', '5mv', 'bonus-malus', 'open']);
  expect(accessors(true, ['role', 'quotazione'])).toEqual(['mantra_roles', 'quotazione_mantra']);
  expect(accessors(false, ['mantra_roles', 'quotazione_mantra'])).toEqual([]);
});

test.each([
  [undefined, ''],
  [0, 'Fine St.'],
  [12, '12ª g'],
])('before match day %s the market value is headed "%s"', (day, header) => {
  expect(buildColumnsDropdown(false, ['actual_fvm'], false, day)).toMatchObject([{ Header: header }]);
});

// 280 px go to the other columns: 600 leaves 320 and 390 exactly 110, while 320 would leave 40 and
// is raised to the least, 110. A name that fills the table gets no width.
test.each([
  [390, false, 110],
  [320, false, 110],
  [600, false, 320],
  [390, true, undefined],
])('in a window of %s px, filled: %s, a name has %s px', (width, fullWidth, expected) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  const [name] = buildColumnsDropdown(false, ['name'], fullWidth);
  expect(name?.cellProps).toMatchObject({ width: expected, fullWidth });
  jest.restoreAllMocks();
});
