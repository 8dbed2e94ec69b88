import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { Icon } from '@/components/MD';
import { tabNames } from './tabNames';

const { home, gavel, influencers, user } = assets.icons.light;

const icons: Record<string, typeof home> = {
  [tabNames.home]: home,
  [tabNames.auctions]: gavel,
  [tabNames.creators]: influencers,
  [tabNames.profile]: user,
};

export function getIconForRoute(name: string, focused: boolean): ReactNode {
  // Its whole disc is dimmed while another tab is open.
  if (name === tabNames.game) {
    return <Icon src={assets.logo.light.logo_icon} resizeMode="contain" fontSize={25} />;
  }
  const icon = icons[name];
  return icon && <Icon src={icon} fontSize={20} opacity={focused ? 1 : 0.5} />;
}
