import type { PriceParameters } from '@/players/file/auctionFigureNames';
import type { LeagueSize } from '@/store/records/players';

/** The league for which the guide is read: whose roles, prices and purchases it shows. */
export interface GuideRules extends Pick<PriceParameters, 'mod' | 'period'> {
  isMantra: boolean;
  participants?: LeagueSize | null;
  /** The guide is a tab of the auction room, where players are sold. */
  isAsta?: boolean;
  /** Of the user's team in the auction. */
  strategyCredits?: number;
}
