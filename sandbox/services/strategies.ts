/*
 * Holds an empty route table, which by itself answers no address.
 */
import type { Routes } from '../http/routes';

export const strategiesRoutes: Routes = {};
