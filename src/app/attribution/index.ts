export { initAttribution } from './initAttribution';
