import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Picture } from '@/assets';
import { Toolbar } from '@/components/layout/Toolbar';
import { Image, PlatformView } from '@/components/MD';
import { translation } from '@/i18n';
import { KeyboardRoom } from '@/platform/keyboardRoom';
import { ScrollView } from '@/platform/scrollers';

interface SignInPageProps {
  background: Picture;
  /** Its presence shows the way back. */
  navigation?: { goBack(): void };
  children: ReactNode;
}

/** A page on a picture. Its body fills the height, and scrolls where that is too little, as above a keyboard. */
export function SignInPage({ background, navigation, children }: SignInPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <PlatformView style={styles.page}>
      <PlatformView style={StyleSheet.absoluteFill}>
        <Image src={background} width="100%" height="100%" />
      </PlatformView>
      <KeyboardRoom style={[styles.content, { paddingTop: top }]}>
        {navigation && <Toolbar title={translation.t('back_button_label')} navigation={navigation} />}
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.body, { paddingBottom: bottom + EDGE }]}
        >
          {children}
        </ScrollView>
      </KeyboardRoom>
    </PlatformView>
  );
}

const EDGE = 16;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#15095F' },
  content: { flex: 1 },
  body: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center', padding: EDGE },
});
