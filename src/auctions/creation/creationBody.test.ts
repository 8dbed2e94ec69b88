import { creationBody, usualCredits } from './creationBody';
import { proposedAuction, withCount, withType } from './NewAuction';

test.each([
  [[510, 520, 530, 540], 550],
  [[500, 500, 520, 530], 500],
  [[10000, 400, 300, 200, 100], 300],
  [[20, 20, 20, 20], 20],
  [[1, 2, 1, 2], 2],
])('teams with %j have %i credits as a rule', (credits, expected) => {
  expect(usualCredits(credits.map((max_credits) => ({ max_credits })))).toBe(expected);
});

test('an auction that nobody has edited', () => {
  jest.useFakeTimers({ now: new Date(2025, 7, 5, 21, 30) });
  const { invitation_id, fanta_teams, ...body } = creationBody('l', proposedAuction(), {});
  jest.useRealTimers();
  expect(invitation_id).toHaveLength(36);
  expect(fanta_teams).toHaveLength(8);
  expect(fanta_teams[0]).toEqual({
    fantateam_id: 1,
    fantateam_name: 'Nome del tuo team',
    user_id: '',
    max_credits: 500,
  });
  expect(body).toEqual({
    fantaleague_id: 'l',
    fantaleague_name: 'Asta 05/08/2025',
    num_credits: 500,
    num_teams: 8,
    asta_type: 'classic',
    unlimited_player_per_role: false,
    max_player: null,
    min_player: null,
    counter_time_first: 20,
    counter_time: 10,
    asta_mode: 'chiamata',
    overrides: [],
    raise_mode: 'free',
    call_at_quotaz: false,
    auction_running: true,
    mod: false,
    players_list: 'serie-a',
    number_of_players_selection: 'static',
    players_settings_data: { P: 3, D: 8, C: 8, A: 6 },
    max_purchases_per_player: 1,
  });
});

test('the league type brings its roster rule, and forgets the one before', () => {
  const mantra = withType(proposedAuction(), 'mantra');
  expect(creationBody('l', mantra, { p: 'C' })).toMatchObject({
    asta_type: 'mantra',
    unlimited_player_per_role: true,
    max_player: 25,
    min_player: 25,
    number_of_players_selection: 'no-limit-per-role',
    players_settings_data: { min: 25, max: 30 },
    overrides: [{ owner_id: 'l', player_id: 'p', role: 'C' }],
  });
  expect(withType(mantra, 'classic')).toEqual(proposedAuction());
});

test('teams that come back after they were taken away are new', () => {
  const renamed = withCount([], 8).map((team) => ({ ...team, fantateam_name: 'Mia', max_credits: 450 }));
  const teams = withCount(withCount(renamed, 4), 6);
  expect(teams.map(({ fantateam_name }) => fantateam_name)).toEqual([
    ...Array(4).fill('Mia'),
    'Team #5',
    'Team #6',
  ]);
  expect(teams[5]).toMatchObject({ fantateam_id: 6, max_credits: 500 });
});
