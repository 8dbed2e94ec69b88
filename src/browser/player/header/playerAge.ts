import { format } from 'date-fns/format';
import { calculateAge } from '@/players/score/calculateAge';
import type { PlayerWithStats } from '@/store/records/players';

/** In years. Whoever seems older has a wrong date of birth. */
const OLDEST = 45;

/** In years; none when it is not known. */
export function playerAge({ date_of_birth }: Pick<PlayerWithStats, 'date_of_birth'>): number | undefined {
  const age = date_of_birth ? calculateAge(date_of_birth, format(new Date(), 'yyyy-MM-dd')) : OLDEST;
  return age < OLDEST ? age : undefined;
}
