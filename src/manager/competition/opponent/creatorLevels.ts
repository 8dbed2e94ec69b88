import { assets } from '@/assets';
import type { PictureSource } from '@/components/MD';
import { translation } from '@/i18n';

/** How good a creator is in the manager game; 4 is the best. */
export type CreatorLevel = 1 | 2 | 3 | 4;

interface LevelLook {
  label: string;
  color: string;
  medal: PictureSource;
  icon: PictureSource;
}

const { colored } = assets.icons;

/** Every level beyond the third one looks like the best. */
export function levelLook(level: number | undefined): LevelLook {
  switch (level) {
    case 1:
      return {
        label: translation.t('fanta_label'),
        color: '#39822C',
        medal: colored.medal_fanta,
        icon: colored.fanta_icon,
      };
    case 2:
      return {
        label: translation.t('special_label'),
        color: '#883AAF',
        medal: colored.medal_special,
        icon: colored.special_icon,
      };
    case 3:
      return { label: 'Super', color: '#D24628', medal: colored.medal_super, icon: colored.super_icon };
    default:
      return {
        label: translation.t('legends_label'),
        color: '#FEB802',
        medal: colored.medal_legends,
        icon: colored.legends_icon,
      };
  }
}
