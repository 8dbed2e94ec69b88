import type { Context } from './context';
import { liveMatch, momentOf } from './world/liveMatch';
import { currentSeason, startYearOf } from './world/players/seasonCodes';

const instance = 'brivolo-match';
/** In ms. Only what has changed is written. */
const pause = 250;

/** Stands in for the service that follows the matches and writes them into the match database. */
export function createLiveFeed({ season, clock, realtime }: Context) {
  /** How far each match was when it was last written, by path. */
  const written = new Map<string, string>();
  let followed = 0;
  let timer: NodeJS.Timeout | undefined;

  function write(day: number) {
    for (const fixture of season.matches(day)) {
      const { home_team, away_team, match_date } = fixture;
      const path = `day-matches/${startYearOf(currentSeason)}/${day}/${home_team}-${away_team}`;
      const { status, minute } = momentOf(fixture, clock.now());
      const moment = [status, minute, minute > 0 && match_date].join();
      if (written.get(path) === moment) continue;
      written.set(path, moment);
      realtime.write(instance, path, liveMatch(fixture, clock.now()));
    }
  }

  function update() {
    const day = season.nextDay();
    // The day that has just ended gets its last whistles.
    if (followed > 0 && followed !== day) write(followed);
    if (day > 0) write(day);
    followed = day;
  }

  return {
    update,
    /** After the database was emptied. */
    startAnew() {
      written.clear();
      followed = 0;
      update();
    },
    run() {
      update();
      timer = setInterval(update, pause).unref();
    },
    stop: () => clearInterval(timer),
  };
}
