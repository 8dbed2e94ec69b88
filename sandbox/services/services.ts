import { methodsMap } from '@/api/main/methodsMap';
import { anyone, type Routes } from '../http/routes';
import { accountRoutes } from './account';
import { analyticsRoutes, userPropertiesRoutes } from './analytics';
import { authEndpoints, authRoutes } from './auth/auth';
import { calendarRoutes } from './calendar';
import type { Service } from './directory';
import { remoteConfigRoutes } from './remoteConfig';
import { smartLinkRoutes } from './smartLinks';

/** Texts that replace the app's built-in ones: none so far, in any language. */
const translationRoutes: Routes = { 'locales/*': anyone(() => ({})) };

/** By the root of their addresses. */
export const services: Record<string, Service> = {
  '/main/': {
    routes: { ...accountRoutes, ...userPropertiesRoutes, ...calendarRoutes, ...translationRoutes },
    endpoints: methodsMap,
  },
  '/game/': { routes: translationRoutes },
  '/serverless/production/': { routes: { ...analyticsRoutes, ...smartLinkRoutes } },
  '/gateway/prod/': { routes: authRoutes, endpoints: authEndpoints },
  '/content/': { routes: {} },
  '/remote-config/': { routes: remoteConfigRoutes },
};
