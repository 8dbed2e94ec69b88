import { useGetBRVInfo } from '@/api/game/hooks';

/** Whether the person has no team in the manager game; false until that is known, and when it could not be read anew. */
export function useHasNoTeam(): boolean {
  const [manager, status] = useGetBRVInfo();
  return manager === null && status === 'fulfilled';
}
