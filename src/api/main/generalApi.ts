/*
 * Builds the main API from its endpoint table and derives from it the two typed hooks that the
 * other hooks wrap.
 */
import { mainRequests } from '../buildRequest';
import { api } from '../clients';
import { hooksOf } from '../dataHooks';
import { generateEndpoints } from '../generateEndpoints';
import { methodsMap } from './methodsMap';

export const generalApi = generateEndpoints(api, methodsMap, mainRequests);

export const { useData: useGetData, useTrigger: useUpdateData } = hooksOf<typeof methodsMap>(generalApi);
