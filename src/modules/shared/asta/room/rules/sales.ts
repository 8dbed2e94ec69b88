import appConfig from '@/config';
import type { Fantateam, Purchase } from '@/store/records/auctions';
import { NO_ONE } from '../../records/constants';
import type { Scene } from './Scene';
import { saleId } from './saleId';

/** To three decimals. */
const shareOf = (price: number, credits: number | undefined) =>
  price > 0 && credits ? Math.round((1000 * price) / credits) / 1000 : 0;

const shared = ({ league, uid }: Scene) => ({
  fantaleague_id: league.fantaleague_id,
  season: appConfig.season,
  my_user_id: uid,
});

/** One bidding gives one sale, or one discarded player, whichever device ends it and however often. */
const biddingId = ({ league, auction }: Scene, player_id: string, end: 'sold' | 'discarded') =>
  saleId(league.fantaleague_id, player_id, auction.last_bid_time, end);

/** Whether the purchase is there already, by whichever device. */
export const isWritten = ({ purchases }: Pick<Scene, 'purchases'>, { purchase_id }: Purchase): boolean =>
  purchases.some((purchase) => purchase.purchase_id === purchase_id);

/** Nobody took the player, or he was discarded. */
export const isUnsold = ({ fantateam_id }: Purchase): boolean => !fantateam_id || fantateam_id === NO_ONE;

/** The player in play goes to whoever leads, or to nobody when no team took up a call for the table. */
export function confirmedSale(scene: Scene, player_id: string): Purchase {
  const { auction, summaries, uid } = scene;
  const { price, fantateam_id, user_id, call_type } = auction;
  const credits = fantateam_id ? summaries[fantateam_id]?.max_credits : undefined;
  const kind = price === 0 ? 'random' : call_type;
  return {
    ...shared(scene),
    purchase_id: biddingId(scene, player_id, 'sold'),
    player_id,
    user_id: user_id ?? uid,
    fantateam_id,
    price,
    price_percentage: shareOf(price, credits),
    ...(kind && { call_type: kind }),
  };
}

/** The player in play is taken out of the auction. */
export const discardedPlayer = (scene: Scene, player_id: string): Purchase => ({
  ...shared(scene),
  purchase_id: biddingId(scene, player_id, 'discarded'),
  player_id,
  user_id: scene.auction.user_id ?? scene.uid,
  fantateam_id: null,
  price: 0,
  call_type: 'skip',
  price_percentage: 0,
});

/** What has ended this bidding already, on a phone that did not get as far as clearing the record. */
export const writtenEnd = (scene: Scene, player_id: string): Purchase | undefined =>
  [confirmedSale(scene, player_id), discardedPlayer(scene, player_id)].find((end) => isWritten(scene, end));

/** The purchase for which the record is still held, once it is written: what is left is to clear the record. */
export const unfinishedSale = ({ auction, purchases }: Scene): Purchase | undefined =>
  purchases.find(({ purchase_id }) => purchase_id === auction.sale_id);

/** Without a team the player is discarded. */
export const assignedPlayer = (
  scene: Scene,
  player_id: string,
  team: Fantateam | null,
  price: number,
): Purchase => ({
  ...shared(scene),
  // No team buys a player twice, but two devices may assign him at different prices.
  purchase_id: saleId(scene.league.fantaleague_id, player_id, team?.fantateam_id ?? null, team ? price : 0),
  player_id,
  user_id: scene.uid,
  fantateam_id: team?.fantateam_id ?? null,
  price: team ? price : 0,
  price_percentage: team ? shareOf(price, scene.summaries[team.fantateam_id]?.max_credits) : 0,
});
