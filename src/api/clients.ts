import { createApi } from '@reduxjs/toolkit/query/react';
import { settings } from '@/settings';
import { requestRule } from './requestRule';
import { gameTags, mainTags, serverlessTags } from './tags';

export const BASE_URL = settings.mainApiUrl;
export const GENERAL_URL = settings.gameApiUrl;

/** The clients by themselves, for the store; everything else uses their endpoint sets. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: requestRule(BASE_URL, 2),
  tagTypes: mainTags,
  endpoints: () => ({}),
});

export const apiGame = createApi({
  reducerPath: 'apiGame',
  baseQuery: requestRule(GENERAL_URL, 3),
  tagTypes: gameTags,
  endpoints: () => ({}),
});

export const apiLambda = createApi({
  reducerPath: 'apiLambda',
  baseQuery: requestRule(`${settings.serverlessUrl}production/`, 3),
  tagTypes: serverlessTags,
  endpoints: () => ({}),
});
