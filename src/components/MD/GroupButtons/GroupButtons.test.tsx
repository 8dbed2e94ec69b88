/*
 * Renders the row and reads the selection as a screen reader would, from the radio buttons that
 * are checked. The tests cover how a value finds its entry, how a press and the caller's value
 * take turns, and what happens when the entries change. The last one checks the selector's colours
 * without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getContrastRatio } from '../colors/luminance';
import { palette } from '../theme/palette';
import { type ButtonEntry, GroupButtons } from './GroupButtons';
import { selectorFill } from './groupLook';

// Reports of a press come late, so the tests move the clock themselves.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const byId = [
  { id: 0, label: 'Valore' },
  { id: 1, label: 'Ranking' },
];
const byValue = [
  { value: 'a', label: 'Andata' },
  { value: 'r', label: 'Ritorno' },
];
/**
 * Spoken names of the checked segments; an empty list means that none is selected.
 */
const selected = () =>
  screen.queryAllByRole('radio', { checked: true }).map((segment) => segment.props.accessibilityLabel);

// `undefined` selects the first entry only where the entries have no ids; `null` selects nothing
// there.
test.each<[string, readonly ButtonEntry[], unknown, string[]]>([
  ['an id of 0', byId, 0, ['Valore']],
  ['a record with the id', byId, { id: 1 }, ['Ranking']],
  ['no value', byId, undefined, []],
  ['a stranger', byId, 7, []],
  ['the value of an entry without id', byValue, 'r', ['Ritorno']],
  ['no value, and no ids either', byValue, undefined, ['Andata']],
  ['nothing chosen among entries without ids', byValue, null, []],
  ['no entries', [], undefined, []],
])('%s', (_, buttons, value, expected) => {
  render(<GroupButtons buttons={buttons} value={value} />);
  expect(selected()).toEqual(expected);
});

test('a press selects at once, reports a little later, and holds until the caller gives another value', () => {
  const handleChange = jest.fn();
  const { rerender } = render(<GroupButtons buttons={byId} value={1} onChange={handleChange} />);
  fireEvent.press(screen.getByText('Valore'));
  expect(selected()).toEqual(['Valore']);
  expect(handleChange).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(50));
  expect(handleChange.mock.calls).toEqual([[0]]);

  // The value was 1 all through the press, so 1 alone would be nothing new. The 0 comes first, as
  // from a caller who accepts the report.
  rerender(<GroupButtons buttons={byId} value={0} />);
  rerender(<GroupButtons buttons={byId} value={1} />);
  expect(selected()).toEqual(['Ranking']);
});

test('the selection follows its entry when the entries change', () => {
  const entries = (ids: string[]) => ids.map((id) => ({ id, label: id }));
  const { rerender } = render(<GroupButtons buttons={entries(['difesa', 'attacco'])} value="attacco" />);
  // 'attacco' moves from index 1 to 0 and stays selected; once it is gone, no other entry inherits
  // the selection.
  rerender(<GroupButtons buttons={entries(['attacco', 'generale'])} value="attacco" />);
  expect(selected()).toEqual(['attacco']);
  rerender(<GroupButtons buttons={entries(['difesa', 'generale'])} value="attacco" />);
  expect(selected()).toEqual([]);
});

test.each(['info', 'success', 'secondary', '#AA33FF'])(
  'the selected label can be read on %s',
  (selectorColor) => {
    // Both ends of the gradient must pass; 4.5 to 1 is the WCAG AA minimum for normal text.
    for (const fill of selectorFill(palette, { selectorColor })) {
      expect(getContrastRatio(palette.text.primary, fill)).toBeGreaterThanOrEqual(4.5);
    }
  },
);
