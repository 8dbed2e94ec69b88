import { useGetDeployability, useGetNextMatches } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { brivoloOpt } from '@/store/slices/season';

/** Asks again for the scores of the creator whom the person follows; undefined unless they could not be had. */
export function useIndexRetry() {
  const creator_id = useAppSelector(({ season }) => season.selectedIS.id);
  const [next] = useGetNextMatches({ season: appConfig.season });
  const day = next?.day;
  const skip = creator_id === brivoloOpt.id || day === undefined;
  return retryOf(useGetDeployability({ creator_id, day }, { skip }));
}
