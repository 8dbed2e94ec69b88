import { useState } from 'react';
import { topPage } from '@/navigation';
import { useAppSelector } from '@/store/hooks';

/** The league's credits for what comes up in front of its auction's room; none anywhere else. */
export function useRoomCredits(): number | undefined {
  const [isInRoom] = useState(() => topPage() === 'Asta');
  const credits = useAppSelector(({ asta }) => asta.asta?.num_credits);
  return isInRoom ? credits : undefined;
}
