import { Dimensions } from 'react-native';
import { installationId } from '@/analytics/installationId';
import { device, getInstallReferrer } from '@/platform/device';
import { postJson } from '@/platform/http';
import { settings } from '@/settings';

/** What led to this installation, as far as the service could tell. */
export interface Attribution {
  /** A referral code. */
  ref?: string;
  /** A smart link's id. */
  id?: string;
}

const root = `${settings.serverlessUrl}production/analytics/`;

/** Rejects when the service could not be asked, so that the caller can try again at the next start. */
export async function initAttribution(): Promise<Attribution | undefined> {
  console.log('initAttribution');
  const id = await installationId('prov_id_2024');
  const referrer = await getInstallReferrer();
  const reply = await postJson<{ data?: Attribution | null }>(`${root}check-attribution`, {
    id,
    manufacturer: device.manufacturer,
    model: device.model,
    os_version: device.systemVersion,
    apiLevel: device.apiLevel,
    platform: device.platform,
    device_type: device.isTablet ? 'tablet' : 'mobile',
    screen_width: Dimensions.get('window').width,
    referrer,
  });
  const data = reply.data ?? undefined;
  try {
    await postJson(`${root}save-attribution-log`, { id, platform: device.platform, data });
  } catch (error) {
    console.warn('Attribution was not logged:', error);
  }
  return data;
}
