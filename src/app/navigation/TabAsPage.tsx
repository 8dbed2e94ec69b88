import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainLayout } from '@/components/layout/MainLayout';
import type { ScreenProps } from './ScreenProps';

/** Puts the way back above what otherwise begins at the screen's edge. */
export function TabAsPage({ navigation, route, children }: ScreenProps & { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    <MainLayout navigation={navigation} route={route} divider={false} withoutBottomSafeArea>
      <SafeAreaInsetsContext.Provider value={{ ...insets, top: 0 }}>
        {children}
      </SafeAreaInsetsContext.Provider>
    </MainLayout>
  );
}
