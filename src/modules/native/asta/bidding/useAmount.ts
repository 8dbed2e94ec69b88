import { useState } from 'react';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { type AmountView, followedAmount, subjectOf } from './amounts';
import { useListedPrice } from './useListedPrice';

export interface Amount {
  /** As the stepper shows it, also while it is being typed. */
  value: number;
  /** What it is for: the stepper begins anew with each. */
  subject: string;
  /** What stands in the stepper's open field. */
  text: string;
  /** The last press asked for too little. */
  isRefused: boolean;
  set(value: number): void;
  setText(text: string): void;
  setRefused(refused: boolean): void;
}

const nothingSeen: AmountView = { state: null, player_id: null, activePlayerId: null, price: 0 };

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
  const activePlayerId = useAppSelector(({ asta }) => asta.activePlayerId);
  const price = useAppSelector(({ auction }) => auction.auction?.price ?? 0);
  const assignedAt = useAppSelector(({ auction }) => auction.assignment?.price);
  const listed = useListedPrice();
  const now: AmountView = { state, player_id, activePlayerId, price, assignedAt, listed };
  const subject = subjectOf(now);
  const isNew = subject !== subjectOf(seen);
  const isPublished = assignedAt !== undefined && seen.assignedAt !== assignedAt;
  if (isNew || isPublished || seen.price !== price) {
    setSeen(now);
    setValue(followedAmount(value, text !== '', seen, now));
    if (isNew) setRefused(false);
  }

  /** The whole room watches the price of an assignment. */
  function set(next: number) {
    const amount = Math.trunc(next);
    setValue(amount);
    if (amount && store.getState().asta.auctionState === 'assign') room.handleAssignChange({ price: amount });
  }
  return { value, subject, text, isRefused, set, setText, setRefused };
}
