/*
 * Loads the manager's training and the current match day, derives one state from these two and the
 * clock, and lays out the page by it. TrainingView looks after the visit and the loading, while
 * Training gets both replies through Loaded and offers the button that ends the training. The
 * reread taken from the query is passed down to useTraining, and a completed training leads on to
 * the result page.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useTrackPage } from '@/analytics';
import type { BRVTrainingSession } from '@/api/game/development';
import { useGetBrvTraining } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, PlatformView, Typography, theme, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useNow } from '@/platform/useNow';
import { claimRoles } from '@/players/loading/roleSources';
import { useAppDispatch } from '@/store/hooks';
import type { GameDay } from '@/store/records/matches';
import { setLastTrainingBadge } from '@/store/slices/persisted';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { useCurrentDay } from '../../shared/useCurrentDay';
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
  // useFocusEffect runs its effect again whenever the callback changes, so the callback has to
  // stay the same between renders; otherwise the roles would be claimed anew on each render. What
  // claimRoles returns serves as the cleanup when the page loses focus.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const dispatch = useAppDispatch();
  // Unmounting within the second clears the timer, and the badge date stays as it was: a visit of
  // 400 ms does not count, one of 1200 ms does.
  useEffect(() => {
    const timer = setTimeout(() => dispatch(setLastTrainingBadge(Date.now())), VISIT);
    return () => clearTimeout(timer);
  }, [dispatch]);

  const load = useGetBrvTraining(fresh);
  // Only the third item, the call that loads again, is needed by itself; Loaded takes the whole
  // tuple.
  const [, , reread] = load;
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
      <Loaded of={[load, useCurrentDay()]} flex1>
        {(training, currentDay) => <Training training={training} currentDay={currentDay} reread={reread} />}
      </Loaded>
    </MainLayout>
  );
}

interface TrainingProps {
  /**
   * Null for a manager without a record, who can still be offered the training: trainingState
   * answers 'open' for him before the deadline.
   */
  training: BRVTrainingSession | null;
  currentDay: GameDay;
  reread: () => PromiseLike<unknown>;
}

function Training({ training, currentDay, reread }: TrainingProps) {
  const navigation = useNavigation();
  // The deadline matters to the clock as well, because passing it moves the state from 'open' to
  // 'closed' or, on the last match day, to 'over'.
  const state = trainingState(training, currentDay, useNow(currentDay.end_current_transfer_market));
  const { complete, isBusy, problem, forgetProblem } = useTraining({
    day: currentDay.day,
    reread,
    // The request may finish after the manager has gone to another page, and he is not to be
    // pulled away from it.
    onCompleted: () => navigation.isFocused() && navigation.navigate('BRVTrainingResult'),
  });
  // The state and end_date are asked separately. The week and the players follow the state, the
  // rules and the button's label follow end_date. An ended training after the season gives 'over',
  // so the notice appears without the rules, above a disabled button that says completed.
  return (
    <>
      <PageColumn gap={24}>
        {state === 'over' ? null : <Week day={currentDay.day} />}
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
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </>
  );
}

/**
 * The label is trimmed so that one ending in a space does not double the space before the number.
 */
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

/**
 * The style "first" stands in for the week's top padding of 16 when the state is 'over' and the
 * notice opens the column.
 */
const styles = StyleSheet.create({
  week: { gap: 8, paddingTop: 16 },
  notice: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: theme.palette.background.secondary },
  first: { marginTop: 16 },
  foot: { padding: 16 },
});
