import type { NewsArticle } from '@/store/records/news';
import type { NewsInboxItem } from './NewsRow';
import { archivedRows, newRows, playerRows, type Reading } from './newsRows';

const article = (id: string, daysOld: number, about?: string): NewsArticle => ({
  ...{ id, title: id, body: '' },
  type: about ? 'news' : 'brivolo_update',
  players: about ? [{ player_id: about }] : [],
  created_at: new Date(Date.now() - daysOld * 24 * 3_600_000).toISOString(),
});

const update = article('update', 1);
const mine = article('mine', 2, 'followed');
const video: NewsArticle = { ...article('video', 3, 'followed'), type: 'social' };
const other = article('other', 4, 'stranger');
const old = article('old', 15, 'followed');
const news = [update, mine, video, other, old];

interface Visit {
  read?: NewsArticle[];
  /** Unfolded, and folded again. */
  open?: NewsArticle[];
  closed?: NewsArticle[];
}

function readingOf({ read = [], open = [], closed = [] }: Visit): Reading {
  return {
    readMarks: read.map(({ id }) => ({ news_id: id })),
    folds: new Map([
      ...open.map(({ id }) => [id, true] as const),
      ...closed.map(({ id }) => [id, false] as const),
    ]),
    findPlayer: () => undefined,
  };
}

/** Headers by their text's key, cards by their id with what shows of their state. */
const outline = (rows: NewsInboxItem[]) =>
  rows.map((row) => {
    if ('iconType' in row) return row.title;
    if (!('isOpen' in row)) return row.id;
    return [row.id, row.isOpen && 'open', row.isRead && 'read'].filter(Boolean).join(' ');
  });

const [updates, others] = ['updates_upperC_label', 'news_of_other_players_upperC_label'];
const followed = 'player_watch_news_upperC';
const followedAfterUpdates = 'follow_players_label';

test.each<[string, NewsArticle[], Visit, string[]]>([
  ['nothing', [], {}, [followed, 'empty', others]],
  [
    'everything recent',
    news,
    {},
    [updates, 'update', followedAfterUpdates, 'mine', 'video', others, 'other'],
  ],
  ['not what was read before', news, { read: [update, mine, other] }, [followed, 'video', others]],
  [
    'what is read during the visit',
    news,
    { read: [update, mine, other], open: [mine], closed: [other] },
    [followed, 'mine open read', 'video', others, 'other read'],
  ],
])('the new view shows %s', (_, list, visit, expected) => {
  expect(outline(newRows(list, ['followed'], readingOf(visit)))).toEqual(expected);
});

const older = article('older', 30, 'stranger');
const oldUpdate = article('old update', 20);

test.each<[string, NewsArticle[], Visit, string[]]>([
  ['what the service put aside, newest first', [older, old], {}, ['old read', 'older read']],
  ['what nobody has read in time', [older], {}, ['old read', 'older read']],
  ['what was read among it', [older, old], { read: [other] }, ['other read', 'old read', 'older read']],
  ['once what is in both lists', [other, old], { read: [other, old] }, ['other read', 'old read']],
])('the archive shows %s', (_, archived, visit, expected) => {
  expect(outline(archivedRows(news, archived, readingOf(visit)))).toEqual([
    'archived_news_upperC',
    ...expected,
  ]);
});

test('read updates have a group of their own in the archive, and are not repeated below', () => {
  const reading = readingOf({ read: [update], open: [update] });
  expect(outline(archivedRows(news, [update, oldUpdate], reading))).toEqual([
    ...[updates, 'update open read'],
    ...['archived_news_upperC', 'old read', 'old update read'],
  ]);
});

test('a player’s news are all listed as they come; old ones look read', () => {
  const rows = playerRows([old, video, mine], readingOf({ read: [mine], open: [mine, old] }));
  expect(outline(rows)).toEqual(['old open read', 'video', 'mine open read']);
});
