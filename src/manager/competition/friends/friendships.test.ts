/*
 * Tests how a friendship record is read from one user's side: which name is shown for the friend,
 * which side ends it, who may still be suggested and whose challenges count. Ornella is the user
 * throughout; a factory makes the record, and the tests override the fields they are about.
 */
import type { Friendship } from '@/store/records/game';
import { challengersAmong, friendIn, newAcquaintances, removedBy } from './friendships';

const ornella = { uid: 'ornella', username: 'Orny', email: 'ornella@brivolo.example' };
const badge = { item_id: 'badge', level: 2 };
const tullio = { user_id: 'tullio', username: 'Tullio', email: 't.gaspardi@brivolo.example' };

/**
 * By default Ornella has asked Tullio and he has accepted. Neither side has its info, so the name
 * on the record is the only one known.
 */
const friendship = (known: Partial<Friendship>): Friendship => ({
  friendship_id: '1',
  user_one: 'ornella',
  user_two: 'tullio',
  user_two_name: 'Il Tullio',
  status: 'accepted',
  ...known,
});

// The badge decides between the first two rows: with it the friend's current username wins,
// without it the name on the record. In the last row there is no address either, so the handle is
// empty.
test.each([
  ['his badge and name', { user_two_info: { ...tullio, userItems: badge } }, 'Tullio', 't.gaspardi'],
  ['the name he was asked by', { user_two_info: tullio }, 'Il Tullio', 't.gaspardi'],
  ['nothing but that name', {}, 'Il Tullio', ''],
])('the asker sees %s', (_, known, name, handle) => {
  expect(friendIn(friendship(known), ornella)).toMatchObject({ user_id: 'tullio', name, handle });
});

// The three values are Ornella's username, the part of her address before the "@", and the full
// address. When she was the one asked, such a name on the record is her own and must not be shown
// as Tullio's.
test.each(['Orny', 'ornella', 'ornella@brivolo.example'])(
  'nobody finds a friend under the name by which he was asked himself: %s',
  (user_two_name) => {
    const asked = { user_one: 'tullio', user_two: 'ornella', user_two_name };
    expect(friendIn(friendship(asked), ornella)).toMatchObject({ user_id: 'tullio', name: '' });
    expect(friendIn(friendship({ ...asked, user_one_info: tullio }), ornella).name).toBe('Tullio');
  },
);

// A former name matches none of her present ones, so comparing names cannot catch it. Here
// Tullio's username has to win because she was asked, even though he has no badge.
test('nobody finds a friend without a team under a name that he once had himself', () => {
  const asked = { user_one: 'tullio', user_two: 'ornella', user_two_name: 'Ornella di prima' };
  expect(friendIn(friendship({ ...asked, user_one_info: tullio }), ornella).name).toBe('Tullio');
});

test('the status names the side that removes', () => {
  expect(removedBy(friendship({}), ornella)).toBe('removed_from_one');
  expect(removedBy(friendship({ user_one: 'tullio', user_two: 'ornella' }), ornella)).toBe(
    'removed_from_two',
  );
});

// The friendship with Tullio has ended, yet its record still rules him out; Ivo is in no record
// and remains. As long as the friendships are unknown nobody is suggested, since anyone might be
// among them.
test('whoever has ever been asked is not suggested again', () => {
  const suggested = [tullio, { ...tullio, user_id: 'ivo' }];
  const ended = [friendship({ status: 'removed_from_two' })];
  expect(newAcquaintances(suggested, ended).map(({ user_id }) => user_id)).toEqual(['ivo']);
  expect(newAcquaintances(suggested, undefined)).toEqual([]);
});

// Ivo has sent a challenge but shares no friendship with Ornella, so he is left out without an
// error.
test('a challenge counts only from a friend', () => {
  const challenge = (user_request_id: string) => ({ user_request_id, user_receive_id: 'ornella' });
  const received = [challenge('ivo'), challenge('tullio')];
  expect(challengersAmong(received, [friendship({})], ornella).map(({ user_id }) => user_id)).toEqual([
    'tullio',
  ]);
});
