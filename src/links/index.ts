export type { Invitation } from './createSmartLink';
export { followOnInstagram } from './followOnInstagram';
export { handleDeepLink } from './handleDeepLink';
export { followSmartLink, handleSmartLink } from './handleSmartLink';
export { openLink } from './openLink';
export { lookForPendingActions, onPendingActions } from './pendingActions';
export { processReferral } from './processReferral';
export { smartLinkIn } from './smartLinkIn';
export { useSmartLink } from './useSmartLink';
