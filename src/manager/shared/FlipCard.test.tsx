/*
 * Follows a card that turns by itself and taps both faces before, during and after the turn,
 * moving the time by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { FlipCard } from './FlipCard';

// `FlipCard` waits on a timer before it turns, so the clock must be under the test's control
// before rendering.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Hidden elements are included because the unseen face is `aria-hidden`; otherwise the search
 * would throw before the tap could be tried.
 */
const press = (name: string) => fireEvent.press(screen.getByText(name, { includeHiddenElements: true }));

test('only the face that is seen takes taps, also while the card turns', () => {
  const onFront = jest.fn();
  const onBack = jest.fn();
  render(
    <FlipCard
      autostart
      front={
        <Pressable onPress={onFront}>
          <Text>chiusa</Text>
        </Pressable>
      }
      back={
        <Pressable onPress={onBack}>
          <Text>aperta</Text>
        </Pressable>
      }
    />,
  );
  press('chiusa');
  press('aperta');
  expect([onFront.mock.calls.length, onBack.mock.calls.length]).toEqual([1, 0]);

  // The pause of 1000 ms is over and 300 of the 500 ms of turning have passed, so the back must
  // still ignore taps.
  act(() => jest.advanceTimersByTime(1300));
  press('aperta');
  expect(onBack).not.toHaveBeenCalled();

  // At 1700 ms the turn, due to end at 1500, is over. Now the front's count stays at 1 and the
  // back gets its first tap.
  act(() => jest.advanceTimersByTime(400));
  press('chiusa');
  press('aperta');
  expect([onFront.mock.calls.length, onBack.mock.calls.length]).toEqual([1, 1]);
});
