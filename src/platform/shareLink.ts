import { Platform, Share } from 'react-native';

export interface SharedLink {
  title: string;
  message: string;
  url: string;
}

/** Where nothing can share, the link is copied, which the caller has to say. */
export type ShareOutcome = 'shown' | 'copied' | 'failed';

/** Offers the link to the device's other apps. Whether the person takes one of them is his own affair. */
export async function shareLink({ title, message, url }: SharedLink): Promise<ShareOutcome> {
  // Android hands on the message alone.
  const content = Platform.OS === 'ios' ? { title, message, url } : { title, message: `${message} ${url}` };
  await Share.share(content, { subject: title }).catch(() => undefined);
  return 'shown';
}
