/*
 * Follows one edited lineup while the saved lineup and the team change around it. The hook is
 * rendered with both as props, edited through its own callback and rendered again with new props,
 * as happens when fresh replies come in. State lives in the hook between these steps, so their
 * order within a test matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { BRVLineup } from '@/store/records/game';
import type { TeamPlayers } from './enhancePlayersData';
import { takePlace } from './lineupPlaces';
import { useEditedLineup } from './useEditedLineup';

const team = (...ids: string[]): TeamPlayers =>
  Object.fromEntries(ids.map((player_id) => [player_id, { player_id } as PlayerTableRow]));

const saved = (day: number, ...ids: string[]): BRVLineup => ({
  day,
  formation: '4-3-3',
  players: ids.map((player_id, position) => ({ player_id, position })),
});

interface Given {
  lineup: BRVLineup | undefined;
  players: TeamPlayers;
}

function editing(given: Given) {
  const { result, rerender } = renderHook(({ lineup, players }: Given) => useEditedLineup(lineup, players), {
    initialProps: given,
  });
  return {
    rerender,
    // Gaps are left out, so 'a c' tells who is fielded and in which order, but not on which
    // places.
    shown: () => result.current.lineup.places.filter(Boolean).join(' '),
    put: (place: number, player_id: string) =>
      act(() => result.current.edit(({ places }) => ({ places: takePlace(places, place, player_id) }))),
  };
}

test('edits outlive new figures, and a lineup that was saved elsewhere changes the other places', () => {
  const lineup = editing({ lineup: undefined, players: {} });
  expect(lineup.shown()).toBe('');
  lineup.rerender({ lineup: saved(1, 'a', 'b'), players: team('a', 'b', 'c', 'd') });
  expect(lineup.shown()).toBe('a b');

  lineup.put(1, 'c');
  lineup.rerender({ lineup: saved(1, 'a', 'b'), players: team('a', 'b', 'c', 'd') });
  // Only the day differs, and the day is no part of the content compared, so nothing is merged and
  // c stays.
  lineup.rerender({ lineup: saved(2, 'a', 'b'), players: team('a', 'b', 'c', 'd') });
  expect(lineup.shown()).toBe('a c');

  // The saved lineup now differs from the base on place 0 alone. That place was not edited and
  // takes d, while the edited place 1 keeps c.
  lineup.rerender({ lineup: saved(2, 'd', 'b'), players: team('a', 'b', 'c', 'd') });
  expect(lineup.shown()).toBe('d c');
});

test('who is in no list any more leaves his place and keeps nobody else out of it', () => {
  const lineup = editing({ lineup: saved(1, 'a', 'b', 'c'), players: team('a', 'b', 'c') });
  lineup.put(5, 'b');
  lineup.rerender({ lineup: saved(1, 'a', 'b', 'c'), players: team('a', 'c') });
  expect(lineup.shown()).toBe('a c');
  // c moves from place 2 to place 5, where b was hidden. When b is known again below, he has no
  // place left to come back to.
  lineup.put(5, 'c');
  lineup.rerender({ lineup: saved(1, 'a', 'b', 'c'), players: team('a', 'b', 'c') });
  expect(lineup.shown()).toBe('a c');
});
