/*
 * Mounts one card and rerenders it, so each step also replaces what the step before has shown.
 * `getByText` throws when nothing matches, which makes its bare calls assertions too.
 */
import { render, screen } from '@testing-library/react-native';
import type { PlayerWithStats } from '@/store/records/players';
import { PlayerCard } from './PlayerCard';

const playerMap = { x: { name: 'ORTEVESINI', role: 'C', team_name_short: 'BOL' } as PlayerWithStats };
const item = { player_id: 'x' };

test('a card names its player or its title, and its back nobody', () => {
  render(<PlayerCard item={item} playerMap={playerMap} price={10} onTop />);
  screen.getByText('ORTEVESINI');
  screen.getByText('10');
  screen.rerender(<PlayerCard item={item} playerMap={playerMap} title="Osservatore" />);
  screen.getByText('Osservatore');
  expect(screen.queryByText('ORTEVESINI')).toBeNull();
  screen.rerender(<PlayerCard item={item} playerMap={playerMap} price={10} empty />);
  expect(screen.queryByText('10')).toBeNull();
  // An id the map lacks leaves the name out, but the price must still be drawn.
  screen.rerender(<PlayerCard item={{ player_id: 'unknown' }} playerMap={playerMap} price={7} />);
  screen.getByText('7');
});
