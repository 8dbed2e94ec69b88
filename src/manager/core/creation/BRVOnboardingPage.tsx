/*
 * Leads a new manager through the introduction pages to a last one, where he puts his team
 * together. One button serves them all: it moves on to the next page, and on the last one it asks
 * for the team's creation. `useTeamCreation` is called here, so the credits in the header, the
 * last page and the button share one state. A request to create waits for a short delay, after
 * which `canCreate` is looked at once more.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { mixpanel_events, trackEvent, useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { usePager } from '@/components/layout/usePager';
import {
  Button,
  CircularProgress,
  PlatformView,
  rgba,
  Stepper,
  Typography,
  theme,
  View,
} from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { ScrollView } from '@/platform/scrollers';
import { claimRoles } from '@/players/loading/roleSources';
import { CreditsLeft } from '../../shared/CreditsLeft';
import { CreateBRVTeamView } from './CreateBRVTeamView';
import { Introduction } from './Introduction';
import { introductionPages } from './onboardingPages';
import { useCreationClosed } from './useCreationClosed';
import { useReturnToHome } from './useReturnToHome';
import { useTeamCreation } from './useTeamCreation';

/** In ms: whoever takes a player out right after the press has thought better of it. */
const SECOND_THOUGHTS = 500;

/** Tells a new manager what awaits him, and has him put his team together. */
export function BRVOnboardingPage({ navigation, route }: AppScreenProps<'Iniziamo BRV'>) {
  useTrackPage('/onboarding-brv');
  // `useCallback` keeps the effect the same between renders, so roles are claimed once per focus
  // and not on every render. What `claimRoles` returns serves as the cleanup when focus is lost.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  useReturnToHome(navigation);
  const { page, showPage, width, scroller, scrollerProps } = usePager();
  const isClosed = useCreationClosed();
  const creation = useTeamCreation();
  // Pages count from 0 and the team's page follows the introductions: with five of them it is page
  // 5.
  const isLast = page === introductionPages.length;
  const canCreate = isLast && !isClosed && creation.canConfirm;
  const create = useDelayedCreation(canCreate, () => {
    creation.confirm(false);
    trackEvent(mixpanel_events.gioco_conferma_rosa);
  });

  function goOn() {
    // Starts the delay and nothing more; the team is confirmed when `decide` finds it still
    // possible.
    if (isLast) return create();
    trackEvent(mixpanel_events.gioco_onboarding_next, { page });
    showPage(page + 1);
  }
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
      customButtonAction={
        isLast && creation.isReady ? () => <CreditsLeft credits={creation.credits} /> : undefined
      }
    >
      <Stepper
        numSteps={introductionPages.length + 1}
        currentStep={page}
        title={translation.t(introductionPages[page]?.step ?? 'create_team_btn')}
      />
      <ScrollView ref={scroller} {...scrollerProps}>
        {introductionPages.map((introduction) => (
          <PlatformView key={introduction.step} style={{ width, height: '100%' }}>
            <Introduction {...introduction} />
          </PlatformView>
        ))}
        <PlatformView style={{ width, height: '100%' }}>
          <LastPage isOpen={isLast} isClosed={isClosed} creation={creation} />
        </PlatformView>
      </ScrollView>
      <View borderTop={`solid 1px ${rgba('white', 0.4)}`} p={2}>
        <Button
          color="white"
          size="large"
          fullWidth
          loading={isLast && creation.isSaving}
          disabled={isLast && !canCreate}
          onClick={goOn}
          testID="manager-onboarding-forward"
        >
          {translation.t(isLast ? 'create_team_btn' : 'continue_btn')}
        </Button>
      </View>
    </MainLayout>
  );
}

interface LastPageProps {
  /** The person has come to it: until then nothing of it is drawn. */
  isOpen: boolean;
  isClosed: boolean;
  creation: ReturnType<typeof useTeamCreation>;
}

function LastPage({ isOpen, isClosed, creation }: LastPageProps) {
  // The pager mounts every page from the start. Without this check the whole team view would be
  // built, and its `useTrackPage` called, while the first introduction is still being read.
  if (!isOpen) {
    return (
      <View flex1 centerCenter>
        <CircularProgress />
      </View>
    );
  }
  // The button below the pager confirms the team, so the view leaves out its own.
  if (!isClosed) return <CreateBRVTeamView creation={creation} hideConfirmButton />;
  return (
    <View flex1 centerCenter spacing={1} px={3}>
      <Typography variant="h6" align="center">
        {translation.t('create_team_end_day_title')}
      </Typography>
      <Typography color="textSecondary" align="center">
        {translation.t('create_team_end_day_message')}
      </Typography>
    </View>
  );
}

/** What is asked for comes about if it is still possible a moment later; leaving the page calls it off. */
function useDelayedCreation(isPossible: boolean, act: () => void): () => void {
  const [isAsked, setAsked] = useState(false);
  // An effect event reads `isPossible` and `act` from the latest render. A plain closure in the
  // timer would keep the values from the time of the press and miss a player taken out since.
  const decide = useEffectEvent(() => {
    // Reset in either case, so that a refused attempt can be followed by a new press.
    setAsked(false);
    if (isPossible) act();
  });
  // Depends on `isAsked` alone, so renders during the wait do not start the timer afresh. The
  // cleanup stops it when the page is unmounted.
  useEffect(() => {
    if (!isAsked) return;
    const timer = setTimeout(() => decide(), SECOND_THOUGHTS);
    return () => clearTimeout(timer);
  }, [isAsked]);
  // A second press during the wait sets the same value and changes nothing, so a double press
  // leads to one creation.
  return () => setAsked(true);
}
