import { useEffect, useState } from 'react';
import { assets } from '@/assets';
import type { AuthPhase } from '@/auth/authPhase';
import { LostEdits } from '@/auth/profile/LostEdits';
import { signOutWithEdits } from '@/auth/signOut';
import type { RestoreState } from '@/auth/useSignInRestore';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, CircularProgress, Image, LazyLoading, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { usePrefetchedData } from './splash/usePrefetchedData';
import { useStartData } from './splash/useStartData';

/** How long somebody without a sign-in sees the product's name, in ms. */
const SIGNED_OUT_PAUSE = 1500;
/** After it the app shows that it is still at work. In ms. */
const PATIENCE = 2000;

interface SplashScreenProps {
  /** Ends the splash. */
  animFinished: () => void;
  isUserLoggedIn: AuthPhase;
  restore: RestoreState;
  onRetry: () => void;
}

export function SplashScreen({ animFinished, isUserLoggedIn, restore, onRetry }: SplashScreenProps) {
  // Without a bearer the services would refuse.
  const hasBearer = useAppSelector(({ auth }) => auth.token !== null);
  const isSignedIn = isUserLoggedIn === 'ready' && hasBearer;
  usePrefetchedData(isSignedIn);
  const isLoaded = useStartData(isSignedIn);

  useEffect(() => {
    if (isUserLoggedIn === 'ready' && restore === 'done' && isLoaded) animFinished();
  }, [animFinished, isUserLoggedIn, restore, isLoaded]);

  useEffect(() => {
    if (isUserLoggedIn !== 'ready_loggedOut') return;
    const timer = setTimeout(animFinished, SIGNED_OUT_PAUSE);
    return () => clearTimeout(timer);
  }, [animFinished, isUserLoggedIn]);

  return (
    <MainLayout divider={false}>
      <View flex1 centerCenter spacing={1} px={4}>
        <View alignItems="center" spacing={1}>
          <View borderRadius={theme.borders.borderRadius.md} overflowHidden>
            <Image src={assets.logo.light.brivolo_logo} height={90} />
          </View>
          <Typography variant="h4" weight={900}>
            Brivolo
          </Typography>
        </View>
        <Typography variant="h5" weight={400} color="textSecondary" align="center">
          {translation.t('app_slogan')}
        </Typography>
        {restore === 'failed' || restore === 'refused' ? (
          <View pt={4} spacing={1} alignItems="center">
            <LoadFailure
              text={restore === 'refused' ? translation.t('log_out_first_text') : undefined}
              onRetry={onRetry}
            />
            <SignOutButton />
          </View>
        ) : (
          <View centerCenter minHeight={60}>
            <LazyLoading ready delay={PATIENCE}>
              <CircularProgress size="large" />
            </LazyLoading>
          </View>
        )}
      </View>
    </MainLayout>
  );
}

/** Who is refused for good would otherwise never come to the sign-in pages. */
function SignOutButton() {
  const [busy, setBusy] = useState(false);
  async function leave() {
    setBusy(true);
    await signOutWithEdits();
    setBusy(false);
  }
  return (
    <>
      <LostEdits />
      <Button variant="text" color="light" loading={busy} onClick={leave} testID="splash-logout">
        {translation.t('logout_label')}
      </Button>
    </>
  );
}
