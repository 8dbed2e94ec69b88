import { translation } from '@/i18n';
import type { AuctionLeague } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';

type LeagueFigures = Pick<AuctionLeague, 'asta_type' | 'num_credits'>;

interface Sale {
  price: number;
  /** What the player is worth today. */
  quotation: number;
  /** What he is worth in the league's credits. */
  marketValue: number;
}

export interface ReleaseRule {
  id: string;
  name: string;
  /** The players are listed with their market value, not with their quotation. */
  showsMarketValue?: true;
  proposeRefund(sale: Sale): number;
}

const half = (credits: number) => Math.ceil(credits / 2);

/** How a league gives back the credits of a released player. Devices remember the ids. */
export const RELEASE_RULES: readonly [ReleaseRule, ...ReleaseRule[]] = [
  {
    id: '1',
    name: translation.t('market_value_upperC_desc'),
    proposeRefund: ({ quotation }) => quotation,
  },
  {
    id: '2',
    name: translation.t('excess_quotation_1_2'),
    proposeRefund: ({ quotation }) => half(quotation),
  },
  {
    id: '3',
    name: translation.t('acquisition_upperC_price'),
    proposeRefund: ({ price }) => price,
  },
  {
    id: '4',
    name: translation.t('excess_acquisition_price_1_2'),
    proposeRefund: ({ price }) => half(price),
  },
  {
    id: '6',
    name: 'FANTA VALORE DI MERCATO',
    showsMarketValue: true,
    proposeRefund: ({ marketValue }) => marketValue,
  },
  {
    id: '7',
    name: '1/2 FANTA VALORE DI MERCATO PER ECCESSO',
    showsMarketValue: true,
    proposeRefund: ({ marketValue }) => half(marketValue),
  },
  {
    id: '5',
    name: translation.t('zero_credits_upperC'),
    proposeRefund: () => 0,
  },
];

/** The first one until somebody has chosen. */
export const releaseRule = (id?: string): ReleaseRule =>
  RELEASE_RULES.find((rule) => rule.id === id) ?? RELEASE_RULES[0];

const USUAL_CREDITS = 500;

/** Players who have left may lack any figure. */
export function valuesOf(player: PlayerWithStats, { asta_type, num_credits }: LeagueFigures) {
  const isMantra = asta_type === 'mantra';
  const fvm = (isMantra ? player.fvm_mantra : player.fvm_classic) ?? 0;
  return {
    quotation: (isMantra ? player.quotazione_mantra : player.quotazione) ?? 0,
    marketValue: Math.ceil((fvm * (num_credits || USUAL_CREDITS)) / 1000),
  };
}
