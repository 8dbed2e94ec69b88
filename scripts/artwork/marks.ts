/*
 * Draws the marks of networks and platforms, the icons in fixed colours and the partner's logo.
 * The networks follow the pattern of the line icons: one record of shapes, coloured once in white
 * and once in black. The others are composed one by one, with `advice` as the short way from a
 * fragment to a picture. All of them sit on a 24 by 24 grid except the partner's wide logo.
 */
import { type Drawings, picture } from './drawing';
import { paint, svg } from './paint';
import { coloured, filled, outline, placed, solid } from './shapes';
import { disc, gem, lettering, tile } from './things';

/** The two whose own marks stand here: their sign-in buttons must carry them, in their shapes and colours. */
const apple = solid(
  `M21.1 8.2C20.6 8.6 18.5 9.8 18.5 12.8 18.5 16.2 21.4 17.5 21.8 17.6 21.6 18.2 21.1 19.6 20.1 21 19.1 22.5 18 24 16.4 24
  S14.3 23 12.5 23 10 24 8.5 24 5.9 22.6 4.7 20.9C3.3 18.9 2.2 15.8 2.2 13 2.2 8.3 5.3 5.9 8.3 5.9 9.9 5.9 11.2 6.9 12.2 6.9
  S14.6 5.8 16.4 5.8C17.1 5.8 19.5 5.9 21.1 8.2zM15.5 3.8C16.3 2.9 16.9 1.5 16.8 0 15.5.1 14.1.8 13.2 1.8 12.4 2.7 11.8 4 12 5.5
  13.4 5.6 14.7 4.8 15.5 3.8z`,
);
/** A ring in four colours, whose opening a bar closes from the right. */
const google = `
  <path fill="#EA4335" d="M1.3 6.6A12 12 0 0 1 20 3.1L16.6 6.5A7.2 7.2 0 0 0 5.3 9.7z"/>
  <path fill="#FBBC05" d="M1.3 6.6A12 12 0 0 0 1.3 17.4L5.3 14.3A7.2 7.2 0 0 1 5.3 9.7z"/>
  <path fill="#34A853" d="M1.3 17.4A12 12 0 0 0 20 21.1L16.1 18.1A7.2 7.2 0 0 1 5.3 14.3z"/>
  <path fill="#4285F4" d="M12 9.8V14.5H18.6A7.2 7.2 0 0 1 16.1 18.1L20 21.1A12 12 0 0 0 23.3 9.8z"/>`;

/** Other networks are told by a letter or by what people do there. */
const networks: Record<string, string> = {
  apple,
  discord: outline('headphones'),
  facebook: lettering('f', 22, 12, 21),
  google,
  instagram: outline('camera'),
  linkedin: lettering('in', 19, 12, 20),
  pinterest: outline('pin'),
  telegram: outline('send'),
  tiktok: outline('music'),
  tipeee: outline('coffee'),
  twitch: outline('device-gamepad'),
  twitter: outline('hash'),
  website: outline('world'),
  youtube: outline('player-play'),
};

/**
 * Gives a picture 90 pixels wide for each network. `google` sets a fill on its own paths, so
 * `colour` does not decide its look.
 */
const inColour = (colour: string): Drawings =>
  Object.fromEntries(
    Object.entries(networks).map(([name, mark]) => [name, picture(svg(24, 24, coloured(mark, colour)), 90)]),
  );

export const lightNetworks = inColour('#FFFFFF');
/**
 * The later key replaces the black `google` made by the spread. Its four colours suit both groups,
 * so the registry points this one to the file of the light group.
 */
export const darkNetworks: Drawings = { ...inColour('#000000'), google: 'icons/social/light/google' };

export const platforms: Drawings = {
  tipeee_logo: picture(svg(24, 24, tile('warning', 'coffee')), 90),
  twitch_logo: picture(svg(24, 24, tile('wisdom', 'device-gamepad')), 90),
  yt_logo: picture(svg(24, 24, tile('error', 'player-play')), 90),
};

/**
 * The coloured band is drawn over the page and juts out 2 units to its left. It runs from x 1 to
 * 19, so the name is set around x 10.
 */
const sheet = (colour: string, name: string) => `
  <path d="M3 3a2 2 0 0 1 2-2h9l7 7v13a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" fill="#F4F2FF"/><path d="M14 1v5a2 2 0 0 0 2 2h5z" fill="#BDB6EE"/>
  <rect x="1" y="11" width="18" height="8.5" rx="1.5" fill="${colour}"/>${coloured(lettering(name, 6.6, 10, 17.8), '#FFFFFF')}`;

/**
 * Most icons here keep the width of 72 pixels; the two document logos ask for 180.
 */
const advice = (drawing: string, width = 72) => picture(svg(24, 24, drawing), width);

export const twoColourIcons: Drawings = {
  bet: advice(disc('warning', placed(outline('dice-3', 2.6), 4.5, 4.5, 15))),
  blue_diamond: advice(gem('info')),
  doc_logo: advice(sheet('#1F5FD0', 'DOC'), 180),
  down: advice(coloured(filled('arrow-big-down'), '#FF5F6B')),
  football_field: advice(
    `<rect width="24" height="24" rx="4" fill="${paint('grass')}"/>${coloured(placed(outline('soccer-field'), 2, 2, 20), '#FFFFFF')}`,
  ),
  pdf_logo: advice(sheet('#D3303C', 'PDF'), 180),
  up: advice(coloured(filled('arrow-big-up'), '#2FD17A')),
  up_grey: advice(coloured(filled('arrow-big-up'), '#C9C9CF')),
};

/**
 * The disc's box of 32 starts at y 4, which leaves 4 units above and below in the height of 40. At
 * 696 pixels for 116 units the logo is 240 pixels high, three times its height in the card.
 */
const analysisPartner = `${placed(disc('secondary', placed(outline('chart-dots', 2.4), 5, 5, 14)), 2, 4, 32)}
  ${coloured(lettering('Analisi', 26, 76, 28, 'Teko'), '#FFFFFF')}`;

/** A service of player analyses, 80 px high in its card. */
export const partner = picture(svg(116, 40, analysisPartner), 696, 'webp');
