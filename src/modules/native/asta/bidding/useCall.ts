import { isMine, selectIsAdministrator, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { calledAmount } from './amounts';
import { useBuyers } from './useBuyers';
import { useListedPrice } from './useListedPrice';
import { useMyMaxOffer } from './useMaxAmount';

export interface Call {
  price: number;
  /** Whether the own team leads, or nobody does. */
  leads: boolean;
  /** Whether the own team has that much for the player. */
  canPay: boolean;
}

/** What a call of the chosen player opens at, for a person who would like to open at this amount. */
export function useCall(wanted: number): Call {
  const myTeam = useAppSelector(selectMyTeam);
  const administrator = useAppSelector(selectIsAdministrator);
  const callsNext = useAppSelector(({ auction }) => isMine(auction.auction?.next_turn, myTeam?.fantateam_id));
  const canBuy = useBuyers().some(({ fantateam_id }) => isMine(fantateam_id, myTeam?.fantateam_id));
  const listed = useListedPrice();
  const max = useMyMaxOffer();

  const amount = Math.min(wanted, max);
  const canPay = calledAmount({ amount, listed, leads: true }) <= max;
  // Members call for their own team alone.
  const leads = canBuy && (!administrator || (callsNext && canPay));
  return { price: calledAmount({ amount, listed, leads }), leads, canPay };
}
