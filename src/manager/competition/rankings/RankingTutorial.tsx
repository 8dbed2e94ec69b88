/*
 * Leads through the tutorial's pages one by one, with a stepper above and a single button below.
 * The pager's `page` ties them together: the stepper, its title, the button's label and `goOn` all
 * read it. On the last page the button stores the time and goes back instead of moving on.
 * `Explanation` draws a page by putting its highlighted words into the translated description.
 */
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { usePager } from '@/components/layout/usePager';
import { Button, PlatformView, rgba, Stepper, Typography, theme, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { ScrollView } from '@/platform/scrollers';
import { useAppDispatch } from '@/store/hooks';
import { setRankingTutorial } from '@/store/slices/persisted';
import { BackPicture } from '../../shared/BackPicture';
import { type TutorialPage, tutorialPages } from './tutorialPages';

/** Explains the divisions to whoever opens the rankings for the first time. */
export function RankingTutorial({ navigation, route }: AppScreenProps<'RankingTutorial'>) {
  useTrackPage('/tutorial-ranking');
  const dispatch = useAppDispatch();
  const { page, showPage, width, scroller, scrollerProps } = usePager();
  // `page` counts from 0, so with four pages the last one is 3.
  const isLast = page === tutorialPages.length - 1;

  function goOn() {
    if (!isLast) return showPage(page + 1);
    // A second press comes while the page is leaving already.
    if (!navigation.isFocused()) return;
    // This screen records the time only here, so leaving before the last page stores nothing.
    dispatch(setRankingTutorial(Date.now()));
    navigation.goBack();
  }
  // All pages are mounted side by side, each as wide as the pager's `width`. The same width picks
  // the text sizes: 390 counts as narrow, 400 does not. The title's fallback covers a `page`
  // without an entry.
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
    >
      <Stepper
        numSteps={tutorialPages.length}
        currentStep={page}
        title={translation.t(tutorialPages[page]?.step ?? 'divisions_label')}
      />
      <ScrollView ref={scroller} {...scrollerProps}>
        {tutorialPages.map((one) => (
          <PlatformView key={one.step} style={{ width, height: '100%' }}>
            <Explanation {...one} isNarrow={width < WIDE} />
          </PlatformView>
        ))}
      </ScrollView>
      <View borderTop={`solid 1px ${rgba('white', 0.4)}`} p={2}>
        <Button color="white" size="large" fullWidth onClick={goOn} testID="ranking-tutorial-forward">
          {translation.t(isLast ? 'close_button' : 'continue_btn')}
        </Button>
      </View>
    </MainLayout>
  );
}

/** In px. */
const WIDE = 400;

function Explanation({
  picture,
  title,
  description,
  highlights,
  capitalized,
  shadow,
  isNarrow,
}: TutorialPage & { isNarrow: boolean }) {
  const fontSize = isNarrow ? 16 : 18;
  // Only pages marked `capitalized` have the case of their highlights changed; the others keep the
  // translation's own.
  const textOf = (key: TutorialPage['title']) =>
    capitalized ? capitalize(translation.t(key)) : translation.t(key);
  // Each highlight key serves twice: here it names the tag that styles the words, and in `values`
  // it names the words to fill in. The two must share their keys for a highlight to get both.
  // Relegation stands out in the error colour.
  const tags = highlights.map((key) => [
    key,
    <Typography
      key={key}
      variant="h6"
      fontSize={fontSize}
      color={key === 'relegation_highlight' ? 'error' : 'contrast'}
    />,
  ]);
  const values = Object.fromEntries(highlights.map((key) => [key, textOf(key)]));
  // The description is filled with the values first, and `RichText` then gets the finished string
  // together with the tags. The picture takes the height that title and text leave, which works
  // because the page around it has a height of 100%.
  return (
    <PlatformView style={styles.page}>
      <Typography variant={isNarrow ? 'h5' : 'h4'} align="center" uppercase>
        {translation.t(title)}
      </Typography>
      <Typography fontSize={fontSize} color="textSecondary" align="center">
        <RichText text={translation.t(description, values)} tags={Object.fromEntries(tags)} />
      </Typography>
      <PlatformView style={[styles.picture, shadow && styles.lifted]}>
        <BackPicture src={picture} resizeMode="contain" />
      </PlatformView>
    </PlatformView>
  );
}

/**
 * Lowers everything first, so that words in full capitals come out right too: "TOP 3 teams"
 * becomes "Top 3 Teams". Only a character at the start or after white space is raised; a letter
 * behind a hyphen or an apostrophe stays small.
 */
const capitalize = (words: string) =>
  words.toLowerCase().replace(/(^|\s)\S/g, (initial) => initial.toUpperCase());

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 16 },
  picture: { flex: 1 },
  /** Follows the picture's outline, which iOS does by itself. */
  lifted: Platform.select<ViewStyle>({
    ios: {
      shadowColor: 'black',
      shadowOpacity: 0.5,
      shadowRadius: 10,
      shadowOffset: { width: 2, height: 2 },
    },
    default: { filter: 'drop-shadow(2px 2px 10px rgba(0, 0, 0, 0.5))' },
  }),
});
