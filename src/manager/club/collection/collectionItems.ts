/*
 * Merges players and found ids into one flat list for a grid, role by role. The filter first
 * decides who is shown, then each role contributes its heading followed by its cards.
 */
import { rolesMapFlat } from '@/players/roles/roles';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';

/**
 * Compared before any club, so it must not equal a team's short name.
 */
export const ALL_CARDS = 'ALL';

export type CollectionItem =
  | { type: 'heading'; role: ClassicRole; isEmpty: boolean }
  | { type: 'card'; player: PlayerWithStats; isUnlocked: boolean };

/** A heading for each role and its players: all that were found, or everybody of one club. */
export function collectionItems(
  players: readonly PlayerWithStats[],
  unlocked: readonly string[],
  filter: string,
): CollectionItem[] {
  // A set, since it is asked once or twice for a player and a list would be searched from the
  // start each time.
  const found = new Set(unlocked);
  // Only known players are gone through, so a found id without a player gives no card.
  const shown = players.filter(({ player_id, team_name_short }) =>
    filter === ALL_CARDS ? found.has(player_id) : team_name_short === filter,
  );
  // rolesMapFlat sets the order of the groups; a player whose role is not in it does not appear.
  return rolesMapFlat.flatMap((role): CollectionItem[] => {
    const ofRole = shown.filter((player) => player.role === role);
    const cards = ofRole.map((player) => ({
      type: 'card' as const,
      player,
      isUnlocked: found.has(player.player_id),
    }));
    // The heading comes even without cards, so a tab is never blank.
    return [{ type: 'heading', role, isEmpty: cards.length === 0 }, ...cards];
  });
}
