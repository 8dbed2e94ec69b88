import { createSlice } from '@reduxjs/toolkit';
import type { NewsArticle } from '../records/news';
import { settersOf } from '../setters';

export interface NewsState {
  newsList?: NewsArticle[];
  /** Players whose news count as followed, those of the selected league and of the manager game included. */
  allPlayerFollowed?: string[];
  /** Recent ones that nobody has opened, in the order of `newsList`. */
  followedPlayersNewsToRead?: NewsArticle[];
  /** The inbox shows its archive. */
  archivedSelected?: boolean;
  isShowPlayerFollowed: boolean;
  showAllNewsArticles: boolean;
  newsLoading: boolean;
}

const initialState: NewsState = {
  isShowPlayerFollowed: false,
  showAllNewsArticles: false,
  newsLoading: false,
};

const { set } = settersOf<NewsState>();

const newsSlice = createSlice({
  name: 'news',
  initialState,
  reducers: {
    setShowAllNewsArticles: set('showAllNewsArticles'),
    setIsShowPLayerFollowed: set('isShowPlayerFollowed'),
    setNewsLoading: set('newsLoading'),
    setNewsList: set('newsList'),
    setAllPlayersFollowed: set('allPlayerFollowed'),
    setArchivedSelected: set('archivedSelected'),
    saveFollowedPlayersNewsToRead: set('followedPlayersNewsToRead'),
  },
});

export const {
  setShowAllNewsArticles,
  setIsShowPLayerFollowed,
  setNewsLoading,
  setNewsList,
  setAllPlayersFollowed,
  setArchivedSelected,
  saveFollowedPlayersNewsToRead,
} = newsSlice.actions;
export const newsReducer = newsSlice.reducer;
