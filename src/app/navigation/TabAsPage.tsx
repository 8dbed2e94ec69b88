import type { ReactNode } from 'react';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageTop } from '@/components/layout/pageTop';
import type { ScreenProps } from './ScreenProps';

/** Puts the way back above what otherwise begins at the screen's edge. */
export function TabAsPage({ navigation, route, children }: ScreenProps & { children: ReactNode }) {
  return (
    <MainLayout navigation={navigation} route={route} divider={false}>
      <PageTop value={0}>{children}</PageTop>
    </MainLayout>
  );
}
