import type { NewsArticle } from '@/store/records/news';
import { chooseArticle, getTotalUnreadCount } from './newsRules';

const DAY = 24 * 3_600_000;

const article = (id: string, daysOld: number, players: string[], type: NewsArticle['type'] = 'news') => ({
  ...{ id, type, title: id, body: '' },
  players: players.map((player_id) => ({ player_id })),
  created_at: new Date(Date.now() - daysOld * DAY).toISOString(),
});

const other = article('other', 1, ['x']);
const update = article('update', 2, [], 'brivolo_update');
const followed = article('followed', 3, ['x', 'a']);
const lastDay = article('last day', 13.9, ['a']);
const expired = article('expired', 14, ['a']);
const news = [other, update, followed, lastDay, expired];

const marks = (...read: NewsArticle[]) => read.map(({ id }) => ({ news_id: id }));
const toRead = (...read: NewsArticle[]) => getTotalUnreadCount(news, marks(...read), ['a', 'a']);

test('what waits to be read is recent, unread and about a followed player', () => {
  expect(toRead()).toEqual([followed, lastDay]);
  expect(toRead(followed)).toEqual([lastDay]);
  expect(getTotalUnreadCount(news, undefined, [])).toEqual([]);
});

test.each([
  ['an update first', [], update],
  ['then what is followed', [update], followed],
  ['then anything unread', [update, followed, lastDay], other],
  ['however old', [other, update, followed, lastDay], expired],
  ['and nothing once all is read', news, undefined],
])('the home shows %s', (_, read, expected) => {
  expect(chooseArticle(news, toRead(...read), marks(...read))).toBe(expected);
});
