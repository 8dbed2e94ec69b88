/*
 * Presses places of both kinds of bench and checks which player, place and role are reported.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CREATION_MODE, LINEUP_MODE } from '@/lineup/card/cardModes';
import { sampleSquad } from '@/lineup/sampleSquad';
import { Bench } from './Bench';

test('a team that is put together has its substitutes by role, as many as the formation leaves', () => {
  const press = jest.fn();
  const [keeper] = sampleSquad;
  // Twelve empty places fill 0 to 11, which puts the keeper at 12.
  const places = [...Array(12).fill(null), keeper];
  const bench = { type: CREATION_MODE, selectedPlayers: places, onPlayerClicked: press } as const;
  const { rerender } = render(<Bench {...bench} formation="3-4-3" testID="team" />);
  // The 4 counts within the role from zero, while the press reports place 17 of the whole lineup.
  fireEvent.press(screen.getByTestId('team-D-4-BR'));
  fireEvent.press(screen.getByTestId('team-P-1-BR'));
  expect(press.mock.calls).toEqual([
    [null, 17, 'D'],
    [keeper, 12, 'P'],
  ]);
  rerender(<Bench {...bench} formation="5-3-2" testID="team" />);
  expect(screen.queryByTestId('team-D-3-BR')).toBeNull();
  // The formation only shares the bench out among the roles: 25 places less 11 starters leave 14.
  expect(screen.getAllByTestId(/-BR$/)).toHaveLength(14);
});

test('on a match day anybody may sit anywhere', () => {
  const press = jest.fn();
  render(<Bench type={LINEUP_MODE} selectedPlayers={[]} onPlayerClicked={press} />);
  fireEvent.press(screen.getByTestId('player-index-24'));
  expect(press).toHaveBeenCalledWith(null, 24, undefined);
});
