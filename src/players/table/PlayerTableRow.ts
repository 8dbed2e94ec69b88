import type { ClubResult } from '@/store/records/matches';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import type { ClubTier, DeployabilityEntry } from '@/store/records/seasons';
import type { Titolarita } from '@/store/records/titolarita';

/** A term of a computed deployability score, or a trait of the player that moved it. */
export interface DeployabilityReason {
  /** "prov" is a step of the sum, for whoever looks into it. */
  type: 'normal' | 'prov' | 'fixed' | 'fixed-negative';
  name: string;
  /** From 0 to 1; absent or not-a-number for a term without data. */
  value?: number;
  /** What the reason's sentence names. */
  specific?: {
    /** How much the term moved the score; below 0 when it lowered it. */
    weight?: number;
    value?: number;
    mv?: number;
    fmv?: number;
    role?: ClassicRole;
    myTeam?: string;
    opponentTeam?: string;
    opponentLevel?: ClubTier;
  };
}

export interface DeployabilityScore {
  /** From "0.0" to "10.0". */
  value: string;
  subValues: readonly DeployabilityReason[];
}

/** A player's record with what only tables show. */
export interface PlayerTableRow extends PlayerWithStats {
  /** Median auction price in percent of the credits. */
  pmal?: number | null;
  /** Percentage of the leagues in which somebody bought the player. */
  perc_purchased?: number | null;

  isInjured?: boolean;
  isDisqualified?: boolean;
  /** Away at the continental cup. */
  isAfrica?: boolean;
  /** No club expects him in its squad: he was sold, or is never called up. */
  isUnlisted?: boolean;
  /** What the sources of probable line-ups expect; false before the line-ups are known. */
  titolarita?: Titolarita | false;
  titolaritaPercentage?: number;

  /** With one decimal; "-" without a score, "loading" until a creator's values are there. */
  deployability?: string;
  deployabilitySub?: readonly DeployabilityReason[];
  /** The creator's entry for the player. */
  deployability_id?: string;
  advise?: DeployabilityEntry['advise'];
  isCreatorValue?: boolean;

  /** Long names of the clubs in the player's next match. */
  myTeam?: string;
  opponent?: string;

  /** Cannot be chosen. */
  used?: boolean;
  /** Marked by the person as one to buy. */
  target?: boolean | number;
  /** Set on a row that stands for something else than a player. */
  type?: string;
  /** Of a row that stands for a club, the latest match first. */
  last_5?: readonly ClubResult[];
  /** Where he stands in the line-up that is being made. */
  lineup_selection?: 'starter' | 'bench' | '';

  /** What training adds to his score in the manager game, or takes from it. */
  trainedValue?: number;
  /** In the manager game's credits: the price of a renewal, and the least that he may cost. */
  renew?: number;
  renewPrice?: number;
  /** Bought under his market value. */
  discounted?: boolean;
}
