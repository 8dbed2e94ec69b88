import type { Fantateam } from '@/store/records/auctions';
import { readMessages } from './readMessages';
import { isReadByAll, readersOf } from './receipts';

const team = (team_name: string, user_id: string | null): Fantateam => ({
  fantateam_id: team_name,
  team_name,
  user_id,
  max_credits: 500,
  position: 1,
});
const teams = [team('Alfa', 'anna'), team('Beta', 'bruno'), team('Gamma', null), team('Delta', 'dora')];

test('messages come by time, and what is no message is left out', () => {
  const messages = readMessages({
    '-a': { user_id: 'anna', username: 'Alfa', text: ' ciao \n', timestamp: 20 },
    '-b': { user_id: 'bruno', text: 'prima', timestamp: 10, seenBy: { anna: 11 } },
    '-deleted': { seenBy: { dora: 12 } },
    '-odd': 'ciao',
    '-untimed': { user_id: 'dora', username: 'Delta', text: 'quando?' },
    '-undated': { user_id: 'dora', username: 'Delta', text: 'chissà', timestamp: 1e16 },
  });
  expect(messages.map(({ id }) => id)).toEqual(['-untimed', '-undated', '-b', '-a']);
  expect(messages[1]?.timestamp).toBeNull();
  expect(messages[2]).toEqual({
    id: '-b',
    user_id: 'bruno',
    username: '',
    text: 'prima',
    timestamp: 10,
    seenBy: { anna: 11 },
  });
  expect(messages[3]?.text).toBe(' ciao \n');
  expect(readMessages(null)).toEqual([]);
});

test.each([
  ['nobody', {}, false],
  ['one of two', { bruno: 1 }, false],
  ['both, one without a time', { bruno: 1, dora: true }, true],
])('a message read by %s', (_, seenBy, isRead) => {
  const [message] = readMessages({ m: { user_id: 'anna', text: 'ciao', seenBy } });
  if (!message) throw new Error('The message was not read');
  expect(isReadByAll(message, teams)).toBe(isRead);
  expect(isReadByAll(message, [team('Alfa', 'anna'), team('Gamma', null)])).toBe(
    Object.keys(seenBy).length > 0,
  );
  expect(readersOf(message, teams).map(({ team_name }) => team_name)).toEqual(['Beta', 'Delta']);
});
