/** The card is drawn 230 wide and 315 high, and scaled from there. */
const usualWidth = 230;
const usualHeight = 315;

/** How wide a price's figure and its ribbon are, by the price below which they fit. */
const priceWidths = [
  [10, 40],
  [100, 60],
  [1000, 80],
  [Number.POSITIVE_INFINITY, 100],
] as const;
const ribbonMargin = 30;

export function cardMeasures(width: number, price = 0) {
  const scale = width / usualWidth;
  /** What has to stay legible shrinks less than the card. */
  const legible = width < usualWidth ? scale + 0.1 : scale;
  const [, priceWidth] = priceWidths.find(([limit]) => price < limit) ?? priceWidths[3];
  return {
    scale,
    legible,
    height: usualHeight * scale,
    priceWidth: priceWidth * legible,
    ribbonWidth: (priceWidth + ribbonMargin) * legible,
  };
}
