/*
 * Steps through the players of a training. Two numbers drive the page: position says whose turn it
 * is, and revealed which position was last shown to its end. While there is a player, the button
 * waits until the two agree; then it moves on, or goes back after the last one. Without a player,
 * the status of the request decides between a spinner, a failure that can be retried and a plain
 * text.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBrvTraining } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, CircularProgress, PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { Reveal } from './Reveal';
import { trainingSentence } from './trainingSentence';

/** Shows who has trained well and who has not, one player after the other. */
export function BRVTrainingResult({ navigation }: AppScreenProps<'BRVTrainingResult'>) {
  // The callback must stay the same between renders, or the effect would run again on each of them
  // while the page has focus. What claimRoles returns is handed on as the clean-up.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const [training, status, reread] = useGetBrvTraining();
  const { bottom } = useSafeAreaInsets();
  const [position, setPosition] = useState(0);
  /** The position whose player is seen with all that there is to say. */
  const [revealed, setRevealed] = useState<number>();

  const players = training?.brv_training_players ?? [];
  const trained = players[position];
  // Holds for an empty list too, as 0 >= -1: the button then closes the page.
  const isLast = position >= players.length - 1;
  // A player at hand outranks the status, so a request that is pending again does not replace him
  // with a spinner.
  const isLoading = !trained && status === 'pending';
  // Nothing has to reset revealed: after a step from 0 to 1 it is still 0, which disables the
  // button until the next Reveal reports.
  function moveOn() {
    if (!isLast) setPosition(position + 1);
    // A second tap would leave the page below as well.
    else if (navigation.isFocused()) navigation.goBack();
  }
  // The position in the key gives each step a newly mounted Reveal, even if the same player came
  // twice in a row. Without that, the fades and the delay would not start over.
  return (
    <MainLayout
      backgroundImage={assets.background.training_bakground}
      backgroundColor={null}
      divider={false}
      withoutBottomSafeArea
    >
      <PlatformView style={styles.body}>
        {trained ? (
          <Reveal
            key={`${position}/${trained.player_id}`}
            trained={trained}
            sentence={trainingSentence(training?.id, trained)}
            onRevealed={() => setRevealed(position)}
          />
        ) : null}
        {isLoading ? <CircularProgress /> : null}
        {!trained && status === 'rejected' ? <LoadFailure onRetry={reread} /> : null}
        {!trained && status === 'fulfilled' ? (
          <Typography align="center">{translation.t('train_players_randomly_text')}</Typography>
        ) : null}
      </PlatformView>
      <PlatformView style={{ padding: 16, paddingBottom: 16 + bottom }}>
        <Button
          color="light"
          size="large"
          fullWidth
          disabled={trained !== undefined && revealed !== position}
          onClick={moveOn}
          testID="training-next"
        >
          {translation.t(isLast ? 'close_button' : 'next_label')}
        </Button>
      </PlatformView>
    </MainLayout>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center' },
});
