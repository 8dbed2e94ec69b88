import { addPlayer, type Ballot, newBallot, showRole, togglePlayer, within } from './ballot';

const roster = (['P1', 'D1', 'D2', 'D3', 'C1', 'A1', 'A2', 'A3'] as const).map((player_id) => ({
  player_id,
  role: player_id[0] as 'P' | 'D' | 'C' | 'A',
}));

const ballotOf = (players: string[], toSelect: number): Ballot => ({
  ...newBallot('mine', roster),
  players,
  toSelect,
});

test('a new question is between the first two defenders, and another role starts with its own first two', () => {
  const ballot = newBallot('mine', roster);
  expect(ballot).toMatchObject({ role: 'D', players: ['D1', 'D2'], toSelect: 1 });
  expect(showRole({ ...ballot, toSelect: 3 }, 'A', roster)).toMatchObject({
    players: ['A1', 'A2'],
    toSelect: 1,
  });
  expect(showRole(ballot, 'C', roster)).toMatchObject({ role: 'C', players: ['C1'], toSelect: 1 });
});

test.each<[string, number, string, boolean, number, number]>([
  ['D1 D2 D3 C1', 3, 'D1', false, 3, 2],
  ['D1 D2 D3', 2, 'D1', false, 2, 1],
  ['D1 D2', 1, 'D1', false, 1, 1],
  ['D1', 1, 'D1', false, 0, 1],
  ['D1 D2', 1, 'D3', false, 3, 1],
  ['1 2 3 4 5 6', 4, '7', true, 6, 4],
  ['1 2 3 4 5 6', 4, '7', false, 7, 4],
  ['1 2 3 4 5 6', 5, '6', true, 5, 4],
])('%s with %i to pick, after a tap on %s', (players, toSelect, tapped, isMantra, listed, left) => {
  const ballot = togglePlayer(ballotOf(players.split(' '), toSelect), tapped, isMantra);
  expect([ballot.players.length, ballot.toSelect]).toEqual([listed, left]);
});

test('a player is looked up once, and joins the roster only if he is not in it', () => {
  const inRoster = addPlayer(ballotOf(['D1'], 1), 'D3', roster);
  expect(inRoster).toMatchObject({ players: ['D1', 'D3'], added: [] });
  expect(addPlayer(inRoster, 'D3', roster)).toEqual(inRoster);
  const stranger = addPlayer(inRoster, 'D9', roster);
  expect(stranger).toMatchObject({ players: ['D1', 'D3', 'D9'], added: ['D9'] });
  expect(addPlayer(stranger, 'D9', roster)).toEqual(stranger);
});

test('who has left the roster meanwhile is not asked about', () => {
  expect(within(ballotOf(['D1', 'sold', 'D2'], 2), roster)).toMatchObject({
    players: ['D1', 'D2'],
    toSelect: 1,
  });
});
