export { handleDeepLink } from './handleDeepLink';
export { handleSmartLink } from './handleSmartLink';
export { processReferral } from './processReferral';
