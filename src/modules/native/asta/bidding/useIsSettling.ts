import { useEffect, useState } from 'react';
import { useAppSelector } from '@/store/hooks';

/** In ms: the room takes no answer to a move that not everybody has seen. */
const TIME_TO_SEE = 500;

/** Whether the room would let a press go by: a move has just been made, or the time has run out. */
export function useIsSettling(): boolean {
  const isChecking = useAppSelector(({ asta }) => asta.auctionState === 'checking');
  const lastMove = useAppSelector(({ auction }) => auction.auction?.last_bid_time ?? null);
  const [seen, setSeen] = useState<number | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(lastMove), TIME_TO_SEE);
    return () => clearTimeout(timer);
  }, [lastMove]);
  return isChecking || (lastMove !== null && seen !== lastMove);
}
