/*
 * Gathers the coloured drawings into one table of WebP pictures, adding a few that are not square
 * or only name a path.
 */
import { type Drawings, picture } from '../drawing';
import { svg } from '../paint';
import { coloured } from '../shapes';
import { lettering, rimmed } from '../things';
import { events } from './events';
import { objects } from './objects';
import { pages } from './pages';
import { rewards } from './rewards';

/**
 * If two groups share a key, the later group wins. The sizes are whole multiples of the drawing's
 * width: 144 = 6 * 24, 273 = 3 * 91, 300 = 3 * 100.
 */
const icons = Object.entries({ ...events, ...objects, ...pages, ...rewards }).map(([key, drawing]) => [
  key,
  picture(svg(24, 24, drawing), 144, 'webp'),
]);

const versus = `
  <path d="M58 2L38 34h10l-6 24L66 24H54z" fill="#C8F542"/>
  ${rimmed(lettering('V', 46, 24, 48) + lettering('S', 46, 76, 48), 6)}`;

const ratingsSource = `<rect width="91" height="30" rx="6" fill="#FFFFFF"/>
  ${coloured(lettering('revidazurid', 20, 45.5, 21.5, 'Teko'), '#1F5FD0')}`;

export const colouredIcons: Drawings = {
  ...Object.fromEntries(icons),
  formazione: 'icons/colored/lineup',
  revidazurid_full: picture(svg(91, 30, ratingsSource), 273, 'webp'),
  versus: picture(svg(100, 60, versus), 300, 'webp'),
};
