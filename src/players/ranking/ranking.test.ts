/*
 * Checks the ranking table and the filter controls against the sample players. The made-up seasons
 * each set a trap: duplicates marked as extra, balances around 0, and prices that differ between
 * the two rule sets. The controls are tested through their change handlers, with a mock that
 * records each selection they hand on.
 */
import { translation } from '@/i18n';
import type { PlayerFilters, StatisticChoice } from '@/store/records/requests';
import { initialFilters } from '@/store/slices/appGeneral';
import { samplePlayers } from '../list/samplePlayers';
import { getFilterData } from './getFilterData';
import { getFilters } from './getFilters';

// The result of the call is returned so that Jest can wait for the language before the first test.
beforeAll(() => translation.changeLanguage('it'));

/**
 * Copies of the same players: if extras were let through, names would turn up twice in the
 * rankings of 'now'.
 */
const extras = samplePlayers.map((player) => ({ ...player, extra: true }));
/**
 * The classic price is 9 for everyone, so a mantra ranking that read it would leave the season's
 * order as it is.
 */
const prices = { quotazione: 9, quotazione_mantra: 1, classic_10_no_mod_median: 4.2 };
/**
 * In 'balanced' the first four have 5 appearances and the rest none. So 3, 0 and -2 are ranked in
 * this order, while the missing balance and the 0 without appearances are left out.
 */
const balances = [-2, 0, 3, undefined, 0];
const seasons = {
  now: [...samplePlayers, ...extras],
  balanced: samplePlayers.map((player, index) => ({
    ...player,
    bonus_malus: balances[index],
    presenze: index < 4 ? 5 : 0,
  })),
  priced: samplePlayers.map((player, index) => ({ ...player, ...prices, quotazione_mantra: index })),
};

const ranking = (
  statistic: StatisticChoice,
  season: string,
  isMantra = false,
  filters: Partial<PlayerFilters> = {},
) => getFilterData(statistic, seasons, isMantra, { ...initialFilters, ...filters }, season, null, undefined);

// Each case has a label, the finished ranking and the expected names from top to bottom.
test.each<[string, ReturnType<typeof ranking>, string[]]>([
  [
    'the highest first, level ones as the season lists them',
    ranking({ id: 'fmv' }, 'now'),
    ['ADUNTI', 'OSTERNI', 'ZAPPALORI', 'MERLAZZO'],
  ],
  ['penalties scored', ranking({ id: 'penalties' }, 'now'), ['OSTERNI', 'ADUNTI']],
  [
    'mantra prices',
    ranking({ id: 'quotazione' }, 'priced', true, { minMatchPlayed: 4 }),
    ['OSTERNI', 'GROPPARO', 'ADUNTI'],
  ],
  [
    'auction prices',
    ranking({ id: 'pmal' }, 'priced', false, { teamsSelection: ['ATA'] }),
    ['ADUNTI', 'MERLAZZO'],
  ],
  [
    'a balance of 0 of whoever has played',
    ranking({ id: 'bonus_malus' }, 'balanced'),
    ['MERLAZZO', 'ADUNTI', 'ZAPPALORI'],
  ],
  ['nobody in a season that is not loaded', ranking({ id: 'fmv' }, 'later'), []],
])('the ranking shows %s', (_, { rows, columns }, names) => {
  expect(rows.map(({ name }) => name)).toEqual(names);
  expect(columns).toHaveLength(4);
});

// Both lists are compared at once, so a player who is lost or listed twice fails the test.
test('whoever passes the filters and has none of the statistic is known, but not ranked', () => {
  const { rows, unranked } = ranking({ id: 'fmv' }, 'now', false, { teamsSelection: ['ROM'] });
  expect([rows, unranked].map((players) => players.map(({ name }) => name))).toEqual([
    ['OSTERNI'],
    ['GROPPARO', 'BESTINÒ'],
  ]);
});

test('the ranked column bears the name of the statistic, or else its title', () => {
  // The statistic is the fourth column, after number, roles and name.
  const captionOf = (statistic: StatisticChoice) => ranking(statistic, 'now').columns[3]?.Header;
  expect(captionOf({ id: 'recuperi_per_match', name: 'Recuperi', title: 'Con contrasti' })).toBe('Recuperi');
  expect(captionOf({ id: 'fmv', title: 'FMV' })).toBe('FMV');
});

type Roles = PlayerFilters['roleSelection'];

// After the label come the roles selected before, what the toggles report after the tap, and the
// roles that should result.
test.each<[string, Roles, Roles, Roles]>([
  ['a role in place of all', ['tutti'], ['tutti', 'D'], ['D']],
  ['a second role', ['D'], ['D', 'C'], ['D', 'C']],
  ['all in place of some', ['D', 'C'], ['D', 'C', 'tutti'], ['tutti']],
  ['all once the last role is off', ['D'], [], ['tutti']],
])('the filters choose %s', (_, roleSelection, chosen, expected) => {
  const setSelection = jest.fn();
  const selection = { ...initialFilters, roleSelection };
  const [roles] = getFilters('listPlayers', false, setSelection, selection);
  // The condition narrows the type. If it did not hold, the handler would not run and the
  // expectation below would fail for want of a call.
  if (roles?.type === 'toggle' && !roles.exclusive) roles.onChange(null, chosen);
  // Exactly one call, with all other fields of the selection unchanged.
  expect(setSelection.mock.calls).toEqual([[{ ...selection, roleSelection: expected }]]);
});

test('the slider reaches to the last match day played and changes the appearances alone', () => {
  const setSelection = jest.fn();
  const sliderOn = (day?: number) => getFilters('transfer', true, setSelection, initialFilters, day)[1];
  // Day 20 means 19 are over; on day 1, or without a day, the whole season of 38 is offered.
  expect([20, 1, undefined].map(sliderOn)).toMatchObject([{ max: 19 }, { max: 38 }, { max: 38 }]);
  const slider = sliderOn();
  if (slider?.type === 'slider') for (const value of [undefined, 0, 4]) slider.onChange(null, value);
  // Two calls for three values: undefined is ignored, and 0 gives a selection equal to the initial
  // one.
  expect(setSelection.mock.calls).toEqual([[initialFilters], [{ ...initialFilters, minMatchPlayed: 4 }]]);
});

test('the club toggles stand in the order of their codes', () => {
  const [clubs] = getFilters('teamsFilter', false, jest.fn(), initialFilters);
  const values = clubs?.type === 'toggle' ? clubs.toggles.map(({ value }) => value) : [];
  // The value for all and 20 clubs. As it comes first, index 13 is the thirteenth club in the
  // alphabet.
  expect(values).toHaveLength(21);
  expect(values.slice(13, 16)).toEqual(['NAP', 'PAR', 'PIS']);
});
