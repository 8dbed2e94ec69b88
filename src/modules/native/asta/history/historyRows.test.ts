import { translation } from '@/i18n';
import { samplePlayers, samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import { historyRows } from './historyRows';

const purchases = [
  samplePurchase('bordin', 'lampare', 12, { created_at: 1000 }),
  samplePurchase('melis', 'no_one', 0, { created_at: 3000 }),
  samplePurchase('rostagno', 'dissolved', 40, { created_at: 3000 }),
  samplePurchase('gone', 'lampare', 7),
  samplePurchase('unheard-of', 'lampare', 5, { created_at: 9000 }),
];
const facts = {
  purchases,
  players: samplePlayers,
  pastPlayers: { gone: { name: 'Bordighera' }, melis: { name: 'Melis Old' } },
  teams: { lampare: { team_name: 'Lampare FC' } },
};
const rowsFor = (searched: string) =>
  historyRows(facts, searched).map(({ playerName, teamName, price }) => [playerName, teamName, price]);

test('nobody is unknown before those who have left are known', () => {
  const rows = historyRows({ ...facts, pastPlayers: undefined }, '');
  expect(rows.map(({ playerName }) => playerName)).toEqual(['MELIS', 'ROSTAGNO', 'BORDIN']);
});

test.each([
  [
    '',
    [
      [translation.t('unknown_player_title'), 'Lampare FC', 5],
      ['MELIS', undefined, 0],
      ['ROSTAGNO', undefined, 40],
      ['BORDIN', 'Lampare FC', 12],
      ['Bordighera', 'Lampare FC', 7],
    ],
  ],
  [
    'oRd',
    [
      ['BORDIN', 'Lampare FC', 12],
      ['Bordighera', 'Lampare FC', 7],
    ],
  ],
  // Keyboards put a blank after the words that they complete.
  ['old ', [['MELIS', undefined, 0]]],
  ['nobody', []],
])('the latest first, for the search "%s"', (searched, rows) => {
  expect(rowsFor(searched)).toEqual(rows);
  expect(purchases[0]?.player_id).toBe('bordin');
});
