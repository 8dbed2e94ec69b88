import type { PlayerFilters } from '@/store/records/requests';
import type {
  DeployabilityInput,
  ProbableLineup,
  ProbableLineupEntry,
  SeasonTeam,
} from '@/store/records/seasons';
import { initialFilters } from '@/store/slices/appGeneral';
import { buildListPlayers } from './buildListPlayers';
import { buildMySeasonTeam } from './buildMySeasonTeam';
import type { DeployabilitySource } from './deployability';
import { samplePlayers } from './samplePlayers';

jest.mock('../file/playersInAfrica', () => ({ playersInAfrica: ['ADUNTI', 'BESTINÒ'] }));

const teamOf = (...names: string[]): SeasonTeam => ({
  season_team_id: 't',
  name: 'Squadra',
  season_team_players: names.map((player_id) => ({ season_team_id: 't', player_id, price: 1 })),
});
const everybody = teamOf('nobody', ...samplePlayers.map(({ player_id }) => player_id));

interface Given extends Partial<DeployabilitySource> {
  isMantra?: boolean;
  seasonTeams?: SeasonTeam[];
  filters?: Partial<PlayerFilters>;
  search?: string;
  lineups?: Record<string, ProbableLineup>;
}

const reasons = [{ type: 'fixed', name: 'isRigorista' }] as const;

function tables(given: Given) {
  const { isMantra = false, search = '', sourceId = 'brivolo', isCreator = false } = given;
  const { deployability, deployableValues, deployabilityVarno, lineups } = given;
  const calculate: DeployabilitySource['calculateDeployability'] = (input) =>
    input?.isAvailable ? { value: '6.5', subValues: reasons } : 0;
  const nextMatches = [{ home_team: 'Roma', away_team: 'Atalanta' }];
  return {
    list: buildListPlayers(
      samplePlayers,
      isMantra,
      given.seasonTeams,
      { ...initialFilters, ...given.filters },
      search,
      deployability,
      sourceId,
      deployableValues,
      isCreator,
      lineups,
      deployabilityVarno,
      [],
      undefined,
      calculate,
    ),
    team: buildMySeasonTeam(
      everybody,
      samplePlayers,
      lineups,
      nextMatches,
      isMantra,
      deployability,
      sourceId,
      deployableValues,
      isCreator,
      deployabilityVarno,
      [],
      undefined,
      calculate,
    ),
  };
}

test.each<[string, Given, string[]]>([
  ['all who are registered', {}, ['ZAPPALORI', 'ADUNTI', 'MERLAZZO', 'GROPPARO', 'BESTINÒ']],
  ['appearances', { filters: { minMatchPlayed: 4 } }, ['ZAPPALORI', 'ADUNTI', 'GROPPARO']],
  ['clubs', { filters: { teamsSelection: ['ATA', 'INT'] } }, ['ZAPPALORI', 'ADUNTI', 'MERLAZZO']],
  ['a classic role', { filters: { roleSelection: ['C'] } }, ['MERLAZZO', 'BESTINÒ']],
  ['a second mantra role', { isMantra: true, filters: { roleSelection: ['W'] } }, ['MERLAZZO']],
  [
    'free players',
    { filters: { playerSelection: 'svincolati' }, seasonTeams: [teamOf('ADUNTI'), teamOf('GROPPARO')] },
    ['ZAPPALORI', 'MERLAZZO', 'BESTINÒ'],
  ],
  ['free players without a league', { filters: { playerSelection: 'svincolati' }, search: 'ad' }, ['ADUNTI']],
  ['a name in any case, with a blank after it', { search: 'Ppa ' }, ['ZAPPALORI', 'GROPPARO']],
])('the player list filters by %s', (_, given, names) => {
  expect(tables(given).list.rows.map(({ name }) => name)).toEqual(names);
});

const entry = (deployability_value?: number, player_id = 'ADUNTI') => ({
  [player_id]: { deployability_id: 'd', player_id, creator_id: 'c', day: 3, deployability_value },
});
const available = { player_id: 'ADUNTI', isAvailable: true } as DeployabilityInput;
const computed = { deployableValues: { ADUNTI: available } };
const edited = { ...computed, deployabilityVarno: entry(0) };
const creator = { sourceId: 'c' };

