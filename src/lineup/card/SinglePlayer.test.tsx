/*
 * Renders `SinglePlayer` in its modes and checks the texts, labels and colours a user would meet,
 * then tests the helpers for colours and name sizes directly. The rendered cases start from one
 * shared player and override single fields.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import type { CardPlayer } from './CardPlayer';
import { type CardMode, CREATION_MODE, LINEUP_MODE, TRANSFER_MODE } from './cardModes';
import { averageColors, deployabilityColors, shareOfBounds } from './figures';
import { fittingFontSize, fittingLabel } from './names';
import { SinglePlayer } from './SinglePlayer';

/**
 * `fvm` and `actual_fvm` differ, so the number on the card shows which of them was used.
 */
const player: CardPlayer = {
  player_id: 'a',
  name: 'DE GRANDIS',
  role: 'D',
  team_name_short: 'ROM',
  fvm: 12,
  actual_fvm: 15,
  deployability: '6.5',
  trainedValue: 0.5,
};

// The expected texts are Italian.
beforeAll(() => translation.changeLanguage('it'));

// Columns are the mode, the overridden fields, the texts that must appear and those that must not.
// An explicit `undefined` erases a field of the shared player. A player without a team gets an
// asterisk, a structure does not; 6.25 is written as 6.3 and null as a dash.
test.each<[CardMode, Partial<CardPlayer>, string[], string[]]>([
  [CREATION_MODE, {}, ['De Grandis', 'D', '12'], ['15', 'IS']],
  [TRANSFER_MODE, {}, ['De Grandis', 'D', '15'], ['12']],
  [TRANSFER_MODE, { team_name_short: undefined }, ['De Grandis*'], []],
  [TRANSFER_MODE, { team_name_short: undefined, type: 'stadium', name: 'ARENA' }, ['Arena'], []],
  [TRANSFER_MODE, { name: undefined, actual_fvm: undefined }, ['Nome', '0'], []],
  [LINEUP_MODE, { mv: 6.25, fmv: null }, ['6.3', '-', '6.5', 'MV', 'FMV', 'IS'], ['12', 'rinviata']],
  [LINEUP_MODE, { next_match_postponed: true }, ['rinviata'], []],
])('a card for %s of a player with %j says %j', (managerMode, own, said, unsaid) => {
  render(
    <SinglePlayer
      player={{ ...player, ...own }}
      role={player.role}
      managerMode={managerMode}
      selectedFilter="stats"
    />,
  );
  for (const text of said) expect(screen.getByText(text)).toBeTruthy();
  // `queryByText` returns null for a missing text, where `getByText` would throw.
  for (const text of unsaid) expect(screen.queryByText(text)).toBeNull();
});

test('a player whose club does not play shows so, with his deployability', () => {
  // The shared player has no teams for a next match, which is what leads to this text.
  render(<SinglePlayer player={player} managerMode={LINEUP_MODE} selectedFilter="match" />);
  expect(screen.getByText('Nessun Match')).toBeTruthy();
  expect(StyleSheet.flatten(screen.getByText('6.5').props.style).color).toBe('#7C573D');
});

test.each([
  [0.5, 'Bonus di +0.5 se a voto'],
  [-0.5, 'Malus di -0.5 se a voto'],
  [0, undefined],
])('training of %d is marked with "%s"', (trainedValue, label) => {
  render(<SinglePlayer player={{ ...player, trainedValue }} managerMode={LINEUP_MODE} />);
  // Matches the bonus and the malus label alike, so an empty list proves that a training of 0 gets
  // neither.
  const marks = screen.queryAllByLabelText(/se a voto/);
  expect(marks.map(({ props }) => props['aria-label'])).toEqual(label ? [label] : []);
});

test('a free place says what pressing it is for', () => {
  const choose = jest.fn();
  render(<SinglePlayer role={player.role} onClick={choose} />);
  // The accessible name joins the default label and the role.
  fireEvent.press(screen.getByRole('button', { name: 'Seleziona giocatore D' }));
  expect(choose).toHaveBeenCalledTimes(1);
});

test('figures stand on the colour of their third of the scale', () => {
  // On a scale from 5.5 to 7.5, 7 lies three quarters up, 6.3 at 0.4 and 5.6 at 0.05, one in each
  // third. A null average gets the lowest colour.
  const bounds = { min: { mv: 5.5 }, max: { mv: 7.5 } };
  const groundOf = (mv: number | null) => averageColors(shareOfBounds(mv, 'mv', bounds)).backgroundColor;
  expect([7, 6.3, 5.6, null].map(groundOf)).toEqual(['#C3E2C6', '#DFDBB8', '#DFB8B8', '#DFB8B8']);
  // These bounds know no `fmv`, and without bounds there is no colour.
  expect(averageColors(shareOfBounds(6, 'fmv', bounds)).backgroundColor).toBeUndefined();

  // Scores arrive as strings; those that are not numbers stay uncoloured.
  const scores = ['5.9', '6.5', '7.0', '-', 'loading', undefined].map(deployabilityColors);
  expect(scores.map(({ backgroundColor }) => backgroundColor)).toEqual([
    '#DFB8B8',
    '#DFDBB8',
    '#C3E2C6',
    undefined,
    undefined,
    undefined,
  ]);
});

test('long names are written smaller, and in two lines before they cannot be read', () => {
  expect(fittingFontSize('Sambo', 80, 13)).toBe(13);
  expect(fittingFontSize('Spagnolettelli', 80, 13)).toBeLessThan(13);
  expect(fittingLabel('SAMBO', 70, 13)).toEqual({ fontSize: 13, maxLines: 1 });
  // Both long names have 14 characters, but only the one with a hyphen can be broken into two
  // lines.
  expect(fittingLabel('ORLANDINI-BAYE', 70, 13).maxLines).toBe(2);
  expect(fittingLabel('SPAGNOLETTELLI', 70, 13).maxLines).toBe(1);
});
