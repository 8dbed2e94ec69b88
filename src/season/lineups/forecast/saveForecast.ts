/*
 * Lays a creator's goals for one side of a match over the cached match day, sends them to the
 * server, and can read the match day again to see whether they arrived. The edit and the check use
 * the same `matchDay` arguments, so both concern one query. Taking a forecast back is an ordinary
 * change with `goals` null.
 */
import { cachedReply, readAgain } from '@/api/cachedReply';
import type { NextMatches } from '@/api/main/calendar';
import { generalApi } from '@/api/main/generalApi';
import { editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import appConfig from '@/config';

interface ForecastChange {
  calendar_match_id: string;
  creator_id: string;
  where: 'home' | 'away';
  /** Null when the creator takes his forecast back. */
  goals: number | null;
}

const { getNextMatches, updateMatch } = generalApi.endpoints;
const matchDay = { season: appConfig.season };

/** The match day with the creator's forecast. */
const withForecast = (day: NextMatches, { calendar_match_id, creator_id, where, goals }: ForecastChange) => ({
  ...day,
  nextMatches: day.nextMatches.map((match) => {
    if (match.calendar_match_id !== calendar_match_id) return match;
    // Only the named side changes: `{ home: 2, away: 1 }` with `away` set to null keeps `home: 2`
    // and leaves `away` undefined. A forecast of 0 stays 0, as `??` replaces only null and
    // undefined.
    const forecast = { ...match.pronostici?.[creator_id], [where]: goals ?? undefined };
    return { ...match, pronostici: { ...match.pronostici, [creator_id]: forecast } };
  }),
});

/** Shows a creator's forecast at once and takes it back if the server refuses it. */
export const { save: saveForecast } = savedEdits<ForecastChange>({
  name: 'forecast',
  recordOf: ({ calendar_match_id, where }) => `${calendar_match_id} ${where}`,
  show: (change) => [
    editOptimistically(cachedReply(generalApi, getNextMatches, matchDay), (day) => withForecast(day, change)),
  ],
  // A forecast taken back goes out as an empty string and no goals as "0", so the two stay
  // distinct.
  save: ({ goals, ...forecast }, send) =>
    send(updateMatch.initiate({ ...forecast, value: String(goals ?? '') }, { track: false })),
  async isSaved({ calendar_match_id, creator_id, where, goals }) {
    const { nextMatches } = await readAgain(getNextMatches, matchDay);
    const match = nextMatches.find((one) => one.calendar_match_id === calendar_match_id);
    // A missing match, creator or side reads as null, which is what a forecast taken back should
    // find.
    return (match?.pronostici?.[creator_id]?.[where] ?? null) === (goals ?? null);
  },
});
