/**
 * Multiplies a font size by a line factor, without rounding.
 */
export function getLineHeight(fontSize: number, factor: number): number {
  return fontSize * factor;
}
