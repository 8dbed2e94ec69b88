import { fireEvent, render, screen } from '@testing-library/react-native';
import { translation } from '@/i18n';
import { Select } from './Select';

const players = [
  { player_id: 7, name: 'Bruni' },
  { player_id: 9, name: 'Corsi' },
];

test('a pick reports the named field, or the item without one, and closes the list', () => {
  const handleChange = jest.fn();
  const { rerender } = render(
    <Select
      testID="select"
      options={players}
      optionLabel="name"
      valueLabel="player_id"
      value={7}
      onChange={handleChange}
    />,
  );
  fireEvent.press(screen.getByTestId('select'));
  screen.getByRole('radio', { name: 'Bruni', checked: true });
  fireEvent.press(screen.getByText('Corsi'));
  expect(handleChange).toHaveBeenLastCalledWith({ target: { value: 9 } }, 9);
  expect(screen.queryByText('Corsi')).toBeNull();

  rerender(
    <Select
      testID="select"
      options={players}
      optionLabel="name"
      value={{ player_id: 9, name: 'Corsi' }}
      onChange={handleChange}
    />,
  );
  screen.getByText('Corsi');
  fireEvent.press(screen.getByTestId('select'));
  fireEvent.press(screen.getByText('Bruni'));
  expect(handleChange).toHaveBeenLastCalledWith({ target: { value: players[0] } }, players[0]);
});

test.each([null, []])('of %j the list says that there is nothing to pick', (options) => {
  render(<Select testID="select" options={options} />);
  fireEvent.press(screen.getByTestId('select'));
  screen.getByText(translation.t('no_option_label'));
});

test('a disabled choice stays closed', () => {
  render(<Select testID="select" disabled options={['uno', 'due']} value="uno" />);
  fireEvent.press(screen.getByTestId('select'));
  expect(screen.queryByText('due')).toBeNull();
});
