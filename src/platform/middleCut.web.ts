import { useState } from 'react';
import type { CutProps } from './middleCut';

interface Line {
  /** In px. */
  width: number;
  font: string;
}

/** Browsers themselves cut only at the end. The line has to be as wide as its place, not as its text. */
export function useMiddleCut(text: string): CutProps {
  const [line, setLine] = useState<Line>();
  const shown = line ? cutInMiddle(text, (part) => widthOf(part, line.font) <= line.width) : text;
  return {
    children: shown,
    'aria-label': shown === text ? undefined : text,
    onLayout: ({ nativeEvent }) => {
      const { target } = nativeEvent as unknown as { target: Element };
      const style = getComputedStyle(target);
      const font = `${style.fontStyle} ${style.fontWeight} ${style.fontSize} ${style.fontFamily}`;
      setLine({ width: Number.parseFloat(style.width), font });
    },
  };
}

/** The text with as much of both its ends as fits. */
export function cutInMiddle(text: string, fits: (text: string) => boolean): string {
  if (fits(text)) return text;
  const letters = [...text];
  const ends = (count: number) => {
    const start = letters.slice(0, Math.ceil(count / 2)).join('');
    const end = letters.slice(letters.length - Math.floor(count / 2)).join('');
    return `${start.trimEnd()}…${end.trimStart()}`;
  };
  let count = letters.length - 1;
  while (count > 0 && !fits(ends(count))) count -= 1;
  return ends(count);
}

let canvas: CanvasRenderingContext2D | null | undefined;

function widthOf(text: string, font: string): number {
  canvas ??= document.createElement('canvas').getContext('2d');
  if (!canvas) return 0;
  canvas.font = font;
  return canvas.measureText(text).width;
}
