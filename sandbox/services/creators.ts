/*
 * Exports an empty route table, which adds no routes.
 */
import type { Routes } from '../http/routes';

export const creatorsRoutes: Routes = {};
