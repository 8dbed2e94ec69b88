import type { QueryStatus } from '@reduxjs/toolkit/query';
import { deepEqual } from 'fast-equals';
import { useEffect } from 'react';
import { useGetBRVTeam } from '@/api/game/hooks';
import { useGetSeasonPlayerByTeam } from '@/api/main/hooks';
import { useGetAllPlayerInterests, useGetAllReadNews, useGetFilteredNews } from '@/api/serverless/hooks';
import { useAppSelector } from '@/store/hooks';
import { saveFollowedPlayersNewsToRead, setAllPlayersFollowed, setNewsList } from '@/store/slices/news';
import { setAllPlayersTargets } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { getIdsOfSelectedLeague, getTotalUnreadCount } from './newsRules';

const POLLING_INTERVAL = 600_000;

const none: never[] = [];

/** A list that could not be had counts as empty: the home's card would wait for it for ever. */
const orNone = <Row>([rows, status]: readonly [Row[] | undefined, QueryStatus, ...unknown[]]) =>
  rows ?? (status === 'rejected' ? none : undefined);

/** As long as it runs, the store has the latest news, and knows whose news the person follows. */
export function useGetNewsArticles(): void {
  const skip = useAppSelector(({ auth }) => !auth.user);
  const followed = useAppSelector(({ news }) => news.allPlayerFollowed);
  const interests = orNone(useGetAllPlayerInterests({ skip }));
  const readMarks = orNone(useGetAllReadNews({ skip, refetchOnFocus: true }));
  const leagueTeams = orNone(useGetSeasonPlayerByTeam());
  const [gameTeam] = useGetBRVTeam();
  const [articles] = useGetFilteredNews(
    {},
    {
      skip,
      pollingInterval: POLLING_INTERVAL,
      skipPollingIfUnfocused: true,
      refetchOnMountOrArgChange: true,
      refetchOnFocus: true,
    },
  );

  useEffect(() => {
    if (!interests || !leagueTeams) return;
    const idsOf = (players: readonly { player_id: string }[]) => players.map(({ player_id }) => player_id);
    store.dispatch(
      setAllPlayersFollowed([
        ...idsOf(interests.filter(({ follow }) => follow)),
        ...getIdsOfSelectedLeague(leagueTeams),
        ...idsOf(gameTeam ?? []),
      ]),
    );
    // What the device keeps stands until the service says otherwise.
    if (interests === none) return;
    const targets = idsOf(interests.filter(({ target }) => target));
    if (!deepEqual(store.getState().persisted.allPlayersTargets, targets)) {
      store.dispatch(setAllPlayersTargets(targets));
    }
  }, [interests, leagueTeams, gameTeam]);

  useEffect(() => {
    if (articles && !deepEqual(store.getState().news.newsList, articles)) {
      store.dispatch(setNewsList(articles));
    }
  }, [articles]);

  useEffect(() => {
    if (!articles || !readMarks || !followed) return;
    store.dispatch(saveFollowedPlayersNewsToRead(getTotalUnreadCount(articles, readMarks, followed)));
  }, [articles, readMarks, followed]);
}
