export type { Invitation } from './createSmartLink';
export { handleDeepLink } from './handleDeepLink';
export { handleSmartLink } from './handleSmartLink';
export { openLink } from './openLink';
export { processReferral } from './processReferral';
export { useSmartLink } from './useSmartLink';
