interface Point {
  x: number;
  y: number;
}

const across: Readonly<Record<string, number>> = { left: 0, right: 1 };
const down: Readonly<Record<string, number>> = { top: 0, bottom: 1 };

/**
 * Where a gradient starts and ends in its box. Four words name both points ("top left bottom right");
 * fewer name where it runs to, so "top bottom" runs upward.
 */
export function transformStringDirectionGradientIntoArray(direction: string): { start: Point; end: Point } {
  const words = direction.split(' ');
  const [startY = '', startX = '', endY = '', endX = ''] = words;
  if (words.length === 4) {
    return {
      start: { x: across[startX] ?? 0.5, y: down[startY] ?? 0.5 },
      end: { x: across[endX] ?? 0.5, y: down[endY] ?? 0.5 },
    };
  }
  const named = words.slice(0, 2);
  const x = named.includes('left') ? 0 : named.includes('right') ? 1 : 0.5;
  const y = named.includes('top') ? 0 : named.includes('bottom') ? 1 : 0.5;
  return { start: { x: 1 - x, y: 1 - y }, end: { x, y } };
}
