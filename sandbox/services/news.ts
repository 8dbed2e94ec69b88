/*
 * Serves the news articles and keeps, for each account, the articles read and the players of
 * interest. Articles are shared by everybody and are not changed here: the two endpoints that
 * would do so refuse. Personal marks go through `readerOf`, which hands out the account's own
 * record in the state, and the setters change that record directly.
 */
import type { NewsArticle, PlayerInterest } from '@/store/records/news';
import type { Call } from '../http/call';
import { Refusal } from '../http/replies';
import type { Endpoint, Routes } from '../http/routes';
import type { Account, State } from '../state/state';

const newsLifeMs = 14 * 24 * 3_600_000;

/**
 * Creates an empty record at the first request, including one that merely reads, so callers need
 * no case for new readers.
 */
function readerOf({ news }: State, { id }: Account) {
  news.readers[id] ??= { read: [], interests: [] };
  return news.readers[id];
}

function listArticles({ context: { state, clock } }: Call, wanted: 'recent' | 'archived') {
  // Both times are compared as ISO text, which sorts like the times themselves as long as the
  // format is the same.
  const oldest = new Date(clock.now() - newsLifeMs).toISOString();
  // The age test runs first and its result is compared with the wanted side, so an article falls
  // in exactly one list. One that is exactly 14 days old is archived.
  return state.news.articles.filter(({ created_at }) => created_at > oldest === (wanted === 'recent'));
}

const isAbout = (player: string) => (article: NewsArticle) =>
  article.players?.some(({ player_id }) => player_id === player) ?? false;

function countPerPlayer({ context: { state } }: Call) {
  const mentioned = state.news.articles.flatMap(({ players }) => players ?? []);
  // The Set leaves one entry per player. Articles are counted, not mentions: a player named twice
  // in one article adds 1.
  return [...new Set(mentioned.map(({ player_id }) => player_id))].map((player_id) => ({
    player_id,
    count: state.news.articles.filter(isAbout(player_id)).length,
  }));
}

function setRead(call: Call, account: Account, isRead: boolean) {
  const { state } = call.context;
  const id = call.requiredText('news_id');
  // Tested before the record is touched, so an id without an article is not stored.
  if (!state.news.articles.some((article) => article.id === id)) throw new Refusal(404, 'No such article');
  const reader = readerOf(state, account);
  // Removing the id first serves both cases: marking twice leaves one entry, at the end of the
  // list, and unmarking an unread article does nothing.
  const others = reader.read.filter((other) => other !== id);
  reader.read = isRead ? [...others, id] : others;
}

/**
 * Builds an endpoint that applies a fixed change, so the route decides what happens and a `follow`
 * value sent along is ignored.
 */
const setInterest =
  (change: Omit<PlayerInterest, 'player_id'>): Endpoint =>
  (call, account) => {
    const player_id = call.requiredText('player_id');
    const { interests } = readerOf(call.context.state, account);
    const known = interests.find((interest) => interest.player_id === player_id);
    // Overwrites just the fields in `change`: unfollowing a player keeps his target mark. A new
    // entry starts with both marks off before the change is applied.
    if (known) Object.assign(known, change);
    else interests.push({ player_id, follow: false, target: false, ...change });
  };

/**
 * Throws whoever asks, so for these routes the account makes no difference.
 */
function refuseToReaders(): never {
  throw new Refusal(403, 'Solo la redazione può cambiare le notizie');
}

/** On the serverless API. */
export const newsRoutes: Routes = {
  'news/get-filtered': (call) => listArticles(call, 'recent'),
  'news/get-archived': (call) => listArticles(call, 'archived'),
  'news/get-tags': ({ context }) => [...new Set(context.state.news.articles.map(({ type }) => type))],
  'news/player': (call) => call.context.state.news.articles.filter(isAbout(call.requiredText('player'))),
  'news/counter-per-player': countPerPlayer,
  'news/delete': refuseToReaders,
  'news/upsert': refuseToReaders,

  'news/all-read': ({ context }, account) =>
    readerOf(context.state, account).read.map((news_id) => ({ news_id })),
  'news/set-read': (call, account) => setRead(call, account, true),
  'news/set-unread': (call, account) => setRead(call, account, false),

  'news/player/interests': ({ context }, account) => readerOf(context.state, account).interests,
  'news/player/all-follows': ({ context }, account) =>
    readerOf(context.state, account).interests.filter(({ follow }) => follow),
  'news/player/follow': setInterest({ follow: true }),
  'news/player/unfollow': setInterest({ follow: false }),
  'news/player/target': setInterest({ target: true }),
  'news/player/untarget': setInterest({ target: false }),
};
