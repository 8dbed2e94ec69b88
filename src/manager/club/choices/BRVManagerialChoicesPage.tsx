/*
 * Draws the match days as a vertical path of circles, badges and connecting lines, and opens the
 * choice of a day when its circle is pressed. The choices come from the server and the current day
 * from the store; `dayState` joins both into the look of each day. The two arrive independently,
 * so the page has to work while either is unknown. Once the day is known and the content measured,
 * `useScrollToday` moves the path to today.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetBrvChoiceUser } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, PlatformView, rgba, Typography, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import { choiceDays, choiceOf, dayState, LAST_CHOICE_DAY } from './choiceDays';
import { BADGE_SIZE, DARK, GameWeekBadge } from './GameWeekBadge';
import { ManagerialChoiceCircle } from './ManagerialChoiceCircle';

/** Another phone may have chosen meanwhile. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** The season as a path: a choice waits for the manager at each match day. */
export function BRVManagerialChoicesPage({ navigation }: AppScreenProps<'ManagerialChoices'>) {
  useTrackPage('/brv-managerial-choices');
  // A failed reread does not hide choices that are already here: the failure page needs both a
  // rejection and no choices.
  const [choices, status, reread] = useGetBrvChoiceUser(fresh);
  // Undefined until the matches are known; the path is then drawn without a selected day or
  // scrolling.
  const today = useAppSelector(({ matches }) => matches.currentDay?.day);

  const { scroller, setHeight } = useScrollToday(today);

  const { success, contrast } = theme.palette;
  // Colours the line from this day's badge down to the next. With today at 5, the line below 6 is
  // dark, and the one below 5 takes its colour from whether day 6 is done.
  function connectorColor(day: number): string {
    if (today !== undefined && day > today) return DARK;
    const next = dayState(day + 1, today, choiceOf(choices, day + 1));
    return next === 'done' ? success.main : contrast.main;
  }
  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={assets.background.deal}
      bgGradient={[rgba('black', 0.5), 'black', 'black']}
      gradientLocations={[0, 0.5, 1]}
    >
      {!choices && status === 'rejected' ? (
        <LoadFailure onRetry={reread} />
      ) : (
        <ScrollView
          ref={scroller}
          onContentSizeChange={(_width, height) => setHeight(height)}
          style={styles.page}
        >
          <ViewHeader
            align="center"
            divider={false}
            icon={assets.icons.light.shield}
            iconType="image"
            title={translation.t('managerial_choices_title')}
          />
          <View px={3}>
            <Typography align="center">{translation.t('managerial_choices_explanation')}</Typography>
          </View>
          <LazyLoading delay={300} loading="circular" ready={choices !== undefined}>
            <PlatformView style={styles.path}>
              {choiceDays.map((day) => {
                // Undefined for a day without a choice; the circle still passes the day on, and
                // the next page copes with the absence.
                const choice = choiceOf(choices, day);
                const state = dayState(day, today, choice);
                // The badge is drawn last, over circle and line, and lets touches through. The
                // last day gets no line, which relies on days counted from 1 without gaps.
                return (
                  <PlatformView key={day} style={styles.row}>
                    <ManagerialChoiceCircle
                      day={day}
                      side={day % 2 ? 'left' : 'right'}
                      state={state}
                      choice={choice}
                      onClick={() => navigation.navigate('ManagerialChoice', { day, choice })}
                    />
                    {day < choiceDays.length ? (
                      <PlatformView style={[styles.connector, { backgroundColor: connectorColor(day) }]} />
                    ) : null}
                    <PlatformView pointerEvents="none">
                      <GameWeekBadge
                        text={`${day}${translation.t('matchday_abbr')}`}
                        selected={day === today}
                        disabled={state === 'locked'}
                        completed={state === 'done'}
                      />
                    </PlatformView>
                  </PlatformView>
                );
              })}
            </PlatformView>
          </LazyLoading>
        </ScrollView>
      )}
    </MainLayout>
  );
}

/** Brings today's badge to the middle of the window, once the day and the height of what scrolls are known. */
function useScrollToday(today: number | undefined) {
  // Empty while the failure page stands in for the scroller, hence the optional call below.
  const scroller = useRef<ScrollView>(null);
  // Stays 0 until the scroller reports its content; each new height runs the effect again, so the
  // position is corrected when the path appears.
  const [height, setHeight] = useState(0);
  const windowHeight = useWindowDimensions().height;
  useEffect(() => {
    if (today === undefined) return;
    // A day past the last choice counts as the last one, so the path ends at its foot instead of
    // beyond it.
    const daysBelow = Math.max(0, LAST_CHOICE_DAY - today);
    // Measured from the foot, because the heights of the title and explanation above are not known
    // here. With two days below today it is 80, plus twice a badge and its gap of 40, plus half a
    // badge. It holds only while each row is as high as its badge.
    const below = PATH_FOOT + daysBelow * (BADGE_SIZE + GAP) + BADGE_SIZE / 2;
    scroller.current?.scrollTo({ y: height - below - windowHeight / 2, animated: false });
  }, [today, height, windowHeight]);
  return { scroller, setHeight };
}

/** In px, between the badges and below the last one. */
const GAP = 40;
/**
 * The layout and the scroll sum both read this and the gap, so they cannot drift apart.
 */
const PATH_FOOT = 80;

/**
 * The connector is 45 high against a gap of 40, so it reaches 5 px into the next row and leaves no
 * slit before the badge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  /** The circles are higher than their rows. */
  path: { gap: GAP, paddingTop: 76, paddingBottom: PATH_FOOT },
  row: { alignItems: 'center' },
  connector: { position: 'absolute', top: '100%', width: 6, height: 45 },
});
