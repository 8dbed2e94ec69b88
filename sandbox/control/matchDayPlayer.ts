import { matchMinutes, type Season } from '../world/season';

/** In ms. */
const pause = 100;

/** Plays a match day in a short time, for whoever wants to watch it. `onStep` hears of every step. */
export function createMatchDayPlayer(season: Season, onStep: () => void) {
  let timer: NodeJS.Timeout | undefined;

  return {
    play(day: number, seconds: number) {
      clearInterval(timer);
      const matches = season
        .matches(day)
        .map(({ match_date, state }, place) => ({ match_date, state, place }))
        .filter(({ state }) => state !== 'postponed');
      /** One match of each kick-off: those that start together run together. */
      const places = [...new Map(matches.map(({ match_date, place }) => [match_date, place])).values()];
      const start = performance.now();
      timer = setInterval(() => {
        const played = ((performance.now() - start) / 1000 / seconds) * places.length;
        const place = places[Math.floor(played)];
        if (place === undefined) clearInterval(timer);
        const minutesAgo = place === undefined ? matchMinutes : (played % 1) * matchMinutes;
        season.setKickOff(day, place ?? places.at(-1) ?? 0, minutesAgo);
        onStep();
      }, pause);
    },
    stop: () => clearInterval(timer),
  };
}

export type MatchDayPlayer = ReturnType<typeof createMatchDayPlayer>;
