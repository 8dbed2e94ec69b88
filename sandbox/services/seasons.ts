/*
 * Exports an empty table of routes, so it answers nothing.
 */
import type { Routes } from '../http/routes';

export const seasonsRoutes: Routes = {};
