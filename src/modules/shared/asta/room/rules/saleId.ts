import { uuidOf } from '@/platform/uuid';

/** Odd multipliers, one for each quarter of the id, so that the quarters differ for the same text. */
const multipliers = [0x9e3779b1, 0x85ebca77, 0xc2b2ae3d, 0x27d4eb2f];

function mix(text: string, multiplier: number): number {
  let sum = multiplier;
  for (let index = 0; index < text.length; index += 1) {
    sum = Math.imul(sum ^ text.charCodeAt(index), multiplier);
    sum ^= sum >>> 15;
  }
  sum = Math.imul(sum ^ (sum >>> 16), 0x2c1b3c6d);
  return sum ^ (sum >>> 13);
}

/**
 * The `purchase_id` of one sale, the same on every device and at every try: a sale that is confirmed twice is written
 * over itself. `parts` tell the sale from all others, in any league.
 */
export function saleId(...parts: readonly (string | number | null)[]): string {
  const text = parts.join('/');
  const bytes = new Uint8Array(16);
  const view = new DataView(bytes.buffer);
  multipliers.forEach((multiplier, quarter) => {
    view.setUint32(4 * quarter, mix(text, multiplier));
  });
  return uuidOf(bytes);
}
