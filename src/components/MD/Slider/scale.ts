import { clamp } from '../colors/shades';

export interface Scale {
  min: number;
  max: number;
  /** 0 for any value. */
  step: number;
}

/** The nearest value that the slider can take, without the crumbs of binary fractions. */
export function toStep(value: number, { min, max, step }: Scale): number {
  const stepped = step > 0 ? min + Math.round((value - min) / step) * step : value;
  return clamp(Number(stepped.toFixed(6)), min, max);
}

/** How far along the track a value stands, from 0 to 1. */
export function shareOf(value: number, { min, max }: Scale): number {
  return max > min ? clamp((value - min) / (max - min)) : 0;
}

/** How far a key moves the thumb, in steps; undefined for keys that do not. */
export function stepsOfKey(key: string, { min, max, step }: Scale): number | undefined {
  const all = (max - min) / (step || 1);
  const steps: Readonly<Record<string, number>> = {
    ArrowRight: 1,
    ArrowUp: 1,
    ArrowLeft: -1,
    ArrowDown: -1,
    PageUp: all / 10,
    PageDown: -all / 10,
    Home: -all,
    End: all,
  };
  return steps[key];
}
