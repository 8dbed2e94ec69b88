/*
 * Gives the countdown, the wait for data and the tables one and the same heading.
 */
import { assets } from '@/assets';
import { ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';

export function PageTitle() {
  return (
    <ViewHeader
      title={translation.t('goalkeeper_pairing_title')}
      icon={assets.icons.colored.keeper}
      align="center"
      divider={false}
    />
  );
}