test.each<[string, Given, string | undefined, string | undefined]>([
  ['the house editor before the computed score', edited, '0.0', '0.0'],
  ['the computed score', { ...computed, deployabilityVarno: entry() }, '6.5', '6.5'],
  ['nothing at all', {}, '-', '-'],
  ['the chosen creator', { ...edited, ...creator, deployability: entry(7.25) }, '7.3', '7.3'],
  [
    'the house editor for a player whom the creator has left out',
    { ...edited, ...creator, deployability: entry(6, 'GROPPARO') },
    '0.0',
    '0.0',
  ],
  [
    'a creator who has given advice alone',
    { ...edited, ...creator, deployability: entry() },
    undefined,
    undefined,
  ],
  ['a creator who is loading', { ...edited, ...creator }, undefined, 'loading'],
  ['a creator without entries', { ...edited, ...creator, deployability: {} }, undefined, undefined],
  [
    'a creator who has none yet himself',
    { ...computed, ...creator, isCreator: true, deployability: {} },
    '6.5',
    '6.5',
  ],
])('deployability comes from %s', (_, given, inList, inTeam) => {
  const { list, team } = tables(given);
  const scoreIn = ({ rows }: typeof list) => rows.find(({ name }) => name === 'ADUNTI')?.deployability;
  expect([scoreIn(list), scoreIn(team)]).toEqual([inList, inTeam]);
  const hasReasons = ({ rows }: typeof list) => rows.every(({ isCreatorValue }) => !isCreatorValue);
  expect([hasReasons(list), hasReasons(team)]).toEqual(Array(2).fill(!given.sourceId));
});

test('rows tell what the probable line-ups say', () => {
  const listed = (player_id: string, ...states: ProbableLineupEntry['sky_state'][]): ProbableLineupEntry => ({
    ...{ player_id, revidazurid_id: 1, name: '', team_name_short: '', role: 'A', mantra_roles: [] },
    ...{ revidazurid_state: states[0], gazzetta_state: states[1], sky_state: states[2] },
  });
  const lineups = {
    Atalanta: {
      ...{ lineup: {}, module: '4-3-3' },
      starters: [null, listed('ADUNTI', 'titolare', 'titolare', 'riserva')],
      substitutes: [],
      injured: [listed('MERLAZZO', 'injured', 'titolare')],
      suspended: [],
    },
  };
  const statuses = (given: Given) =>
    tables(given)
      .team.rows.filter(({ name }) => ['ADUNTI', 'MERLAZZO', 'BESTINÒ'].includes(name))
      .map(({ name, isInjured, isAfrica, titolaritaPercentage }) => [
        name,
        isInjured,
        isAfrica,
        titolaritaPercentage,
      ]);
  expect(statuses({ lineups })).toEqual([
    ['BESTINÒ', false, true, 0],
    ['MERLAZZO', true, false, 0],
    ['ADUNTI', false, false, 67],
  ]);
  expect(statuses({ lineups: {} })).toEqual([
    ['BESTINÒ', false, true, undefined],
    ['MERLAZZO', false, false, undefined],
    ['ADUNTI', false, true, undefined],
  ]);
});

test('only who stands in no club’s line-up while that of his own is known will not play', () => {
  const listed = (player_id: string) => ({ player_id }) as ProbableLineupEntry;
  const club = (starters: string[], substitutes: string[], injured: string[] = []): ProbableLineup => ({
    ...{ starters: starters.map(listed), substitutes: substitutes.map(listed) },
    ...{ injured: injured.map(listed), suspended: [], lineup: {}, module: '4-3-3' },
  });
  const unlisted = (lineups?: Record<string, ProbableLineup>) =>
    tables({ lineups })
      .team.rows.filter(({ isUnlisted }) => isUnlisted)
      .map(({ name }) => name);
  // Of Inter's lineup nothing is known, and MERLAZZO has moved to Roma.
  const Atalanta = club(['somebody'], ['somebody else']);
  const Roma = club(['GROPPARO', 'MERLAZZO'], ['BESTINÒ'], ['OSTERNI']);
  expect(unlisted({ Atalanta, Roma })).toEqual(['ADUNTI']);
  // Who names the starters alone says nothing of the others.
  expect(unlisted({ Atalanta: club(['somebody'], []), Roma })).toEqual([]);
  expect(unlisted({ Atalanta: { ...Atalanta, starters: [null, ...Atalanta.starters] }, Roma })).toEqual([]);
  expect(unlisted()).toEqual([]);
});

test('a roster runs from the goalkeeper to the forwards and by name, with the next match from its own side', () => {
  const rosterOf = (isMantra: boolean) => tables({ isMantra }).team.rows.map(({ name }) => name);
  expect(rosterOf(false)).toEqual(['GROPPARO', 'ZAPPALORI', 'BESTINÒ', 'MERLAZZO', 'ADUNTI', 'OSTERNI']);
  expect(rosterOf(true)).toEqual(['GROPPARO', 'ZAPPALORI', 'MERLAZZO', 'BESTINÒ', 'ADUNTI', 'OSTERNI']);
  expect(tables({}).team.rows).toMatchObject([
    { myTeam: 'Roma', opponent: 'Atalanta' },
    expect.not.objectContaining({ myTeam: expect.anything() }),
    { myTeam: 'Roma' },
    { myTeam: 'Atalanta', opponent: 'Roma' },
    {},
    {},
  ]);
});
