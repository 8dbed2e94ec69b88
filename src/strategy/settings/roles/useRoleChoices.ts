import { useGetPlayerOverrides } from '@/api/main/hooks';
import { useChosenRoles } from './useChosenRoles';

/**
 * The roles that a strategy, an auction or a league has for the players who have two. Those chosen here win over the
 * stored ones, which may be older. A league that was imported also goes by those of its `lega`, on the outside platform.
 */
export function useRoleChoices(owner_id: string, lega?: string | null) {
  const [stored, status, reload] = useGetPlayerOverrides({ owner_id, lega });
  const isLoaded = stored !== undefined;
  return {
    ...useChosenRoles(stored),
    isLoaded,
    hasFailed: !isLoaded && status === 'rejected',
    reload,
  };
}
