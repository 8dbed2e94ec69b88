import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { PublishedCreators } from '../PublishedCreators';

/** The creators' strategies on a page of their own. */
export function AllCreatorsPage({ navigation, route }: AppScreenProps<'AllCreators'>) {
  return (
    <MainLayout navigation={navigation} route={route}>
      <PageColumn>
        <PublishedCreators from={translation.t('all_creators_title')} wrap />
      </PageColumn>
    </MainLayout>
  );
}
