/*
 * Chooses between a countdown and the pairing itself, depending on whether the release time in the
 * store has passed. Whichever is shown, it first sees to it that the store holds a selection of
 * clubs to work on.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CountDown, LazyLoading, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import { setGoalkeeperSelection } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { GoalkeeperPairing } from './GoalkeeperPairing';
import { PageTitle } from './PageTitle';
import { firstSelection } from './selection';
import { useIsReleased } from './useIsReleased';

/** In ms. */
const SETTLING_TIME = 300;

/** Counts down to the feature's release, and then opens it. */
export function GoalKeeperStrategy() {
  // Undefined until it is known; the countdown is held back by the loading sign until then.
  const release = useAppSelector(({ appGeneral }) => appGeneral.goalkeeperRelease);
  const isReleased = useIsReleased(release);

  // Runs once, on mounting, and reads the store directly instead of subscribing to it. A selection
  // that already has rows is kept; only a missing or empty one is replaced by firstSelection.
  useEffect(() => {
    const { goalkeeperSelection } = store.getState().persisted;
    if (!goalkeeperSelection?.length) store.dispatch(setGoalkeeperSelection(firstSelection));
  }, []);

  if (isReleased) return <GoalkeeperPairing />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PageTitle />
      <LazyLoading ready={release !== undefined} delay={SETTLING_TIME} loading="circular">
        <View centerCenter spacing={1} px={2} py={4}>
          <Typography align="center">{translation.t('goalkeeper_release_not_available')}</Typography>
          <CountDown deadline={release} />
        </View>
      </LazyLoading>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
