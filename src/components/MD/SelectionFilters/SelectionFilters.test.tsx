import { fireEvent, render, screen } from '@testing-library/react-native';
import type { FilterDescriptor } from './FilterDescriptor';
import { SelectionFilters } from './SelectionFilters';

const roles = ['P', 'D'].map((value) => ({ value, label: value, testID: value }));

test('a group reports what is on, and counts what waits', () => {
  const [choose, gather] = [jest.fn(), jest.fn()];
  const badges = { P: 3, D: 0 };
  const filters: FilterDescriptor[] = [
    { type: 'toggle', id: 'one', exclusive: true, toggles: roles, badges, onChange: choose },
    {
      ...{ type: 'toggle', id: 'many', onChange: gather },
      toggles: [{ value: 'C', label: 'C' }],
    },
  ];
  render(<SelectionFilters filters={filters} selected={{ one: 'P', many: ['A'] }} />);
  fireEvent.press(screen.getByText('P'));
  fireEvent.press(screen.getByText('C'));
  expect(choose.mock.calls).toEqual([['P', 'P']]);
  const both = ['A', 'C'];
  expect(gather.mock.calls).toEqual([[both, both]]);
  screen.getByText('3');
  expect(screen.queryByText('0')).toBeNull();
});

test.each<[selected: number | undefined, byDefault: number | undefined, shown: number | undefined]>([
  [7, 5, 7],
  [0, 5, 5],
  [undefined, 5, 5],
  [undefined, undefined, undefined],
])('a slider for %s, with %s by default, shows %s', (selected, byDefault, shown) => {
  const scale = { min: 0, max: 38, step: 1, default: byDefault, onChange: () => {} };
  render(
    <SelectionFilters
      filters={[{ type: 'slider', id: 'matches', label: 'Partite', ...scale }]}
      selected={{ matches: selected }}
    />,
  );
  expect(screen.queryByText(`${shown}`) !== null).toBe(shown !== undefined);
  expect(screen.queryByText('Partite') !== null).toBe(shown !== undefined);
});
