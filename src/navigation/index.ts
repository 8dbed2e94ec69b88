export { navigationRef, topPage } from './navigationRef';
export type { AppScreenName, AppScreenProps, AppScreens } from './screens';
