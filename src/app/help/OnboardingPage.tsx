import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import type { SignInScreenProps } from '@/auth/signIn/screens';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Image, rgba, useViewport, View } from '@/components/MD';
import { translation } from '@/i18n';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { PageDots } from './PageDots';

interface OnboardingPageProps {
  navigation: Pick<SignInScreenProps<'Login'>['navigation'], 'navigate'>;
}

const { general } = assets;

const slides = [
  'onboarding',
  'onboarding_1',
  'onboarding_2',
  'onboarding_3',
  'onboarding_4',
  'onboarding_5',
] as const;

/** How far from its place a page may stand and still count as settled, as a share of the width. */
const AT_REST = 0.01;

/** What the app is for, in pictures, for somebody who opens it for the first time. */
export function OnboardingPage({ navigation }: OnboardingPageProps) {
  const pager = useRef<ScrollView>(null);
  const { width } = useViewport();
  const [page, setPage] = useState(0);
  const inEnglish = translation.language === 'en';
  const isLast = page === slides.length - 1;

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(place);
    if (Math.abs(place - nearest) < AT_REST) setPage(nearest);
  }

  function goOn() {
    if (!isLast) return pager.current?.scrollTo({ x: (page + 1) * width });
    rememberFirstAccess();
    navigation.navigate('Login');
  }

  return (
    <MainLayout divider={false}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        contentContainerStyle={styles.slides}
      >
        {slides.map((slide, index) => (
          <View key={slide} fullHeight pt={2} pb={1} style={{ width }}>
            <Image
              src={general[inEnglish ? (`${slide}_en` as const) : slide]}
              resizeMode="contain"
              width="100%"
              height="100%"
              testID={`slide-image-${index}`}
            />
          </View>
        ))}
      </ScrollView>
      <View borderTop={`solid 1px ${rgba('white', 0.4)}`} px={2} py={2} spacing={2}>
        <PageDots count={slides.length} current={page} />
        <Button color="white" size="large" fullWidth onClick={goOn} testID="onboarding-forward-button">
          {translation.t(isLast ? 'begin_label' : 'continue_btn')}
        </Button>
      </View>
    </MainLayout>
  );
}

/** Without the mark the next start shows these pages again, which harms nobody. */
function rememberFirstAccess() {
  asyncStorage
    .setItem('alreadyAccess', 'true')
    .catch((error) => crashReporter.report('The first access could not be kept', error));
}

const styles = StyleSheet.create({ slides: { height: '100%' } });
