/*
 * Composes icons of things, people and papers as SVG strings for a 24 by 24 box. Small builders
 * make the parts that recur or need a turn, and the table combines them with plain shapes and with
 * colours from paint. SVG paints in the order of the text, so what comes later lies on top: in a
 * group of players the last is in front, and a player's hair covers the upper part of his skin.
 * Moving a part within a string can therefore hide it.
 */
import { paint } from '../paint';
import { coloured, dot, filled, line, placed, turned } from '../shapes';
import { coin, INK, lettering } from '../things';

/**
 * The same value stands as a literal in the 'assist' event and in the 'versus' picture, so a
 * change here does not reach those two.
 */
const LIME = '#C8F542';

/** A player from behind, read at the size of a letter. */
const fan = (x: number, y: number, size: number, shirt: string, skin: string, hair: string, number = '') =>
  placed(
    `<path d="M9.300 7h5.400v4.500H9.300z" fill="${skin}"/><path d="M9 9.300c2 1.500 4 1.500 6 0c4.500 1 7.500 2 8 6.700l.5 8H.5l.5-8c.5-4.700 3.500-5.700 8-6.700z" fill="${shirt}"/>
    <path d="M9 9.300c2 1.500 4 1.500 6 0" fill="none" stroke="#FFFFFF" stroke-width="1.2"/><path d="M7 4.800h10v2.200H7z" fill="${skin}"/><path d="M4.800 15v9M19.200 15v9" stroke="${INK}" stroke-opacity=".35"/>
    ${coloured(lettering(number, 9.5, 12, 22.7), '#FFFFFF')}<path d="M7.700 4.500a4.300 4.500 0 0 1 8.600 0c0 3-1.500 4.700-4.300 4.700S7.700 7.500 7.700 4.500z" fill="${hair}"/>`,
    x,
    y,
    size,
  );

/**
 * A star with four points that touch the middle of each side of the box, so size is its full span
 * from tip to tip. Its inner corners lie only 3 units off the axes against 12 for the tips, which
 * makes the rays slim.
 */
const sparkle = (x: number, y: number, size: number, colour: string) =>
  placed(`<path d="M12 0l3 9l9 3l-9 3l-3 9l-3-9l-9-3l9-3z" fill="${colour}"/>`, x, y, size);

/**
 * The tail hangs at the lower left, running from the bottom edge at 11 down to 5.5, 22. The
 * 'email' icon uses the path twice and mirrors the rear one with a matrix that maps x to 24 - x,
 * so its tail points right, away from the front bubble's.
 */
const bubble =
  'M4 1h16a3.5 3.5 0 0 1 3.5 3.500v9A3.5 3.5 0 0 1 20 17H11l-5.5 5V17H4A3.5 3.5 0 0 1 .5 13.500v-9A3.5 3.5 0 0 1 4 1z';

/**
 * Drawn upright, with the handle down and the head across the top, because straight rectangles are
 * easy to place; 'gavel' then turns the whole by 45 degrees. The gold ends run from 3 to 6.6 and
 * from 17.4 to 21, evenly about the middle at 12, and come last so that they cover the ends of the
 * head.
 */
const mallet = `
  <rect x="10.6" y="8" width="2.8" height="15" rx="1.4" fill="${paint('leather')}"/>
  <rect x="5" y="1.5" width="14" height="8" rx="1" fill="${paint('leather')}"/>
  <rect x="3" y="1" width="3.6" height="9" rx="1.4" fill="${paint('gold')}"/><rect x="17.4" y="1" width="3.6" height="9" rx="1.4" fill="${paint('gold')}"/>`;

/**
 * One side of the scales, hung at x from a height of 5.5. The thing is not moved along, so the
 * caller has to draw it around the same x, as 'scale' does with 5.5 and 18.5. It goes in before
 * the dish, which hides its foot: a dot at 11.6 with a radius of 2.4 reaches down to 14, while the
 * dish begins at 13.5, so it seems to lie inside.
 */
const pan = (x: number, thing: string) => `
  <path d="M${x} 5.500L${x - 4.5} 14M${x} 5.500L${x + 4.5} 14" stroke="#F4F2FF" stroke-width=".9"/>${thing}
  <path d="M${x - 5} 13.500h10a5 4.5 0 0 1-10 0z" fill="${paint('gold')}"/>`;

