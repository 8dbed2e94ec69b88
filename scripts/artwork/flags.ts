/*
 * Lists the installed flag set on import and makes a drawing, keyed by country code, from each
 * file that passes the filter. Pixels are computed only when `content` is called.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Drawing, Drawings } from './drawing';

const flagSet = join(__dirname, '../../node_modules/flag-icons/flags/4x3');
const country = /^([a-z]{2}|gb-[a-z]{3})\.svg$/;
/** Codes of the set that stand for no country or territory of ours. */
const others = new Set(['eu', 'un', 'xx', 'ac', 'cp', 'dg', 'ea', 'ic', 'ta', 'pc']);

const flag = (file: string): Drawing => ({
  format: 'png',
  // `fill` stretches the 4:3 source to 3:2 instead of cropping it.
  content: () =>
    sharp(join(flagSet, file))
      .resize(66, 44, { fit: 'fill' })
      .png({ palette: true, colours: 48, compressionLevel: 9, effort: 10 })
      .toBuffer(),
});

const files = readdirSync(flagSet).filter((file) => country.test(file) && !others.has(file.slice(0, -4)));

export const flags: Drawings = Object.fromEntries(files.map((file) => [file.slice(0, -4), flag(file)]));
