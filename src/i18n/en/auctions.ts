/*
 * An empty table whose type asks for each key of the Italian auctions.
 */
import type { auctions as italian } from '../it/auctions';

export const auctions: Record<keyof typeof italian, string> = {};
