/*
 * Lets the manager edit, clear and save the lineup until the transfer market ends. `useLineupData`
 * brings the saved lineup and the players, `useEditedLineup` keeps the changes on top of them, and
 * `useSaveLineup` sends the result. After a successful save the page moves on to the matches or to
 * the choice of a creator.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTrackPage } from '@/analytics';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { Button, Dialog, LazyLoading, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useNow } from '@/platform/useNow';
import { claimRoles } from '@/players/loading/roleSources';
import { useAppSelector } from '@/store/hooks';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { LineupFields } from './LineupFields';
import { isComplete } from './lineupPlaces';
import { SaveLineupButton } from './SaveLineupButton';
import { useEditedLineup } from './useEditedLineup';
import { useLineupData } from './useLineupData';
import { useSaveLineup } from './useSaveLineup';

/** In ms: the saved lineup is seen before the next page covers it. */
const LEAVING_PAUSE = 200;

/**
 * One object for all drawings: a new one each time would look like changed players to whatever
 * compares them by identity.
 */
const nobody = {};

/** The manager's eleven and bench for the match day. */
export function LineupView({ navigation, route }: AppScreenProps<'BRV Formazione'>) {
  useTrackPage('/brv-lineup');
  // The stable callback makes this run once per focus and not at each drawing. What `claimRoles`
  // returns serves as the cleanup when the page loses focus.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const { saved, players = nobody, isReady, isTrained, retry } = useLineupData();
  const { lineup, isChanged, base, edit } = useEditedLineup(saved, players);
  const { save, isSaving, problem, forgetProblem } = useSaveLineup();
  const [isClearing, setIsClearing] = useState(false);
  const deadline = useAppSelector(({ matches }) => matches.currentDay?.end_current_transfer_market);
  // `useNow` draws the page again when the deadline passes, so this turns true without a press.
  // The very moment of the deadline is already too late.
  const isTooLate = useNow(deadline) >= Date.parse(deadline ?? '');

  // The order matters: save, pause, then look at the focus, so that leaving during the save or the
  // pause is noticed.
  async function saveAndLeave() {
    const outcome = await save(lineup, base);
    // Without an outcome the page stays open with its edits, and `problem` can be shown in the
    // dialog.
    if (!outcome) return;
    await new Promise((resolve) => setTimeout(resolve, LEAVING_PAUSE));
    // Whoever has gone elsewhere meanwhile stays there.
    if (!navigation.isFocused()) return;
    // The answer to the save goes first, even when it is false; the route's parameter counts only
    // if the answer says nothing. `replace` takes this page off the stack, while `push` keeps it
    // underneath to come back to.
    if (outcome.isDrawn ?? route.params?.extracted) navigation.replace('Match Amici', { from: 'lineup' });
    else navigation.push('Scegli Creator', { from: 'lineup', double: true });
  }
  function clear() {
    // The formation stays, and nothing is sent until the lineup is saved.
    edit(() => ({ places: [] }));
    setIsClearing(false);
  }
  // During a save the fields and the clear button take no presses, so the lineup on screen stays
  // the one being sent. After the deadline changes no longer count as unsaved, because the button
  // that could save them is gone.
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
      customButtonAction={() => (
        <Button
          variant="text"
          color="light"
          size="small"
          disabled={!isReady || isSaving}
          onClick={() => setIsClearing(true)}
          testID="clear-formation-LV"
        >
          {translation.t('clear_button_label')}
        </Button>
      )}
    >
      <UnsavedPage isChanged={isChanged && !isSaving && !isTooLate} />
      {retry && !isReady ? (
        <LoadFailure onRetry={retry} />
      ) : (
        <LazyLoading ready={isReady} delay={300} loading="circular" flex1>
          <View scrollable flex1 pointerEvents={isSaving ? 'none' : 'auto'}>
            <LineupFields lineup={lineup} edit={edit} players={players} isTrained={isTrained} />
          </View>
          <View p={1} borderTop={`1px solid ${rgba('white', 0.4)}`}>
            <SaveLineupButton
              isTooLate={isTooLate}
              isSaving={isSaving}
              disabled={!isComplete(lineup)}
              onClick={saveAndLeave}
            />
          </View>
        </LazyLoading>
      )}
      <Dialog
        open={isClearing}
        title={translation.t('clear_all_fields_label')}
        onClose={() => setIsClearing(false)}
        closeButtonText={translation.t('no_label')}
        actionButtonText={translation.t('yes_label')}
        actionClick={clear}
        testID="clear-formation"
      >
        <Typography align="center">{translation.t('remove_all_players_text')}</Typography>
      </Dialog>
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </MainLayout>
  );
}
