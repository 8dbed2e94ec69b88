import { readAgain } from '@/api/cachedReply';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { savedEdits } from '@/api/savedEdits';
import appConfig from '@/config';

const { getNextMatches, updateMatch } = generalApi.endpoints;

/** Saves a creator's forecast for one side of a match; the person is told of a refusal. Resolves to whether it is saved. */
export const { save: saveForecast } = savedEdits<ArgumentOf<(typeof methodsMap)['updateMatch']>>({
  recordOf: ({ calendar_match_id, where }) => `${calendar_match_id} ${where}`,
  save: (forecast, send) => send(updateMatch.initiate(forecast, { track: false })),
  async isSaved({ calendar_match_id, creator_id, where, value }) {
    const { nextMatches } = await readAgain(getNextMatches, { season: appConfig.season });
    const match = nextMatches.find((one) => one.calendar_match_id === calendar_match_id);
    return String(match?.pronostici?.[creator_id]?.[where] ?? '') === String(value);
  },
});
