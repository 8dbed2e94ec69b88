import type { ReactNode } from 'react';
import { View as PlatformView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircularProgress, rgba } from '@/components/MD';
import { translation } from '@/i18n';
import { Toolbar } from './Toolbar';

interface MainLayoutProps {
  children: ReactNode;
  /** The screen's route; its parameter `from` names the page that the back control leads to. */
  route?: { params?: { from?: string } };
  /** Its presence shows the toolbar. */
  navigation?: { goBack(): void };
  /** In place of going back. */
  onBack?: () => void;
  /** A line under the toolbar. */
  divider?: boolean;
  /** Covers the page and catches every touch. */
  loading?: boolean;
  withoutTopSafeArea?: boolean;
  withoutBottomSafeArea?: boolean;
}

/** How far the toolbar reaches into the status bar's area, in px. */
const TOOLBAR_OVERLAP = 8;

/** The frame of every page: background, safe areas, toolbar with the way back, loading overlay. */
export function MainLayout({
  children,
  route,
  navigation,
  onBack,
  divider = true,
  loading = false,
  withoutTopSafeArea = false,
  withoutBottomSafeArea = false,
}: MainLayoutProps) {
  const insets = useSafeAreaInsets();
  const from = route?.params?.from;
  return (
    <PlatformView style={styles.page}>
      <PlatformView
        style={[
          styles.content,
          {
            marginTop: withoutTopSafeArea ? 0 : Math.max(0, insets.top - TOOLBAR_OVERLAP),
            marginBottom: withoutBottomSafeArea ? 0 : insets.bottom,
          },
        ]}
      >
        {(navigation || from) && (
          <Toolbar
            title={from ?? translation.t('back_button_label')}
            navigation={navigation}
            onBack={onBack}
          />
        )}
        {divider && <PlatformView style={styles.divider} />}
        <PlatformView style={styles.content}>{children}</PlatformView>
      </PlatformView>
      {loading && (
        <PlatformView style={styles.overlay}>
          <CircularProgress size="large" />
        </PlatformView>
      )}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#15095F' },
  content: { flex: 1 },
  divider: { height: 1, backgroundColor: rgba('#eee', 0.2) },
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rgba('black', 0.6),
  },
});
