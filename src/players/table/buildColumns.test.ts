/*
 * Tests how `buildColumns` picks and orders columns, what their headers read, and what a tap on a
 * name puts into the store. The header tests depend on the language, which is set to Italian up
 * front and restored after a change. The last test works on the app's real store, so the order of
 * its steps matters.
 */
import { translation } from '@/i18n';
import { setPlayerStrategy, setStrategy, setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { defaultPlayerListStats } from '../list/defaultStatistics';
import { buildColumns } from './buildColumns';
import type { PlayerTableRow } from './PlayerTableRow';
import { playerColumns } from './playerColumns';

beforeAll(() => translation.changeLanguage('it'));

/**
 * Reduces the columns to their accessors, which is enough to compare choice and order.
 */
const accessors = (...lists: Parameters<typeof buildColumns>) =>
  buildColumns(...lists).map(({ accessor }) => accessor);

test('columns keep the order of the catalogue in each group, and the rule set chooses prices and roles', () => {
  const picked = ['mv', 'quotazione', 'diff_quotazione', 'bonus_malus', 'fmv_home', 'deployability'];
  // `mv` is picked before `quotazione` but comes after it, as in the catalogue, and `delete` and
  // `price` swap for the same reason. `bonus_malus` turns into its chart, `fmv_home` has no column
  // and drops out. `deployability` stands twice because two groups ask for it.
  expect(accessors(false, ['deployability', 'name_next_match', 'role'], picked, ['delete', 'price'])).toEqual(
    [
      ...['role', 'name_next_match', 'deployability'],
      ...['quotazione', 'mv', 'diff_quotazione', 'bonus-malus', 'deployability'],
      ...['price', 'delete'],
    ],
  );
  // Under the other rule set the same picks lead to the `_mantra` prices, and `role` is left out
  // although it was asked for.
  expect(accessors(true, ['mantra_roles', 'role'], picked)).toEqual([
    'mantra_roles',
    ...['quotazione_mantra', 'mv', 'diff_quotazione_mantra', 'bonus-malus', 'deployability'],
  ]);
});

test('the default statistics of the player list all have their column', () => {
  expect(accessors(false, [], Object.values(defaultPlayerListStats).flat())).toEqual([
    ...[
      '5mv',
      'mv',
      'fmv',
      'presenze',
      'starts_eleven',
      'min_playing_time',
      'gol_fatti',
      'assist',
      'amm',
      'esp',
    ],
    ...[
      'bonus-malus',
      'bonus_frequency',
      'perc_match_over_6',
      'perc_match_over_6_half',
      'perc_match_with_vote',
    ],
  ]);
});

test.each([
  ['name_next_match', 'Nome'],
  ['titolarita', 'TITOLAR.'],
  ['perc_purchased', '% Acquisto'],
  ['player_age', 'Eta'],
  ['bonus_frequency', '+3 Part'],
  ['perc_match_over_6_half', '% ≥\u00a06,5'],
] as const)('the header of %s reads %s', (accessor, header) => {
  // The list must hold exactly one column; of that column only the header is compared.
  expect(buildColumns(false, [accessor])).toEqual([expect.objectContaining({ Header: header })]);
});

test.each(['it', 'en'])('no two columns have one name in the language "%s"', async (language) => {
  await translation.changeLanguage(language);
  // The catalogue is built after the language change, so its headers are in that language. Columns
  // without a header yield an empty list, which `flatMap` drops.
  const headers = playerColumns(false).flatMap((column) => ('Header' in column && column.Header) || []);
  // Set back before the check, so that a failure does not leave the later tests in English.
  await translation.changeLanguage('it');
  // Keeps each header that already stood earlier: "A", "B", "A" would leave one "A", as its first
  // place is 0 and not 2.
  expect(headers.filter((header, place) => headers.indexOf(header) !== place)).toEqual([]);
});

test('a tap on a name opens the player sheet with what the open strategy plans for the player', () => {
  // Taps the name as the table would and returns what the store then holds for the player sheet.
  const tap = (player: PlayerTableRow) => {
    buildColumns(false, ['name_next_match'])[0]?.handleClick?.(player);
    return store.getState().appGeneral.playerModal;
  };
  const known: PlayerTableRow = {
    player_id: 'a',
    name: 'ADUNTI',
    role: 'A',
    mantra_roles: ['Pc'],
    team_name_short: 'ATA',
  };
  // Must run before the dispatches below, while no strategy is open and the classic rules hold.
  expect(tap(known)).toMatchObject({ player: known, isMantra: false });

  const strategy_id = 'mine';
  const planned = { player_id: 'a', strategy_id, price: 30 };
  const rules = { credits: 350, mod: 'mod_classic', participants: '8' } as const;
  store.dispatch(
    setStrategy({ strategy_id, strategy_name: '', season: 's_25_26', strategy_type: 'mantra', ...rules }),
  );
  store.dispatch(setStrategyType('mantra'));
  store.dispatch(setPlayerStrategy({ a: planned }));
  expect(tap(known)).toMatchObject({ player: known, isMantra: true, playerStrategy: planned, ...rules });
  // A player without a plan gets a bare one, with just his id and that of the open strategy.
  expect(tap({ ...known, player_id: 'b' })).toMatchObject({
    playerStrategy: { player_id: 'b', strategy_id },
  });
});
