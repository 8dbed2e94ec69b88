import type { Picture } from '@/assets';
import { ViewHeader } from '@/components/MD';

/** Stands over each group of an auction's settings. */
export const SettingHeading = (heading: { icon: Picture; title: string }) => (
  <ViewHeader size="small" divider={false} py={0} px={0} {...heading} />
);
