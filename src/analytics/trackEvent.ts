import { device } from '@/platform/device';
import { postJson } from '@/platform/http';
import { uuid } from '@/platform/uuid';
import { settings } from '@/settings';
import { store } from '@/store/store';
import { configTracking } from './config';
import type { AnalyticsEventName } from './events';
import { installationId } from './installationId';

/** Members without a value are left out of the report. */
export type AnalyticsProps = Record<string, Scalar | readonly Scalar[] | Readonly<Record<string, Scalar>>>;
type Scalar = string | number | boolean | null | undefined;

export function getDeviceId(): Promise<string> {
  return installationId('deviceId');
}

/** The reports know phones only, so a browser counts as the phone whose name it gives. */
function deviceProps() {
  return {
    mobile: true,
    android: device.platform === 'android',
    ios: device.platform === 'ios',
    osName: device.platform,
    desktop: false,
    deviceType: 'mobile',
    mobileVendor: device.brand,
    mobileModel: device.model,
  };
}

/** Resolves once the event is on its way; never rejects, and a lost event stays lost. */
export async function trackEvent(event: AnalyticsEventName, props?: AnalyticsProps): Promise<void> {
  if (!configTracking.mixpanelEnabled) return;
  try {
    const time = Math.floor(Date.now() / 1000);
    const id = uuid();
    const device_id = await getDeviceId();
    const user_id = store.getState().auth.user?.uid;
    const body = { event, time, id, device_id, user_id, props: { ...props, ...deviceProps() } };
    postJson(`${settings.serverlessUrl}production/message`, body).catch(() => undefined);
  } catch (error) {
    console.log('Error tracking event:', error);
  }
}
