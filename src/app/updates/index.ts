export { CodePushManager } from './CodePushManager';
export { useHasToWait } from './useHasToWait';
