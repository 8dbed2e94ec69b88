import type { Purchase } from '@/store/records/auctions';
import { isMine } from '../../selectors';
import { isSoldOut } from './isSoldOut';
import { maxOfferFor, ownsPlayer } from './offers';
import { type Refusal, refuse, silently } from './Refusal';
import type { Scene } from './Scene';
import { confirmedSale, writtenEnd } from './sales';

/** What the person who confirms had on the screen. */
export interface Seen {
  price: number;
  fantateam_id: string | null;
}

/**
 * The sale of the player whose bidding is closed, at the price and to the team that the person saw. A sale or discard
 * that is written already, by a phone that then lost its line, is carried on as it is.
 */
export function decideSale(scene: Scene, seen: Seen): Purchase | Refusal {
  const { league, auction, isAdministrator } = scene;
  const { player_id, price, fantateam_id } = auction;
  if (!isAdministrator || !player_id || auction.asta_state !== 'closed') return silently;
  if (seen.price !== price || seen.fantateam_id !== fantateam_id) return refuse('sale_changed_text');

  const written = writtenEnd(scene, player_id);
  if (written) return written;
  const team = league.fantateams.find((one) => one.fantateam_id === fantateam_id);
  if (isSoldOut(scene, player_id) || (team && ownsPlayer(scene, team, player_id)))
    return refuse('player_already_taken_text');
  const sale = confirmedSale(scene, player_id);
  if (!fantateam_id) return sale;
  // Whoever was put out of the league may still bid from a room that has not heard of it. Teams without a member are
  // bought for by assignment.
  if (!isMine(team?.user_id, auction.user_id ?? team?.user_id))
    return refuse('bidder_left_text', { teamName: team?.team_name ?? '' });
  // A slow line may have brought the bid after the team's last place was filled.
  const maximum = team ? maxOfferFor(scene, team, player_id) : 0;
  return price > maximum
    ? refuse('leader_cannot_buy_text', { teamName: team?.team_name ?? '', credits: maximum })
    : sale;
}
