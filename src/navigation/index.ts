export { navigationRef } from './navigationRef';
export type { AppScreenName, AppScreenProps, AppScreens } from './screens';
