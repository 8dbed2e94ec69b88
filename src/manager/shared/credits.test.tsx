import { render, screen } from '@testing-library/react-native';
import { CreditsCounter } from './CreditsCounter';
import { CreditsHeader } from './CreditsHeader';

test.each([
  [-7, '-7'],
  [12, '+12'],
  [0, undefined],
  [null, undefined],
])('a difference of %s reads %s', (difference, text) => {
  render(<CreditsCounter credits={-15} difference={difference} />);
  screen.getByText('-15');
  expect(screen.queryByTestId('credits-difference')?.props.children).toBe(text);
});

test('the header counts operations only where there are some', () => {
  render(<CreditsHeader dailyDrops={0} totalDrops={3} credits={5} />);
  screen.getByText('0/3');
  screen.rerender(<CreditsHeader totalDrops={3} showCredits={false} credits={5} />);
  expect(screen.queryByTestId('daily-drops')).toBeNull();
  expect(screen.queryByText('5')).toBeNull();
});
