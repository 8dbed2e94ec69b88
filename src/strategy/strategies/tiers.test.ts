import { translation } from '@/i18n';
import { getRoleFromPosition, getRolesMap } from '@/players/roles/roleLabels';
import { getFasciaColor, getFasciaName } from '../tiers';

const custom = { 1: { name: 'Intoccabili' }, 2: { name: ' ' }, 8: { name: 'Sogni' } };

test.each<[expected: string | undefined, ...Parameters<typeof getFasciaName>]>([
  ['-', 0, true],
  ['Lista P', 0, false, 'P'],
  ['Altri', 0, false],
  ['A Terza Fascia', 3, false, 'A'],
  [' Riserve di C Top', 6, false, 'C'],
  [undefined, 7, false, 'C'],
  ['D Intoccabili', 1, true, 'D', custom],
  ['Semi-Top', 2, true, 'D', custom],
  ['Sogni', '8', true, undefined, custom],
  [undefined, '2', true, undefined, custom],
])('a tier is called %j', (expected, ...tier) => {
  expect(getFasciaName(...tier)).toBe(expected);
});

test('a tier’s colour follows its number, however it is given', () => {
  expect([0, '2', 6, 9, undefined].map(getFasciaColor)).toEqual([
    'dark',
    'warning',
    'wisdom',
    'wisdom',
    'wisdom',
  ]);
});

test('roles are named in their order', async () => {
  await translation.changeLanguage('it');
  expect(getRolesMap('mantra').join(' ')).toBe('Por Ds Dc B Dd E M C W T A Pc');
  expect(getRoleFromPosition('Ds', true, true)).toBe('Difensore sinistro');
  expect(getRoleFromPosition('X')).toBeUndefined();
});
