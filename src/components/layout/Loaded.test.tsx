/*
 * Feeds `Loaded` hand-made loads, each a value, a status and a refetch function, and checks
 * whether it draws the content, the retry button or neither. Both loads share one `refetch` mock,
 * so its call count tells how many were asked again.
 */
import { QueryStatus } from '@reduxjs/toolkit/query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Load } from '@/api/retryOf';
import { phone } from '../testing/phone';
import { Loaded } from './Loaded';

const refetch = jest.fn();
const draw = (name: Load<string | undefined>, count: Load<number | null | undefined>) => (
  <Loaded of={[name, count]}>{(text, number) => <Text>{`${text} ${number}`}</Text>}</Loaded>
);

test('draws what has come, and asks again only for what has not', async () => {
  const { rerender } = render(
    draw([undefined, QueryStatus.pending, refetch], [7, QueryStatus.fulfilled, refetch]),
    {
      wrapper: phone,
    },
  );
  // The 7 is there already but held back, because the content waits for both values.
  expect(screen.queryByText(/7/)).toBeNull();
  expect(screen.queryByTestId('load-retry')).toBeNull();

  rerender(draw([undefined, QueryStatus.rejected, refetch], [7, QueryStatus.fulfilled, refetch]));
  // The button is busy until the retry has ended; the async `act` lets that last state change
  // settle.
  await act(async () => fireEvent.press(screen.getByTestId('load-retry')));
  expect(refetch).toHaveBeenCalledTimes(1);

  // Null counts as an answer; only undefined means that a value has yet to come.
  rerender(draw(['Rosa', QueryStatus.fulfilled, refetch], [null, QueryStatus.fulfilled, refetch]));
  screen.getByText('Rosa null');
});

// Both loads are rejected yet still hold their values, and those win over the failure.
test('what is on the screen stays when it is read again in vain', () => {
  render(draw(['Rosa', QueryStatus.rejected, refetch], [7, QueryStatus.rejected, refetch]), {
    wrapper: phone,
  });
  screen.getByText('Rosa 7');
});
