import type { ReactElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import type { Figure } from './figures';
import { median } from './median';

/** In ms. */
export interface Times {
  measured: number;
  baseline: number;
}

const warmUps = 5;
const rounds = 30;

function timeOf(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** Draws the same element again and again, each time in the way that the figure is about. */
function drawer(kind: Figure['kind'], element: (round: number) => ReactElement) {
  let root = createRoot(document.createElement('div'));
  return (round: number) => {
    const time = timeOf(() => flushSync(() => root.render(element(round))));
    if (kind === 'draw') {
      root.unmount();
      root = createRoot(document.createElement('div'));
    }
    return time;
  };
}

/** Takes turns in who comes first, so that neither profits from the other's warm caches. */
export function measure(
  { kind, measured: Measured, baseline: Baseline }: Figure,
  frame: (content: ReactElement) => ReactElement,
): Times {
  const drawMeasured = drawer(kind, (round) => frame(<Measured round={round} />));
  const drawBaseline = drawer(kind, (round) => frame(<Baseline round={round} />));
  const times: Times[] = [];
  for (let round = 0; round < warmUps + rounds; round += 1) {
    if (round % 2) times.push({ measured: drawMeasured(round), baseline: drawBaseline(round) });
    else {
      const baseline = drawBaseline(round);
      times.push({ measured: drawMeasured(round), baseline });
    }
  }
  const counted = times.slice(warmUps);
  return {
    measured: median(counted.map((time) => time.measured)),
    baseline: median(counted.map((time) => time.baseline)),
  };
}
