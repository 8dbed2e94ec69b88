/** Pieces of svg on a board of 24 by 24, drawn in `currentColor` like the icon set's own. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const iconSet = join(__dirname, '../../node_modules/@tabler/icons/icons');

function paths(style: 'outline' | 'filled', name: string): string {
  const file = readFileSync(join(iconSet, style, `${name}.svg`), 'utf8');
  const frame = /<path stroke="none" d="M0 0h24v24H0z" fill="none" ?\/>/;
  return file
    .slice(file.indexOf('>') + 1, file.lastIndexOf('</svg>'))
    .replace(frame, '')
    .trim();
}

function stroked(content: string, width: number): string {
  return `<g fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${content}</g>`;
}

/** An icon of the set; `width` is its stroke's. */
export const outline = (name: string, width = 2) => stroked(paths('outline', name), width);

export const filled = (name: string) => `<g fill="currentColor">${paths('filled', name)}</g>`;

export const line = (path: string, width = 2) => stroked(`<path d="${path}"/>`, width);

export const solid = (path: string) => `<path fill="currentColor" d="${path}"/>`;

export const dot = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="currentColor"/>`;

/** The board shrunk to `size`, with its upper left corner at x, y. */
export const placed = (content: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})">${content}</g>`;

export const turned = (content: string, degrees: number) =>
  `<g transform="rotate(${degrees} 12 12)">${content}</g>`;

export const coloured = (content: string, colour: string) => `<g color="${colour}">${content}</g>`;
