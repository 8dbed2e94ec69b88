import { type Drawings, picture, svg } from './drawing';
import { paint } from './paint';
import { coloured, filled, outline, placed } from './shapes';
import { disc, gem, lettering, tile } from './things';

/** Outside networks, told by a letter or by what people do there: no network's own mark. */
const networks: Record<string, string> = {
  apple: lettering('A', 22, 12, 21),
  discord: outline('headphones'),
  facebook: lettering('f', 22, 12, 21),
  google: lettering('G', 22, 12, 21),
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

const inColour = (colour: string): Drawings =>
  Object.fromEntries(
    Object.entries(networks).map(([name, mark]) => [name, picture(svg(24, 24, coloured(mark, colour)), 90)]),
  );

export const lightNetworks = inColour('#FFFFFF');
export const darkNetworks = inColour('#000000');

export const platforms: Drawings = {
  tipeee_logo: picture(svg(24, 24, tile('warning', 'coffee')), 90),
  twitch_logo: picture(svg(24, 24, tile('wisdom', 'device-gamepad')), 90),
  yt_logo: picture(svg(24, 24, tile('error', 'player-play')), 90),
};

const sheet = (colour: string, name: string) => `
  <path d="M3 3a2 2 0 0 1 2-2h9l7 7v13a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" fill="#F4F2FF"/><path d="M14 1v5a2 2 0 0 0 2 2h5z" fill="#BDB6EE"/>
  <rect x="1" y="11" width="18" height="8.5" rx="1.5" fill="${colour}"/>${coloured(lettering(name, 6.6, 10, 17.8), '#FFFFFF')}`;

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

const analysisPartner = `${placed(disc('secondary', placed(outline('chart-dots', 2.4), 5, 5, 14)), 2, 4, 32)}
  ${coloured(lettering('Analisi', 26, 76, 28, 'Teko'), '#FFFFFF')}`;

/** A service of player analyses, 80 px high in its card. */
export const partner = picture(svg(116, 40, analysisPartner), 696, 'webp');
