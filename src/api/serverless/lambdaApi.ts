import { otherRequests } from '../buildRequest';
import { apiLambda } from '../clients';
import { hooksOf } from '../dataHooks';
import { generateEndpoints } from '../generateEndpoints';
import { lambdaMethodsMap } from './lambdaMethodsMap';

export const lambdaApi = generateEndpoints(apiLambda, lambdaMethodsMap, otherRequests);

export const { useData: useGetLambdaData, useTrigger: useUpdateLambdaData } =
  hooksOf<typeof lambdaMethodsMap>(lambdaApi);
