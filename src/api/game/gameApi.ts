/*
 * Builds the game's API from the merged endpoint map, with `isRefused` to recognise refusals, and
 * derives the two hooks that the others wrap.
 */
import { otherRequests } from '../buildRequest';
import { apiGame } from '../clients';
import { hooksOf } from '../dataHooks';
import { generateEndpoints } from '../generateEndpoints';
import { gameMethodsMap } from './gameMethodsMap';
import { isRefused } from './refusal';

export const gameApi = generateEndpoints(apiGame, gameMethodsMap, otherRequests, isRefused);

export const { useData: useGetGameData, useTrigger: useUpdateGameData } =
  hooksOf<typeof gameMethodsMap>(gameApi);
