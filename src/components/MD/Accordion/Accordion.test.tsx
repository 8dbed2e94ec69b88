/*
 * Presses an accordion's header and checks the steps it reports and whether its content is there
 * at the end.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Accordion } from './Accordion';

// Three is odd, so an enabled section ends in the opposite state. The disabled one never opens, so
// it reports 1 each time.
test.each([
  ['closed', {}, [1, -1, 1], true],
  ['open from the start', { defaultExpanded: true }, [-1, 1, -1], false],
  ['disabled', { disabled: true }, [1, 1, 1], false],
])('a section that is %s, pressed three times', (_, props, steps, isOpen) => {
  const handleChange = jest.fn();
  render(
    <Accordion summaryText="Fasce" testID="header" onChange={handleChange} {...props}>
      <Text>Top</Text>
    </Accordion>,
  );
  for (const _step of steps) fireEvent.press(screen.getByTestId('header'));
  expect(handleChange.mock.calls).toEqual(steps.map((step) => [{ target: { value: step } }, step]));
  expect(screen.queryByText('Top') !== null).toBe(isOpen);
});
