export { CodePushManager } from './CodePushManager';
