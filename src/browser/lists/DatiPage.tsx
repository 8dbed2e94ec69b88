import { startTransition, useEffect, useState } from 'react';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { type PageTab, PageTabs } from '@/components/layout/PageTabs';
import { Image } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { whenIdle } from '@/platform/idle';
import { StatsLists } from '../StatsLists';
import { ListPlayers } from './ListPlayers';

/** Scrolls away with the rows, which have little room above an open keyboard. */
const picture = <Image src={assets.general.datacenter_header} width="100%" height={150} />;

const { ranking, jersey } = assets.icons.colored;
const tabs: readonly PageTab[] = [
  { name: 'Ranking', icon: ranking, Content: () => <StatsLists header={picture} /> },
  { name: 'Listone', icon: jersey, Content: () => <ListPlayers header={picture} /> },
];

/** The season's figures: who leads in what, and everybody's. */
export function DatiPage({ navigation, route }: AppScreenProps<'Dati'>) {
  // Drawing a table's first rows takes longer than a tap may.
  const isIdle = useIdle();
  return (
    <MainLayout navigation={navigation} route={route} withoutBottomSafeArea>
      <PageTabs tabs={tabs} preload={isIdle} />
    </MainLayout>
  );
}

/** Whether the page has come to rest once. */
function useIdle() {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => startTransition(() => setIsIdle(true))), []);
  return isIdle;
}
