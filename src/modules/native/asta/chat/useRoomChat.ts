import { selectIsAdministrator, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useLeagueChat } from './useLeagueChat';

/** What `ChatComponent` shows of the open auction's chat. Only members hear it. */
export function useRoomChat() {
  const league = useAppSelector(({ asta }) => asta.asta);
  const isMember = useAppSelector((state) => selectIsAdministrator(state) || Boolean(selectMyTeam(state)));
  return useLeagueChat(isMember ? league : null);
}
