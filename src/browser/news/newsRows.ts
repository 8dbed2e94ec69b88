import { assets } from '@/assets';
import type { NewsArticle, ReadMark } from '@/store/records/news';
import { type NewsHeader, type NewsInboxItem, type NewsRow, noNews } from './NewsRow';
import { isAbout, isRecent, isUnread } from './newsRules';
import { newsTime } from './newsTime';
import type { FindPlayer } from './useNewsPlayers';

/** What a list shows beside the articles themselves. */
export interface Reading {
  readMarks: readonly ReadMark[];
  /** Of the articles touched since the list came up: whether they are unfolded now. */
  folds: ReadonlyMap<NewsArticle['id'], boolean>;
  findPlayer: FindPlayer;
}

const updatesHeader: NewsHeader = {
  type: 'header',
  title: 'updates_upperC_label',
  iconType: 'icon',
  icon: 'update',
};
const othersHeader: NewsHeader = {
  type: 'header',
  title: 'news_of_other_players_upperC_label',
  iconType: 'icon',
  icon: 'mail',
};
const archiveHeader: NewsHeader = {
  type: 'header',
  title: 'archived_news_upperC',
  iconType: 'icon',
  icon: 'archive',
};
const followedHeader = (title: NewsHeader['title']): NewsHeader => ({
  type: 'header',
  title,
  iconType: 'image',
  icon: assets.icons.light.binoculars,
});

/** About the app itself. */
export const isUpdate = ({ type }: NewsArticle) => type === 'brivolo_update';

export function withPlayers(article: NewsArticle, findPlayer: FindPlayer): NewsRow {
  if (isUpdate(article)) return article;
  return { ...article, allPlayers: article.players?.map(({ player_id }) => findPlayer(player_id)) };
}

const toRow =
  ({ folds, findPlayer }: Reading, isRead: (article: NewsArticle) => boolean) =>
  (article: NewsArticle): NewsRow => ({
    ...withPlayers(article, findPlayer),
    isOpen: folds.get(article.id) ?? false,
    isRead: isRead(article),
  });

const updateGroup = (updates: NewsRow[]) => (updates.length > 0 ? [updatesHeader, ...updates] : []);

/** The recent news that nobody has read before. What is read now stays until the list closes. */
export function newRows(
  news: readonly NewsArticle[],
  followed: readonly string[],
  reading: Reading,
): NewsInboxItem[] {
  const { readMarks, folds } = reading;
  const rows = news
    .filter((article) => isRecent(article) && (folds.has(article.id) || isUnread(article, readMarks)))
    .map(toRow(reading, (article) => !isUnread(article, readMarks)));
  const updates = rows.filter(isUpdate);
  const ofFollowed = rows.filter((row) => !isUpdate(row) && isAbout(row, followed));
  const others = rows.filter((row) => !isUpdate(row) && !isAbout(row, followed));
  return [
    ...updateGroup(updates),
    followedHeader(updates.length > 0 ? 'follow_players_label' : 'player_watch_news_upperC'),
    ...(ofFollowed.length > 0 ? ofFollowed : [noNews]),
    othersHeader,
    ...others,
  ];
}

/** What the view of new articles leaves out: what has been read, what is old, and what the service has put aside. */
export function archivedRows(
  news: readonly NewsArticle[],
  archived: readonly NewsArticle[],
  reading: Reading,
): NewsInboxItem[] {
  const past = news.filter((article) => !isUnread(article, reading.readMarks) || !isRecent(article));
  const updates = past.filter(isUpdate);
  const pastIds = new Set(past.map(({ id }) => id));
  const archive = [
    ...past.filter((article) => !isUpdate(article)),
    ...archived.filter(({ id }) => !pastIds.has(id)),
  ].sort((one, other) => newsTime(other.created_at).getTime() - newsTime(one.created_at).getTime());
  const asRead = toRow(reading, () => true);
  return [...updateGroup(updates.map(asRead)), archiveHeader, ...archive.map(asRead)];
}

/** All about one player; what is old counts as read. */
export const playerRows = (news: readonly NewsArticle[], reading: Reading): NewsRow[] =>
  news.map(toRow(reading, (article) => !isUnread(article, reading.readMarks) || !isRecent(article)));
