import { createNavigationContainerRef } from '@react-navigation/native';
import type { AppScreens } from './screens';

/** For what navigates from outside the screens: notifications and the app-wide dialogs. */
export const navigationRef = createNavigationContainerRef<AppScreens>();

/** The page on top, be it drawn by tabs of its own. */
export const topPage = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.name : undefined;
