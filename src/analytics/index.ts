export { configTracking } from './config';
export { type AnalyticsEventName, mixpanel_events } from './events';
export { type AnalyticsProps, getDeviceId, trackEvent } from './trackEvent';
export { initUser, mixpanelLogin, setUserProperties } from './user';
export { useTrackPage } from './useTrackPage';
