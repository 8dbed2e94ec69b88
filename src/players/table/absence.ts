import { assets } from '@/assets';
import { translation } from '@/i18n';
import type { PlayerTableRow } from './PlayerTableRow';

type Absence = Pick<PlayerTableRow, 'isInjured' | 'isDisqualified' | 'isAfrica'>;

const { medical, cards, africa } = assets.icons.light;

/** What keeps a player from playing. Where there is room for one picture, it is the first. */
export function absencePictures({ isInjured, isDisqualified, isAfrica }: Absence) {
  return [...(isInjured ? [medical] : []), ...(isDisqualified ? [cards] : []), ...(isAfrica ? [africa] : [])];
}

/** Nothing for whoever can play. Of a suspended player it tells first that he is abroad. */
export function absenceText({ isInjured, isDisqualified, isAfrica }: Absence): string | undefined {
  if (isInjured) return translation.t('injury_stats_label');
  if (isAfrica) return translation.t('africa_cup_label');
  return isDisqualified ? translation.t('disqualified_label') : undefined;
}
