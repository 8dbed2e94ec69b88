import type { BRVMatch, LivePoints } from '@/store/records/game';
import { badgeOf } from './badgeOf';
import { badgePicture } from './gamePictures';
import { goalsOf, rankingPoints, signed } from './matchSides';

const match = (known: Partial<BRVMatch>) =>
  ({ type: 'ranked', team_home: 'me', team_away: 'you', ...known }) as BRVMatch;

test('a settled 0 is a result, whatever the live goals say', () => {
  const live = { homeScore: 2, awayScore: 3 } as LivePoints;
  expect(goalsOf(match({ result_home: 0, result_away: 1 }), live)).toEqual({ home: 0, away: 1 });
  expect(goalsOf(match({ result_home: null, result_away: null }), live)).toEqual({ home: 2, away: 3 });
  expect(goalsOf(match({ result_home: null }))).toEqual({});
});

test('points are those of the manager’s side, and nobody loses any against a creator', () => {
  const played = match({ ranking_points_home: -5, ranking_points_away: 12 });
  expect([rankingPoints(played, 'me'), rankingPoints(played, 'you')].map(signed)).toEqual(['-5', '+12']);
  expect(rankingPoints({ ...played, type: 'creator' }, 'me')).toBe(0);
  expect(signed(0)).toBe('0');
});

test('a badge is found in every record that has one', () => {
  const item = { item_id: 'b', item_type: 'badge' };
  const stadium = { item_id: 's', category: { type: 'stadium' as const, level: 2, name: '' } };
  const badge = { item_id: 'b', level: 3 };
  expect(badgeOf([stadium, { ...item, itemUsers: { level: 3 } }])).toEqual(badge);
  expect(
    badgeOf([
      { item_id: 's', level: 2, item: stadium },
      { ...badge, item },
    ]),
  ).toEqual(badge);
  expect(badgeOf([{ item: { ...item, ...badge } }])).toEqual(badge);
  expect(badgeOf(badge)).toEqual(badge);
  const drawn = badgeOf([{ level: 3, item: { item_type: 'badge', url: 'https://a.example/b.webp' } }]);
  expect(drawn?.level).toBe(3);
  expect(badgePicture(drawn, 'thumb')).toBe('https://a.example/b.webp');
  expect([badgeOf([stadium]), badgeOf(undefined), badgeOf(null)]).toEqual([undefined, undefined, undefined]);
});
