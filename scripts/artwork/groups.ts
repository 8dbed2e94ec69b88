import { clubBadges, shirts } from './clubs';
import { colouredIcons } from './coloured';
import type { Drawings } from './drawing';
import { flags } from './flags';
import { darkIcons, lightIcons, selectedIcons } from './lineIcons';
import { darkLogos, lightLogos } from './logo';
import { darkNetworks, lightNetworks, partner, platforms, twoColourIcons } from './marks';
import { animation } from './scenes/animation';
import { background } from './scenes/background';
import { creators } from './scenes/creators';
import { general } from './scenes/general';
import { video } from './scenes/video';

/** Folder below `src/assets/` to what it holds; the app reads `icons/light` as `assets.icons.light`. */
export const groups: Record<string, Drawings> = {
  animation,
  background,
  creators,
  flags,
  general,
  'icons/color': twoColourIcons,
  'icons/colored': colouredIcons,
  'icons/dark': darkIcons,
  'icons/light': lightIcons,
  'icons/selected': selectedIcons,
  'icons/social': platforms,
  'icons/social/dark': darkNetworks,
  'icons/social/light': lightNetworks,
  logo: { player_analysis: partner },
  'logo/dark': darkLogos,
  'logo/light': lightLogos,
  'teams/loghi': clubBadges,
  'teams/shirts': shirts,
  video,
};
