import { getInstallReferrerAsync, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** What the system does not tell is null. */
export interface DeviceFacts {
  /** The name that the services know the platform by; they know no third one. */
  platform: 'android' | 'ios';
  brand: string | null;
  manufacturer: string | null;
  model: string | null;
  systemVersion: string | null;
  /** Android only. */
  apiLevel: number | null;
  isTablet: boolean;
  /** Null in a browser, which always runs the newest build: no minimum applies to it. */
  buildNumber: number | null;
}

export const device: DeviceFacts = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  brand: Device.brand,
  manufacturer: Device.manufacturer,
  model: Device.modelName,
  systemVersion: Device.osVersion,
  apiLevel: Device.platformApiLevel,
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  buildNumber: nativeBuildVersion ? Number.parseInt(nativeBuildVersion, 10) : null,
};

const NO_PLAY_STORE = 'ERR_APPLICATION_INSTALL_REFERRER_UNAVAILABLE';

/**
 * What the app store says about the link that led to this installation. Only Android's store says it.
 * Rejects when the store could not be asked this time.
 */
export async function getInstallReferrer(): Promise<string | null> {
  if (device.platform !== 'android') return null;
  try {
    return await getInstallReferrerAsync();
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === NO_PLAY_STORE) return null;
    throw error;
  }
}
