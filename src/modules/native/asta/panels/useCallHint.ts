import { selectEndOfCalls } from '@/modules/shared/asta/room/rules/endOfCalls';
import { selectIsAdministrator, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { type CallHint, callHint } from './callHint';

/** What this person reads between two calls; null without a league. */
export function useCallHint(): CallHint | null {
  const league = useAppSelector(({ asta }) => asta.asta);
  const next_turn = useAppSelector(({ auction }) => auction.auction?.next_turn ?? null);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const fantateam_id = useAppSelector(selectMyTeam)?.fantateam_id;
  const end = useAppSelector(selectEndOfCalls);
  return league ? callHint(league, next_turn, { isAdministrator, fantateam_id }, end) : null;
}
