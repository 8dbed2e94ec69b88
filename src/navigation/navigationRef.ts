import { createNavigationContainerRef } from '@react-navigation/native';
import type { AppScreens } from './screens';

/** For what navigates from outside the screens: notifications and the app-wide dialogs. */
export const navigationRef = createNavigationContainerRef<AppScreens>();
