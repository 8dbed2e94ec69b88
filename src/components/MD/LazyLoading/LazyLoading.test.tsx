import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LazyLoading } from './LazyLoading';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('children wait for both the delay and their data', () => {
  const onDelayComplete = jest.fn();
  const page = (ready: boolean) => (
    <LazyLoading ready={ready} delay={300} onDelayComplete={onDelayComplete}>
      <Text>rosa</Text>
    </LazyLoading>
  );
  const { rerender } = render(page(true));
  expect(screen.queryByText('rosa')).toBeNull();
  act(() => jest.advanceTimersByTime(300));
  screen.getByText('rosa');
  rerender(page(false));
  expect(screen.queryByText('rosa')).toBeNull();
  rerender(page(true));
  screen.getByText('rosa');
  expect(onDelayComplete).toHaveBeenCalledTimes(1);
});
