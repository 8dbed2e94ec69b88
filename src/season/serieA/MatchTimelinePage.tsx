/*
 * Frames the day's matches in the app's main layout, with a white "live" pill as its custom
 * button. `DayMatches` gets no props, so the page decides nothing about which matches appear.
 * `LiveMark` is handed over uncalled, which leaves rendering it to the layout.
 */
import { MainLayout } from '@/components/layout/MainLayout';
import { Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { DayMatches } from './DayMatches';

/** The match day's matches: in progress, over and to come. */
export function MatchTimelinePage({ navigation, route }: AppScreenProps<'MatchTimeline'>) {
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
      alignCustomButton="center"
      customButtonAction={LiveMark}
    >
      <DayMatches />
    </MainLayout>
  );
}

/**
 * The label is looked up while rendering, not when the module loads, so it is in the language set
 * by then.
 */
function LiveMark() {
  return (
    <View backgroundColor="white" borderRadius={100} px={2} py={0.5}>
      <Typography variant="h7" weight={700} color={theme.palette.text.dark.secondary}>
        {translation.t('live_serie_a_label')}
      </Typography>
    </View>
  );
}
