/*
 * Draws the team that is being put together and keeps none of its state: rows, formation, problem
 * and saving arrive in `creation`, and presses go back through its functions. `Places` gives the
 * pitch and the bench the same rows and the same press handler. The confirm button and the dialogs
 * stand outside the loading area. The formation select sits in the header above the pitch, and the
 * rules open through the store.
 */
import { useTrackPage } from '@/analytics';
import { UsernameModal } from '@/auth/UsernameModal';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, LazyLoading, rgba, Typography, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { CREATION_MODE } from '@/lineup/card/cardModes';
import { WIDEST_PITCH } from '@/lineup/pitch/chipSizes';
import { Formazione } from '@/lineup/pitch/Formazione';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { setShowRules } from '@/store/slices/matches';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { Bench } from '../lineup/Bench';
import { CreateTeamHeader } from './CreateTeamHeader';
import type { TeamCreation } from './useTeamCreation';

interface CreateBRVTeamViewProps {
  /**
   * Passed in instead of created here, because the page around the view reads the same object for
   * its header and, in the onboarding, for its button.
   */
  creation: TeamCreation;
  /** The page around the view has a button of its own. */
  hideConfirmButton?: boolean;
}

/** A manager chooses the 25 players of his team. */
export function CreateBRVTeamView({ creation, hideConfirmButton = false }: CreateBRVTeamViewProps) {
  useTrackPage('/brv-crea-team');
  // Empty both without a user and without a name. It then makes `confirm` receive false and keeps
  // `showError` off in the name dialog.
  const username = useAppSelector(selectCurrentUser)?.username ?? '';
  const { isReady, retry, canConfirm, isSaving, isSaved, problem, naming } = creation;
  // A `retry` function takes the place of the whole view, button and dialogs included. The check
  // follows the hooks, which must run on every render.
  if (retry) return <LoadFailure onRetry={retry} />;
  // `isSaved` disables the button on its own, even where `canConfirm` still holds.
  return (
    <View flex1>
      <LazyLoading ready={isReady} delay={300} loading="circular" flex1>
        <Places {...creation} />
      </LazyLoading>
      {hideConfirmButton ? null : (
        <View borderTop={`solid 1px ${rgba('white', 0.4)}`} p={2}>
          <Button
            size="large"
            color="contrast"
            endIcon="check"
            fullWidth
            loading={isSaving}
            disabled={!canConfirm || isSaved}
            onClick={() => creation.confirm(username !== '')}
            testID="confirm-roster"
          >
            {translation.t('confirm_roster_btn')}
          </Button>
        </View>
      )}
      <ProblemDialog problem={problem} onClose={creation.forgetProblem} />
      <UsernameModal {...naming} initialUsername={username} showError={username !== ''} testID="manager" />
    </View>
  );
}

function Places({ formation, rows, pressPlace, chooseFormation }: TeamCreation) {
  // Undefined as long as the store has nothing for the current season; pitch and bench both
  // receive it as it is.
  const minMax = useAppSelector(({ player }) => player.min_max?.[appConfig.currentSeason]);
  // The chips are positioned absolutely, so they share a box with the pitch alone. With the bench
  // in the same box, their distance from the bottom would count from the end of the bench.
  return (
    <View scrollable flex1>
      <View p={1} pb={4} spacing={1}>
        <CreateTeamHeader formation={formation} onChangeFormation={(_, chosen) => chooseFormation(chosen)} />
        <View fullWidth maxWidth={WIDEST_PITCH} style={{ alignSelf: 'center' }}>
          <Formazione
            type="new"
            mode="manager"
            managerMode={CREATION_MODE}
            empty
            showModulo={false}
            moduloDefault={formation}
            players={rows}
            minMax={minMax}
            onPlayerClicked={pressPlace}
          />
          <BonusChips />
        </View>
        <Bench
          type={CREATION_MODE}
          formation={formation}
          selectedPlayers={rows}
          minMax={minMax}
          onPlayerClicked={pressPlace}
        />
      </View>
    </View>
  );
}

const { rolesDark } = theme.specific;
/**
 * `as const` keeps the labels as exact keys; otherwise their type would widen to any string.
 */
const chips = [
  { label: 'defender_mod_rating_label', color: rolesDark.D },
  { label: 'keeper_rating_label', color: rolesDark.P },
] as const;

/** What a strong defence brings; the rules tell how much. */
function BonusChips() {
  // Setting the flag is enough: `GameWrapper` reads `showRules` and draws the dialog, so this view
  // needs none of its own.
  const dispatch = useAppDispatch();
  return (
    <View
      spacing={0.5}
      clickable
      onClick={() => dispatch(setShowRules(true))}
      role="button"
      testID="team-bonuses"
      style={{ position: 'absolute', bottom: 40, right: 10 }}
    >
      {chips.map(({ label, color }) => (
        <View key={label} borderRadius={3} px={1} py={0.5} centerCenter backgroundColor={color}>
          <Typography variant="h8" fontSize={10}>
            {translation.t(label)}
          </Typography>
        </View>
      ))}
    </View>
  );
}
