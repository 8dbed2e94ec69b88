import { matchDb, onValue } from '@/api/realtime';
import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import type { NextMatch } from '@/store/records/seasons';
import { updateMatchData } from '@/store/slices/matches';
import { store } from '@/store/store';
import { convertLiveMatch, type PlatformIds } from './convertLiveMatch';
import { readLiveMatch } from './readLiveMatch';

type Fixture = Pick<NextMatch, 'home_team' | 'away_team'>;

const pathOf = (year: number, day: number, { home_team, away_team }: Fixture) =>
  `day-matches/${year}/${day}/${home_team}-${away_team}`;

/** What ends the listening, by path. */
const listeners = new Map<string, () => void>();

function stopAt(path: string) {
  listeners.get(path)?.();
  listeners.delete(path);
}

function platformIds(): PlatformIds {
  const players = playersOfSeason(store.getState(), appConfig.currentSeason) ?? [];
  return new Map(
    players.flatMap(({ revidazurid_id, player_id }) =>
      revidazurid_id ? [[String(revidazurid_id), player_id]] : [],
    ),
  );
}

function take(value: unknown) {
  const record = readLiveMatch(value);
  if (record) store.dispatch(updateMatchData(convertLiveMatch(record, platformIds())));
}

/** Keeps the day's matches in the store up to date. `year` is the one in which the season starts. */
export function listenMatchData(year: number, day: number, matches: readonly Fixture[] = []): void {
  for (const match of matches) {
    const path = pathOf(year, day, match);
    stopAt(path);
    listeners.set(
      path,
      onValue(path, (snapshot) => take(snapshot.val()), undefined, matchDb),
    );
  }
}

/** What was heard of the matches stays in the store. */
export function unlistenMatchData(year: number, day: number, matches: readonly Fixture[] = []): void {
  for (const match of matches) stopAt(pathOf(year, day, match));
}

/** For a new list of players: a match that is over sends no more, and its players may be known only now. */
export function convertMatchesAgain(): void {
  const ids = platformIds();
  for (const record of Object.values(store.getState().matches.dayMatches ?? {})) {
    store.dispatch(updateMatchData(convertLiveMatch(record, ids)));
  }
}
