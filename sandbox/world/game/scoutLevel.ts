import type { BRVUserItem } from '@/store/records/game';
import { type Belongings, structures } from './catalogue';

/** Scouts come from the youth academy: they are as good as that is. */
export const scoutLevel = ({ structures: chosen }: Belongings) =>
  structures.find(({ item_id }) => item_id === chosen.youth)?.category.level ?? 0;

/** As the manager's own record lists them. */
export const scoutItem = (belongings: Belongings): BRVUserItem => ({
  item_id: 'scout',
  category: { type: 'scout', level: scoutLevel(belongings), name: 'Osservatori' },
});
