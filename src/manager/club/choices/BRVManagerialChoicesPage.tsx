import { StyleSheet } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetBrvChoiceUser } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, PlatformView, rgba, Typography, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { choiceDays, choiceOf, dayState } from './choiceDays';
import { DARK, GameWeekBadge } from './GameWeekBadge';
import { ManagerialChoiceCircle } from './ManagerialChoiceCircle';

/** Another phone may have chosen meanwhile. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** The season as a path: a choice waits for the manager at each match day. */
export function BRVManagerialChoicesPage({ navigation }: AppScreenProps<'ManagerialChoices'>) {
  useTrackPage('/brv-managerial-choices');
  const [choices, status, reread] = useGetBrvChoiceUser(fresh);
  const today = useAppSelector(({ matches }) => matches.currentDay?.day);

  const { success, contrast } = theme.palette;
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
        <View flex1 scrollable>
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
                const choice = choiceOf(choices, day);
                const state = dayState(day, today, choice);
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
        </View>
      )}
    </MainLayout>
  );
}

const styles = StyleSheet.create({
  /** The circles are higher than their rows. */
  path: { gap: 40, paddingTop: 76, paddingBottom: 80 },
  row: { alignItems: 'center' },
  connector: { position: 'absolute', top: '100%', width: 6, height: 45 },
});
