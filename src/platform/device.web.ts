import * as Device from 'expo-device';
import type { DeviceFacts } from './device';

/** Safari on an iPad calls itself a Mac; no Mac has a touch screen. */
const isIpad = /Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1;

export const device: DeviceFacts = {
  platform: isIpad || /iPhone|iPad|iPod/.test(navigator.userAgent) ? 'ios' : 'android',
  brand: Device.manufacturer,
  manufacturer: Device.manufacturer,
  model: Device.modelName,
  systemVersion: Device.osVersion,
  apiLevel: null,
  isTablet: isIpad || Device.deviceType === Device.DeviceType.TABLET,
  buildNumber: null,
};

export async function getInstallReferrer(): Promise<null> {
  return null;
}
