/*
 * Makes sure that the list is not drawn with rows of a render that React gives up. The page goes
 * from 5 rows to 2 in a transition that stays suspended, then to 3, while the mocked list records
 * the row counts it gets.
 */
import { act, render } from '@testing-library/react-native';
import { Suspense, startTransition, use, useState } from 'react';
import { samplePlayers } from '../list/samplePlayers';
import { CardTable } from './CardTable';

const mockDraw = jest.fn();
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data }: { data: readonly unknown[] }) => mockDraw(data.length) ?? null,
}));

/**
 * Never settles, so a component that reads it stays suspended.
 */
const never = new Promise<void>(() => {});
const Stalled = () => use(never) ?? null;

let show = (_page: { count: number; isStalled?: boolean }) => {};

function Page() {
  const [{ count, isStalled }, setPage] = useState({ count: 5, isStalled: false });
  show = ({ isStalled = false, ...page }) => startTransition(() => setPage({ ...page, isStalled }));
  return (
    <Suspense>
      <CardTable rows={samplePlayers.slice(0, count)} />
      {isStalled ? <Stalled /> : null}
    </Suspense>
  );
}

test('the list does not hear of rows whose drawing may be given up', async () => {
  render(<Page />);
  await act(async () => show({ count: 2, isStalled: true }));
  await act(async () => show({ count: 3 }));
  // A set, because repeated draws with one count do not matter.
  expect(new Set(mockDraw.mock.calls.flat())).toEqual(new Set([5, 3]));
});
