import { type TextKey, translation } from '@/i18n';
import type { EndOfCalls } from '@/modules/shared/asta/room/rules/endOfCalls';
import { isMine } from '@/modules/shared/asta/selectors';
import type { AuctionLeague } from '@/store/records/auctions';

export interface CallHint {
  title: string;
  text?: string;
}

interface Caller {
  isAdministrator: boolean;
  /** Absent without a team. */
  fantateam_id?: string;
}

/** Whose turn it is to call while no player is in play, and what this person can do about it. */
export function callHint(
  league: AuctionLeague,
  next_turn: string | null,
  caller: Caller,
  end: EndOfCalls | null,
): CallHint {
  if (!league.auction_running) return pausedHint(league, caller);
  if (end) return hint(end);
  const isAlone = league.playing_mode === 'alone';
  if (league.asta_mode === 'random' || league.asta_mode === 'alphabetic') {
    if (caller.isAdministrator) return hint('next_player_label');
    return hint(isAlone ? 'admin_assigning_player_text' : 'wait_for_admin_text');
  }
  const isOnTurn = isMine(next_turn, caller.fantateam_id);
  const text = isAlone ? 'admin_assigning_player_text' : isOnTurn ? 'select_player_call_text' : undefined;
  if (isOnTurn) return hint('your_turn_to_call_text', text);
  const teamName = league.fantateams.find(({ fantateam_id }) => fantateam_id === next_turn)?.team_name;
  if (!teamName) return hint('not_turn_to_call_player_text', text);
  return { ...hint('turn_of_team', text), title: translation.t('turn_of_team', { teamName }) };
}

function pausedHint({ asta_mode }: AuctionLeague, { isAdministrator }: Caller): CallHint {
  if (isAdministrator) return hint('auction_paused_short', 'reactivate_auction_from_settings');
  return asta_mode === 'assegna'
    ? hint('admin_assigning_player_text', 'admin_assigning_player_text')
    : hint('auction_paused_text', 'wait_for_admin_reactivate_auction');
}

const hint = (title: TextKey, text?: TextKey): CallHint => ({
  title: translation.t(title),
  text: text && translation.t(text),
});
