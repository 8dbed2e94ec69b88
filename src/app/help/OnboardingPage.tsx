import { assets } from '@/assets';
import type { SignInScreenProps } from '@/auth/signIn/screens';
import { MainLayout } from '@/components/layout/MainLayout';
import { usePager } from '@/components/layout/usePager';
import { Button, Image, rgba, View } from '@/components/MD';
import { translation } from '@/i18n';
import { Announcement } from '@/platform/announcement';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { ScrollView } from '@/platform/scrollers';
import { PageDots } from './PageDots';

interface OnboardingPageProps {
  navigation: Pick<SignInScreenProps<'Login'>['navigation'], 'navigate'>;
}

const { general } = assets;

/** Each picture with what it shows, for whoever doesn't see it. */
const slides = [
  ['onboarding', 'welcome_picture_1'],
  ['onboarding_1', 'welcome_picture_2'],
  ['onboarding_2', 'welcome_picture_3'],
  ['onboarding_3', 'welcome_picture_4'],
  ['onboarding_4', 'welcome_picture_5'],
  ['onboarding_5', 'welcome_picture_6'],
] as const;

/** What the app is for, in pictures, for somebody who opens it for the first time. */
export function OnboardingPage({ navigation }: OnboardingPageProps) {
  const { page, showPage, width, scroller, scrollerProps } = usePager();
  const inEnglish = translation.language === 'en';
  const shown = slides[page];
  const isLast = page === slides.length - 1;

  function goOn() {
    if (!isLast) return showPage(page + 1);
    rememberFirstAccess();
    navigation.navigate('Login');
  }

  return (
    <MainLayout divider={false}>
      <Announcement text={shown ? translation.t(shown[1]) : ''} />
      <ScrollView ref={scroller} {...scrollerProps}>
        {slides.map(([slide, inWords], index) => (
          <View
            key={slide}
            accessible
            role="img"
            aria-label={translation.t(inWords)}
            fullHeight
            pt={2}
            pb={1}
            style={{ width }}
          >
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
