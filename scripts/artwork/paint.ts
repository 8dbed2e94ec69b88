import { namedColors } from '../../src/components/MD/theme/palette';

const metals = {
  gold: ['#FFE680', '#F09A12'],
  silver: ['#F4F4FA', '#9FA2C0'],
  bronze: ['#F3B781', '#AD5A22'],
  leather: ['#D9964E', '#8A4B1E'],
  grass: ['#3FC46A', '#12804A'],
  night: ['#4A3BC4', '#1C1172'],
};

const named = Object.entries(namedColors).map(([name, { focus, main }]) => [name, [focus, main]]);
const gradients: Record<string, string[]> = { ...Object.fromEntries(named), ...metals };

export type Paint = keyof typeof namedColors | keyof typeof metals;

/** A fill that runs from the light to the full shade, from top to bottom. */
export const paint = (name: Paint) => `url(#${name})`;

/** The definitions that the fills of a drawing refer to. */
function paints(content: string): string {
  const used = new Set([...content.matchAll(/url\(#(\w+)\)/g)].map((match) => match[1] ?? ''));
  const stops = (colours: string[]) =>
    colours.map((colour, at) => `<stop offset="${at}" stop-color="${colour}"/>`).join('');
  return [...used]
    .filter((name) => gradients[name])
    .map(
      (name) => `<linearGradient id="${name}" x2="0" y2="1">${stops(gradients[name] ?? [])}</linearGradient>`,
    )
    .join('');
}

/** A drawing with the fills that it names. */
export function svg(width: number, height: number, content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${paints(content)}${content}</svg>`;
}
