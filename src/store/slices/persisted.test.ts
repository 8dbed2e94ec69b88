/*
 * Checks the persisted reducer at two edges: a reset that overwrites the personal members alone,
 * and actions on a saved record that lacks the member they change.
 */
import appConfig from '@/config';
import {
  persistedReducer,
  resetPersistedData,
  setCreditsPreference,
  setData,
  setLeagueRules,
  setTutorialsChecked,
  updateLiveSinglePlayerStrategy,
} from './persisted';

test("signing out clears the person's data and keeps the device's", () => {
  const device = {
    uniqueOffset: 'probe',
    tutorialChecked: ['welcome_asta'],
    reviewTime: 5,
    allPlayersTargets: ['a'],
    tabValue: 2,
    creatorIs: 'someone',
  };
  // The personal members are filled in on top of the device's, so one that the reset forgot would
  // keep its value and fail the comparison.
  const used = {
    ...device,
    season: { season_id: '1', name: 'Lega', season_type: 'classic' as const },
    offset: 90,
    seasonSelected: 's_19_20',
    leagueRules: { '1': { modDifesa: true } },
    formazioniDefault: { team: '3-4-3' },
    playersToSkip: { league: ['a'] },
    brvTeam: ['a', null],
    brvFormation: '3-4-3',
  };
  expect(persistedReducer(used, resetPersistedData())).toEqual({
    ...device,
    season: null,
    offset: 0,
    seasonSelected: appConfig.currentSeason,
    leagueRules: {},
    formazioniDefault: {},
    playersToSkip: {},
    brvTeam: [],
    brvFormation: '4-3-3',
  });
});

const row = { player_id: 'a', strategy_id: 's', fascia: 1 };

test.each([
  [setTutorialsChecked('one'), { tutorialChecked: ['one'] }],
  [setCreditsPreference({ strategy_id: 's', credits: 300 }), { creditsPreference: { s: 300 } }],
  [updateLiveSinglePlayerStrategy(row), { livePlayerStrategy: { a: row } }],
  [setLeagueRules({ season_id: 'l', modDifesa: true }), { leagueRules: { l: { modDifesa: true } } }],
  [setData({ key: 'season', data: 'an id' }), { season: 'an id' }],
])('$type works on a record that was saved without its member', (action, expected) => {
  // Starting from {} bypasses the initial state, so the reducers have to create `leagueRules` and
  // the like themselves; `season_id` becomes the key and is not stored among the rules.
  expect(persistedReducer({}, action)).toEqual(expected);
});
