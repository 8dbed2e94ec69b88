import type { NamedColor } from '../theme/palette';

const names = [
  'primary',
  'secondary',
  'error',
  'info',
  'wisdom',
  'success',
  'warning',
] as const satisfies NamedColor[];

/** A palette entry for the first letter of a name, the same at every call; none for most other characters. */
export function getRandomGradient(text: string | null | undefined): (typeof names)[number] | undefined {
  const letter = (text ?? '').charAt(0).toUpperCase();
  return names[((letter.charCodeAt(0) - 'A'.charCodeAt(0)) % 6) + 1];
}
