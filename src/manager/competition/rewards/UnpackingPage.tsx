import type { AppScreenProps } from '@/navigation';
import { DrawnOpponent } from './DrawnOpponent';
import { RewardCards } from './RewardCards';

/** Turns cards over: the drawn opponent's after a lineup, what the manager has won otherwise. */
export function UnpackingPage(page: AppScreenProps<'Sbusta'>) {
  return page.route.params?.from === 'lineup' ? <DrawnOpponent {...page} /> : <RewardCards {...page} />;
}
