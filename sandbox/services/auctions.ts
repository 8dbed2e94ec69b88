/*
 * An empty table of routes, which adds no path.
 */
import type { Routes } from '../http/routes';

export const auctionsRoutes: Routes = {};
