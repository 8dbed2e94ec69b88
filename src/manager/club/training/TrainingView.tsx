import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetBrvTraining, useGetCurrentDay } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, LazyLoading, PlatformView, Typography, theme, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useNow } from '@/platform/useNow';
import { claimRoles } from '@/players/loading/roleSources';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setLastTrainingBadge } from '@/store/slices/persisted';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { TrainedPlayers } from './TrainedPlayers';
import { TrainingRules } from './TrainingRules';
import { trainingState } from './trainingState';
import { useTraining } from './useTraining';

/** In ms: whoever stays that long has seen the page. */
const VISIT = 1000;

/** Another phone may have ended the training. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** Once a match day the manager trains his team. */
export function TrainingView({ navigation, route }: AppScreenProps<'Allenamento'>) {
  useTrackPage('/brv-training');
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const dispatch = useAppDispatch();
  useEffect(() => {
    const timer = setTimeout(() => dispatch(setLastTrainingBadge(Date.now())), VISIT);
    return () => clearTimeout(timer);
  }, [dispatch]);

  const [training, status, reread] = useGetBrvTraining(fresh);
  const [, dayStatus, rereadDay] = useGetCurrentDay();
  const currentDay = useAppSelector(({ matches }) => matches.currentDay);
  const state = trainingState(training, currentDay, useNow(currentDay?.end_current_transfer_market));
  const { complete, isBusy, problem, forgetProblem } = useTraining({
    day: currentDay?.day,
    reread,
    onCompleted: () => navigation.isFocused() && navigation.navigate('BRVTrainingResult'),
  });
  const hasFailed = status === 'rejected' || dayStatus === 'rejected';

  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundImage={assets.background.training_cover}
      backgroundImageHeight={200}
      backgroundColor="black"
    >
      <ViewHeader
        icon={assets.icons.light.training}
        iconType="image"
        title={translation.t('training_title')}
        px={2}
      />
      {hasFailed && !state ? (
        <LoadFailure onRetry={() => Promise.all([reread(), rereadDay()])} />
      ) : (
        <LazyLoading flex1 loading="circular" ready={state !== undefined}>
          <PageColumn gap={24}>
            {currentDay && state !== 'over' ? <Week day={currentDay.day} /> : null}
            {state === 'open' || state === 'completed' ? (
              <TrainedPlayers training={training} isCompleted={state === 'completed'} />
            ) : (
              <Notice isOver={state === 'over'} />
            )}
            {training?.end_date ? null : <TrainingRules />}
          </PageColumn>
          <PlatformView style={styles.foot}>
            <Button
              color="contrast"
              size="large"
              fullWidth
              disabled={state !== 'open'}
              loading={isBusy}
              onClick={complete}
              testID="complete-training"
            >
              {translation.t(training?.end_date ? 'training_completed_label' : 'complete_training_label')}
            </Button>
          </PlatformView>
        </LazyLoading>
      )}
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </MainLayout>
  );
}

function Week({ day }: { day: number }) {
  return (
    <PlatformView style={styles.week}>
      <Typography align="center">{translation.t('training_performance_this_week_text')}</Typography>
      <Typography variant="h6" align="center" color="warning">
        {`${translation.t('matchday_label').trim()} ${day}`}
      </Typography>
    </PlatformView>
  );
}

/** Why there is no training now. */
function Notice({ isOver }: { isOver: boolean }) {
  return (
    <PlatformView style={[styles.notice, isOver && styles.first]}>
      <Typography align="center">
        {translation.t(isOver ? 'training_calculation_text_end_day' : 'training_calculation_text')}
      </Typography>
      <Typography align="center" color="textSecondary">
        {translation.t('enable_notifications_in_profile')}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  week: { gap: 8, paddingTop: 16 },
  notice: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: theme.palette.background.secondary },
  first: { marginTop: 16 },
  foot: { padding: 16 },
});
