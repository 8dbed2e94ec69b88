/*
 * Holds an empty route table, which by itself answers no path.
 */
import type { Routes } from '../http/routes';

export const gameRoutes: Routes = {};
