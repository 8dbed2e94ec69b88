import { cachedReply, readAgain } from '@/api/cachedReply';
import type { NextMatches } from '@/api/main/calendar';
import { generalApi } from '@/api/main/generalApi';
import { type CachedValue, editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import appConfig from '@/config';
import type { NextMatch } from '@/store/records/seasons';

interface ForecastChange {
  calendar_match_id: string;
  creator_id: string;
  where: 'home' | 'away';
  /** Absent when the creator takes his forecast back. */
  goals?: number;
}

const { getNextMatches, updateMatch } = generalApi.endpoints;
const matchDay = { season: appConfig.season };

/** The creator's forecast in the match day that was read. */
function cachedForecast({ calendar_match_id, creator_id }: ForecastChange): CachedValue {
  const reply = cachedReply(generalApi, getNextMatches, matchDay);
  const readDay = () => reply.read() as NextMatches | undefined;
  const isMeant = (match: NextMatch) => match.calendar_match_id === calendar_match_id;
  const withForecast = (match: NextMatch, forecast: unknown) => ({
    ...match,
    pronostici: { ...match.pronostici, [creator_id]: forecast },
  });
  return {
    read() {
      const match = readDay()?.nextMatches.find(isMeant);
      return match && (match.pronostici?.[creator_id] ?? {});
    },
    write(forecast) {
      const day = readDay();
      const nextMatches = day?.nextMatches.map((match) =>
        isMeant(match) ? withForecast(match, forecast) : match,
      );
      reply.write({ ...day, nextMatches });
    },
  };
}

/** Shows a creator's forecast at once and takes it back if the server refuses it. */
export const { save: saveForecast } = savedEdits<ForecastChange>({
  name: 'forecast',
  recordOf: ({ calendar_match_id, where }) => `${calendar_match_id} ${where}`,
  show: (change) => [
    editOptimistically(cachedForecast(change), { type: 'update' }, { [change.where]: change.goals }),
  ],
  save: ({ goals = '', ...forecast }, send) =>
    send(updateMatch.initiate({ ...forecast, value: String(goals) }, { track: false })),
  async isSaved({ calendar_match_id, creator_id, where, goals }) {
    const { nextMatches } = await readAgain(getNextMatches, matchDay);
    const match = nextMatches.find((one) => one.calendar_match_id === calendar_match_id);
    return (match?.pronostici?.[creator_id]?.[where] ?? undefined) === goals;
  },
});
