import type { Routes } from '../http/routes';

export const newsRoutes: Routes = {};
