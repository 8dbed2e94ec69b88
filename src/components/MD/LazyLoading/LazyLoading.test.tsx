import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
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

describe('children drawn ahead', () => {
  const page = (ready: boolean) => (
    <LazyLoading ready={ready} delay={300} drawAhead>
      <Text>rosa</Text>
    </LazyLoading>
  );
  const look = () => StyleSheet.flatten(screen.UNSAFE_getByType(Animated.View).props.style);

  test('come in after the delay without waiting for a timer, and can be pressed from then on', () => {
    render(page(true));
    screen.getByText('rosa');
    expect(look()).toMatchObject({
      animationDelay: 300,
      animationFillMode: 'backwards',
      pointerEvents: 'none',
    });
    act(() => jest.advanceTimersByTime(300));
    expect(look()).toMatchObject({ animationDelay: 300 });
    expect(look()).not.toHaveProperty('pointerEvents');
  });

  test('wait no longer than the delay if their data comes meanwhile, and not at all if it comes later', () => {
    const { rerender } = render(page(false));
    act(() => jest.advanceTimersByTime(200));
    rerender(page(true));
    expect(look()).toMatchObject({ opacity: 0, pointerEvents: 'none' });
    act(() => jest.advanceTimersByTime(100));
    expect(look()).toMatchObject({ animationDelay: 0 });
    rerender(page(false));
    rerender(page(true));
    expect(look()).toMatchObject({ animationDelay: 0 });
    expect(look()).not.toHaveProperty('pointerEvents');
  });
});
