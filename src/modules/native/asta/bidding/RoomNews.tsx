import { translation } from '@/i18n';
import { selectActivePlayer, selectIsAdministrator, selectTeamsById } from '@/modules/shared/asta/selectors';
import { auctionFindTurn } from '@/modules/shared/asta/turns/auctionFindTurn';
import { Announcement } from '@/platform/announcement';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { useCallHint } from '../panels/useCallHint';

interface RoomNewsProps {
  /** Null between two calls. */
  bid: { price: number; teamName: string } | null;
}

/** Tells whoever doesn't see the room what everybody else sees at a glance: who is for sale, and what is awaited. */
export function RoomNews({ bid }: RoomNewsProps) {
  const hint = useCallHint();
  const isOpening = useAppSelector(({ asta }) => asta.auctionState === null);
  const player = useAppSelector(selectActivePlayer);
  const awaited = useAppSelector(selectAwaited);
  if (!bid) return <Announcement text={isOpening || !hint ? '' : hint.title} />;
  const price = `${bid.price} ${translation.t('credits_lowC_label')}`;
  // Some readers spell short names in capitals.
  const offer = [player?.name.toLowerCase(), bid.teamName, price].filter(Boolean).join(', ');
  return <Announcement text={awaited ? `${offer}. ${awaited}` : offer} />;
}

/** Whose move it is while a player is in play; none where anybody may bid. */
function selectAwaited(state: RootState): string | null {
  const { auction } = state.auction;
  const { asta: league, auctionState } = state.asta;
  // The room's state comes and goes while the sale is written down.
  if (auction?.asta_state === 'closed') {
    const next = selectIsAdministrator(state) ? 'confirm_purchase_btn' : 'wait_admin_confirmation_text';
    return `${translation.t('time_is_up_text')}. ${translation.t(next)}`;
  }
  if (!auction || league?.raise_mode !== 'ordered' || auctionState === 'assign') return null;
  const onTurn = auctionFindTurn(auction.raise_state, auction.fantateam_id);
  const teamName = onTurn && selectTeamsById(state)[onTurn]?.team_name;
  return teamName ? translation.t('turn_to_play', { teamName }) : null;
}