/**
 * A sheet from 2 to 22 across and 1 to 23 down, with the content on top. Nothing clips the
 * content, so whatever touches an edge has to follow the rounded corners itself: the green head of
 * 'spreadsheet' repeats the radius of 3 for that reason. Parts meant to stick out, such as the
 * clip of 'line_up' that starts at 0, are added after the sheet by the caller.
 */
const pages = (colour: string, content: string) => `
  <rect x="2" y="1" width="20" height="22" rx="3" fill="${colour}"/>${content}`;

/** Subjects that are told by a thing. */
export const objects: Record<string, string> = {
  abstract: `
    <rect x="1" y="1" width="10" height="13" rx="2.5" fill="${paint('primary')}"/><rect x="13" y="1" width="10" height="7" rx="2.5" fill="${paint('contrast')}"/>
    <rect x="1" y="16" width="10" height="7" rx="2.5" fill="${paint('info')}"/><rect x="13" y="10" width="10" height="13" rx="2.5" fill="${paint('fuksia')}"/>`,
  analytics: `
    <rect x="1" y="2" width="22" height="20" rx="3.5" fill="#F4F2FF"/>
    ${coloured(line('M4.5 16.500l4.5-5l4 3l6-7.5', 2.4), '#7C66FF')}${coloured(dot(9, 11.5, 1.9) + dot(13, 14.5, 1.9), '#EB4CA1')}${coloured(dot(19, 7, 2.3), '#169C59')}`,
  asta: `
    <rect x="8.3" y="13" width="3.4" height="10.5" rx="1.7" fill="${paint('leather')}"/><circle cx="10" cy="8.8" r="8.5" fill="${paint('contrast')}"/>
    ${coloured(lettering('10', 9.5, 10, 12.6), INK)}${placed(coin(), 13, 13, 10.5)}`,
  budget: `
    <rect x="4" y="1.5" width="15" height="9" rx="1.5" fill="${paint('success')}" transform="rotate(-6 12 6)"/>
    <rect x="1" y="6" width="21" height="16.5" rx="3.5" fill="${paint('leather')}"/><path d="M3.5 9.500h16" stroke="#FFE680" stroke-width="1" stroke-dasharray="1.8 1.4"/>
    <rect x="14" y="11.5" width="9.5" height="6.5" rx="3.2" fill="${paint('gold')}"/>${coloured(dot(17.5, 14.75, 1.5), '#7A3E00')}`,
  calendar: `
    <rect x="1.5" y="3" width="21" height="20" rx="3.5" fill="#F4F2FF"/><path d="M1.5 9.500V6.500A3.5 3.5 0 0 1 5 3h14a3.5 3.5 0 0 1 3.5 3.500v3z" fill="${paint('error')}"/>
    <path d="M7 .9v4.600M17 .9v4.6" stroke="#BDB6EE" stroke-width="2.2" stroke-linecap="round"/>
    <path d="M5 12h3.200v3.200H5zM10.4 12h3.200v3.200h-3.200zM15.8 12H19v3.200h-3.200zM5 17h3.200v3.200H5z" fill="#9D8CFF"/><rect x="10" y="16.6" width="9.4" height="4" rx="1.2" fill="#169C59"/>`,
  email: `
    ${placed(`<g transform="matrix(-1 0 0 1 24 0)"><path d="${bubble}" fill="${paint('wisdom')}"/></g>`, 8, 0, 16)}
    <g stroke="${INK}" stroke-width="1.4">${placed(`<path d="${bubble}" fill="${paint('contrast')}"/>`, 0, 5.5, 18.5)}</g>
    ${coloured(dot(4.8, 12.5, 1.3) + dot(9.2, 12.5, 1.3) + dot(13.6, 12.5, 1.3), INK)}`,
  exchange: `
    <path d="M1.5 6h12V2l9 6.500l-9 6.500v-4H1.500z" fill="${paint('success')}"/>
    <path d="M22.5 13.500h-12v-4l-9 6.500l9 6.500v-4h12z" fill="${paint('error')}" stroke="${INK}" stroke-width="1.2"/>`,
  gavel: `${placed(turned(mallet, -45), 1.5, 0.5, 21)}<rect x="1" y="19" width="12" height="4" rx="1.5" fill="${paint('gold')}"/>`,
  giocatori: `
    ${fan(-1, 2, 15, paint('info'), '#BD7F52', '#8F4A22')}${fan(10, 2, 15, paint('fuksia'), '#F7C4A0', '#F2BE52')}
    ${fan(3, 6, 18, paint('primary'), '#E0A878', '#7A3E1E', '10')}`,
  line_up: `
    ${pages(paint('leather'), `<rect x="4" y="4" width="16" height="17" rx="1.5" fill="${paint('grass')}"/>`)}<rect x="8" y="0" width="8" height="4.5" rx="1.5" fill="${paint('silver')}"/>
    ${coloured(line('M6.5 7.500l3 3M9.5 7.500l-3 3', 1.7), '#FFFFFF')}${coloured(line('M8 18C8 13 16 16 16 9.500M13.5 11L16 8l2.5 3', 1.8), LIME)}
    <circle cx="15.5" cy="17.5" r="1.7" fill="none" stroke="#FFFFFF" stroke-width="1.5"/>`,
  magic: `
    <path d="M2.5 21.500L14 10" stroke="#F4F2FF" stroke-width="3.6" stroke-linecap="round"/><path d="M5 19L12 12" stroke="#7C66FF" stroke-width="3.6"/>
    ${coloured(placed(filled('star'), 8.5, 0.5, 14), '#FFC93A')}${sparkle(1, 3, 6.5, '#FF7CC4')}${sparkle(16.5, 15.5, 6.5, '#63BCFF')}`,
  music: `
    <path d="M8 18.500V5.500L20.5 3v13" fill="none" stroke="${paint('fuksia')}" stroke-width="2.8" stroke-linejoin="round"/><path d="M6.6 4.200L21.9 1.200v5L6.6 9.200z" fill="#FF7CC4"/>
    <ellipse cx="5.8" cy="18.8" rx="4.3" ry="3.5" fill="#EB4CA1"/><ellipse cx="18.2" cy="16.5" rx="4.3" ry="3.5" fill="#EB4CA1"/>`,
  performance: `
    <path d="M6.5 5h11a5.5 5.5 0 0 1 5.3 4.300l1 6.500a3.3 3.3 0 0 1-5.8 2.600L15.5 15.500h-7L6 18.400A3.3 3.3 0 0 1 .2 15.800l1-6.500A5.5 5.5 0 0 1 6.5 5z" fill="${paint('primary')}"/>
    ${coloured(line('M7.3 7.600v5M4.8 10.100h5', 2), '#FFFFFF')}${coloured(dot(15, 11.7, 1.5), LIME)}${coloured(dot(18.3, 8.9, 1.5), '#FF7CC4')}`,
  player: fan(0, 0, 24, paint('primary'), '#F3C9A5', '#8F4A22', '10'),
  rating: `${coloured(filled('star'), '#F09A12')}${coloured(placed(filled('star'), 2.2, 2.3, 19.6), '#FFD75A')}<path d="M8.5 10.500L11.2 6" stroke="#FFFFFF" stroke-width="1.6" stroke-linecap="round"/>`,
  scale: `
    <path d="M12 3v18M6.5 22h11" stroke="${LIME}" stroke-width="2.4" stroke-linecap="round"/><path d="M5.5 5.500Q12 2.5 18.5 5.5" fill="none" stroke="${LIME}" stroke-width="2.2" stroke-linecap="round"/>
    ${pan(5.5, coloured(dot(5.5, 11.6, 2.4), '#63BCFF'))}${pan(18.5, coloured(dot(18.5, 11.6, 2.4), '#FF7CC4'))}`,
  spreadsheet: `
    ${pages('#F4F2FF', `<path d="M2 8V4a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v4z" fill="${paint('success')}"/>`)}
    <path d="M2 13h20M2 18h20M9 8v15M15.5 8v15" stroke="#BDB6EE" stroke-width="1.1"/><rect x="9.5" y="13.5" width="5.5" height="4" fill="#2FD17A"/>`,
  video: `
    <rect x="1" y="3" width="22" height="18" rx="4" fill="${paint('error')}"/><path d="M9.5 7.500v7.500l6.5-3.750z" fill="#FFFFFF" stroke="#FFFFFF" stroke-width="1.4" stroke-linejoin="round"/>
    ${coloured(line('M4.5 18h15', 1.5), '#FFB9BE')}${coloured(line('M4.5 18h6', 1.5) + dot(10.5, 18, 1.5), '#FFFFFF')}`,
};
