import { gameMethodsMap } from '@/api/game/gameMethodsMap';
import { methodsMap } from '@/api/main/methodsMap';
import { lambdaMethodsMap } from '@/api/serverless/lambdaMethodsMap';
import { anyone, type Routes } from '../http/routes';
import { accountRoutes } from './account';
import { analyticsRoutes, userPropertiesRoutes } from './analytics';
import { auctionsRoutes } from './auctions';
import { authRoutes } from './auth/auth';
import { calendarRoutes } from './calendar';
import { contentRoutes } from './content';
import { creatorsRoutes } from './creators';
import type { Service } from './directory';
import { gameRoutes } from './game';
import { newsRoutes } from './news';
import { playersRoutes } from './players';
import { remoteConfigRoutes } from './remoteConfig';
import { seasonsRoutes } from './seasons';
import { outsideLeagueRoutes } from './seasons/outsideLeagues';
import { smartLinkRoutes } from './smartLinks';
import { strategiesRoutes } from './strategies';
import { videoRoutes } from './videos';

/** Texts that replace the app's built-in ones: none so far, in any language. */
const translationRoutes: Routes = { 'locales/*': anyone(() => ({})) };

/** By the root of their addresses. */
export const services: Record<string, Service> = {
  '/main/': {
    routes: {
      ...accountRoutes,
      ...userPropertiesRoutes,
      ...calendarRoutes,
      ...playersRoutes,
      ...strategiesRoutes,
      ...auctionsRoutes,
      ...seasonsRoutes,
      ...creatorsRoutes,
      ...translationRoutes,
    },
    endpoints: methodsMap,
  },
  '/game/': { routes: { ...gameRoutes, ...translationRoutes }, endpoints: gameMethodsMap },
  '/serverless/production/': {
    routes: { ...analyticsRoutes, ...smartLinkRoutes, ...newsRoutes, ...outsideLeagueRoutes },
    endpoints: lambdaMethodsMap,
  },
  '/gateway/prod/': { routes: authRoutes },
  '/content/': { routes: contentRoutes },
  '/remote-config/': { routes: remoteConfigRoutes },
  '/videos/': { routes: videoRoutes },
};
