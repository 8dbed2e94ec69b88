/** What ships with the app. This folder imports nothing else, so every layer may read it. */
export { convertCountryISO, countryCode } from './countries';
export { pictureAt } from './pictureAt';
export { assets, flags, teams } from './registry';
export type { Animation, AnimationDocument, Picture } from './types';
