import { initialFilters } from '@/store/slices/appGeneral';
import { filtersOfPage } from './filtersOfPage';

const { playerSelection: everybody, roleSelection: allRoles } = initialFilters;

test.each([
  [
    'mantra roles on a classic page',
    'listPlayers',
    false,
    ['Dc', 'Pc'],
    'svincolati',
    allRoles,
    'svincolati',
  ],
  ['the roles that both rule sets know', 'statsLists', false, ['A', 'Dc'], everybody, ['A'], everybody],
  ['its own roles', 'listPlayers', true, ['Dc'], everybody, ['Dc'], everybody],
  ['the market, which has no league', 'transfer', false, ['D'], 'svincolati', ['D'], everybody],
] as const)('a page reads %s', (_, type, isMantra, roles, players, readRoles, readPlayers) => {
  const selection = { ...initialFilters, roleSelection: [...roles], playerSelection: players };
  expect(filtersOfPage(selection, { type, isMantra })).toEqual({
    ...selection,
    roleSelection: readRoles,
    playerSelection: readPlayers,
  });
});
