import type { Routes } from '../http/routes';

export const playersRoutes: Routes = {};
