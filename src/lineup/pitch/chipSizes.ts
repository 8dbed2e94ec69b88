import { roundTo } from '@/plain/numbers';
import { type CardMode, LINEUP_MODE } from '../card/cardModes';
import type { PitchUse } from './PitchUse';

export type PitchType = 'new' | 'guida' | 'flat' | '';

/** In px: the picture of a wider pitch would be pulled out of shape. */
export const WIDEST_PITCH = 620;

const MOST_IN_A_ROW = 4;
/** What the fullest row takes of the pitch's width. */
const ROW_SHARE = 0.98;
const WIDEST = 95;

/** Of a place, in px: as large as the game's cards where four of them stand side by side. */
export function placeSize({ mode }: PitchUse, managerMode: CardMode, pitchWidth: number) {
  const width = Math.min(WIDEST, Math.floor((pitchWidth * ROW_SHARE) / MOST_IN_A_ROW));
  if (mode === 'faces') return { width, height: 95 };
  return { width, height: managerMode === LINEUP_MODE ? 105 : 99 };
}

/** Between two cards, in px. */
const CARD_GAP = 4;
const WIDEST_CARD = 87;

/** Of the card in a place so wide. */
export const cardWidth = (placeWidth: number) => Math.min(WIDEST_CARD, placeWidth - CARD_GAP);

/** Keeps short names on small places from shouting down the long ones beside them. */
export function largestFontSize(usual: number, width: number): number {
  return Math.min(usual, Math.floor(width / 7));
}

/** Of a figure over a player's name. */
export function valueFontSize(pitchWidth: number): number {
  return roundTo(Math.max(10, roundTo(pitchWidth * 0.03, 2)) / 0.6, 2);
}

export function faceSize(type: PitchType, pitchWidth: number): number {
  return type !== 'guida' && pitchWidth > 500 ? 60 : 50;
}
