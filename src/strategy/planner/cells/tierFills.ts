/*
 * Turns a tier's number into cell styles by way of its palette colour.
 */
import { paletteFill, paletteTint } from '@/players/table/cells/fills';
import { getFasciaColor } from '../../tiers';

export const tierFill = (tier: number) => paletteFill(getFasciaColor(tier));
export const tierTint = (tier: number) => paletteTint(getFasciaColor(tier));
