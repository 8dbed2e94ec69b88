/*
 * Checks which headings and cards collectionItems gives, and in what order, by turning its items
 * into short readable strings.
 */
import type { PlayerWithStats } from '@/store/records/players';
import { ALL_CARDS, collectionItems } from './collectionItems';

/**
 * Each id spells out role and club, which are split into the fields that the function reads; the
 * cast stands in for the rest of the record.
 */
const players = ['D BOL', 'P BOL', 'D ROM'].map((player_id) => {
  const [role, team_name_short] = player_id.split(' ');
  return { player_id, role, team_name_short } as PlayerWithStats;
});

const shown = (filter: string, ...unlocked: string[]) =>
  collectionItems(players, unlocked, filter).map((item) =>
    item.type === 'heading'
      ? `${item.role}${item.isEmpty ? ' empty' : ''}`
      : `${item.player.player_id}${item.isUnlocked ? '' : ' locked'}`,
  );

test('found cards stand by role, and a club shows those that are still to find', () => {
  expect(shown(ALL_CARDS)).toEqual(['P empty', 'D empty', 'C empty', 'A empty']);
  // The found ids are passed in the opposite order, so this shows that cards follow the list of
  // players.
  expect(shown(ALL_CARDS, 'D ROM', 'D BOL')).toEqual([
    'P empty',
    'D',
    'D BOL',
    'D ROM',
    'C empty',
    'A empty',
  ]);
  // A club's tab includes the goalkeeper not yet found, marked as locked, and leaves out the other
  // club's defender.
  expect(shown('BOL', 'D BOL')).toEqual(['P', 'P BOL locked', 'D', 'D BOL', 'C empty', 'A empty']);
});
