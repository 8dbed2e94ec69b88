import { useEffect } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, Image, rgba, Typography, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import { setTutorialsChecked } from '@/store/slices/persisted';
import { navigateToTutorial } from './videos';
import type { WelcomeTexts } from './welcomeTexts';

interface WelcomePageProps extends AppScreenProps<'Tutorial Iniziale'> {
  /** The key under which the page counts as seen. */
  tutorial: string;
  texts: WelcomeTexts;
}

export function WelcomePage({ navigation, route, tutorial, texts }: WelcomePageProps) {
  const dispatch = useAppDispatch();
  const { title, icon, description, video } = texts;

  useEffect(() => {
    trackEvent(mixpanel_events.tutorial_intro, { tutorial: title });
    dispatch(setTutorialsChecked(tutorial));
  }, [dispatch, title, tutorial]);

  return (
    <MainLayout navigation={navigation} route={route}>
      <View alignItems="flex-end" px={2} pt={1}>
        <Button color="light" onClick={() => navigateToTutorial(navigation.navigate, 'Benvenuto', video)}>
          {translation.t('watch_tutorial_btn')}
        </Button>
      </View>
      <PageColumn>
        <View alignItems="center" spacing={2} py={2}>
          <Image src={icon} resizeMode="contain" height={80} />
          <Typography variant="h3" align="center">
            {title}
          </Typography>
          <Typography fontSize={18} weight={400}>
            <RichText text={description} tags={tags} />
          </Typography>
        </View>
      </PageColumn>
      <View borderTop={`solid 1px ${rgba('white', 0.3)}`} p={2}>
        <Button
          color="light"
          size="large"
          fullWidth
          onClick={() => navigation.goBack()}
          testID="welcome-start"
        >
          {translation.t('ok_lets_start')}
        </Button>
      </View>
    </MainLayout>
  );
}

const tags = { highlight: <Typography variant="inherit" color="#C1FF72" /> };
