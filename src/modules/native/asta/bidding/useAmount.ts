import { useState } from 'react';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { followedAmount, type PriceView, typedAmount } from './amounts';
import { useListedPrice } from './useListedPrice';

export interface Amount {
  value: number;
  /** What stands in the stepper's open field. */
  text: string;
  /** The last press asked for too little. */
  isRefused: boolean;
  set(value: number): void;
  setText(text: string): void;
  setRefused(refused: boolean): void;
  /** What the person sees: also a text that is still being typed. */
  readonly wanted: number;
}

const nothingSeen: PriceView = {
  state: null,
  player_id: null,
  activePlayerId: null,
  price: 0,
  assignedAt: null,
  opening: 1,
};

/** The amount that the person bids, calls or assigns at. It outlives the controls that change it. */
export function useAmount(): Amount {
  const room = useRoom();
  const store = useAppStore();
  const [value, setValue] = useState(1);
  const [text, setText] = useState('');
  const [isRefused, setRefused] = useState(false);
  const [seen, setSeen] = useState(nothingSeen);

  const state = useAppSelector(({ asta }) => asta.auctionState);
  const player_id = useAppSelector(({ auction }) => auction.auction?.player_id ?? null);
  const activePlayerId = useAppSelector(({ asta }) => asta.activePlayerId ?? null);
  const price = useAppSelector(({ auction }) => auction.auction?.price ?? 0);
  const assignedAt = useAppSelector(({ auction }) => auction.assignment?.price ?? null);
  const opening = Math.max(1, useListedPrice() ?? 1);
  if (
    seen.state !== state ||
    seen.player_id !== player_id ||
    seen.activePlayerId !== activePlayerId ||
    seen.price !== price ||
    seen.assignedAt !== assignedAt
  ) {
    const now = { state, player_id, activePlayerId, price, assignedAt, opening };
    setSeen(now);
    setValue(followedAmount(value, seen, now));
    if (state === 'paused') setRefused(false);
  }

  /** The whole room watches the price of an assignment. */
  function set(next: number) {
    const amount = Math.trunc(next);
    setValue(amount);
    if (amount && store.getState().asta.auctionState === 'assign') room.handleAssignChange({ price: amount });
  }
  return { value, text, isRefused, set, setText, setRefused, wanted: typedAmount(text) ?? value };
}
