/*
 * Times two pieces of work against each other and returns the median of each. Drawing goes through
 * the same comparison: each component gets a drawer, which renders it into a detached element and
 * returns the time taken.
 */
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

/**
 * Of 35 rounds the first 5 are thrown away, and the medians come from the other 30.
 */
const warmUps = 5;
const rounds = 30;

/**
 * The work must be synchronous: a promise that it started would not be waited for.
 */
export function timeOf(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** Draws the same element again and again, each time in the way that the figure is about. */
function drawer(kind: Figure['kind'], element: (round: number) => ReactElement) {
  let root = createRoot(document.createElement('div'));
  return (round: number) => {
    // Without flushSync, render would only schedule the work and the clock would stop before
    // anything was drawn.
    const time = timeOf(() => flushSync(() => root.render(element(round))));
    // Unmounting happens after the clock has stopped. For "redraw" the root stays, so only its
    // first round builds the page, and that one is a warm-up.
    if (kind === 'draw') {
      root.unmount();
      root = createRoot(document.createElement('div'));
    }
    return time;
  };
}

type Timed = (round: number) => number;

/** Takes turns in who comes first, so that neither profits from the other's warm caches. */
export function compare(measured: Timed, baseline: Timed): Times {
  const times: Times[] = [];
  for (let round = 0; round < warmUps + rounds; round += 1) {
    // Properties are evaluated in the order written, so the measured work runs first in odd
    // rounds. In even rounds the baseline is taken beforehand.
    if (round % 2) times.push({ measured: measured(round), baseline: baseline(round) });
    else {
      const before = baseline(round);
      times.push({ measured: measured(round), baseline: before });
    }
  }
  const counted = times.slice(warmUps);
  return {
    measured: median(counted.map((time) => time.measured)),
    baseline: median(counted.map((time) => time.baseline)),
  };
}

/**
 * The capital letters matter: JSX takes a lower-case name for a built-in element. Each component
 * gets a drawer, and so a root, of its own.
 */
export function measure(
  { kind, measured: Measured, baseline: Baseline }: Figure,
  frame: (content: ReactElement) => ReactElement,
): Times {
  return compare(
    drawer(kind, (round) => frame(<Measured round={round} />)),
    drawer(kind, (round) => frame(<Baseline round={round} />)),
  );
}
