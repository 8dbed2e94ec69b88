import { getFormazionePlayers } from '@/lineup/best/getFormazionePlayers';
import { sampleSquad } from '@/lineup/sampleSquad';
import { bestFormations } from './bestFormations';

test('every team gets its best formation; without players it keeps none, and other leagues stay', () => {
  const players = Object.fromEntries(sampleSquad.map((player) => [player.player_id, player]));
  const slots = (role: string) =>
    sampleSquad
      .filter((player) => player.role === role)
      .map((player) => ({
        ...{ ...player, purchase_id: player.player_id, user_id: '', fantaleague_id: '', price: 1 },
      }));
  const positions = { P: slots('P'), D: slots('D').slice(0, 3), C: slots('C'), A: slots('A') };
  const squads = {
    strong: getFormazionePlayers([], players, 'strong', false, positions),
    empty: getFormazionePlayers([], players, 'empty', false, {}),
    mantra: getFormazionePlayers(
      sampleSquad.map(({ player_id }) => ({
        ...{ purchase_id: player_id, player_id, user_id: '', fantaleague_id: '' },
        ...{ fantateam_id: 'mantra', price: 1 },
      })),
      players,
      'mantra',
      true,
      undefined,
    ),
  };
  const formations = bestFormations({ strong: '5-3-2', empty: '4-4-2', elsewhere: '3-5-2' }, squads, players);
  expect(formations).toEqual({
    strong: expect.stringMatching(/^3-/),
    mantra: expect.stringMatching(/^\d-/),
    elsewhere: '3-5-2',
  });
});
