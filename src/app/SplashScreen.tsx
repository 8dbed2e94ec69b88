import { useEffect } from 'react';
import { assets } from '@/assets';
import type { AuthPhase } from '@/auth/authPhase';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Image, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { RestoreState } from './useStart';

/** How long somebody without a sign-in sees the product's name, in ms. */
const SIGNED_OUT_PAUSE = 1500;

interface SplashScreenProps {
  /** Ends the splash. */
  animFinished: () => void;
  isUserLoggedIn: AuthPhase;
  restore: RestoreState;
  onRetry: () => void;
}

export function SplashScreen({ animFinished, isUserLoggedIn, restore, onRetry }: SplashScreenProps) {
  useEffect(() => {
    if (isUserLoggedIn === 'ready' && restore === 'done') animFinished();
    if (isUserLoggedIn !== 'ready_loggedOut') return;
    const timer = setTimeout(animFinished, SIGNED_OUT_PAUSE);
    return () => clearTimeout(timer);
  }, [animFinished, isUserLoggedIn, restore]);

  return (
    <MainLayout divider={false}>
      <View flex1 centerCenter spacing={1} px={4}>
        <View alignItems="center" spacing={1}>
          <View borderRadius={theme.borders.borderRadius.md} overflowHidden>
            <Image src={assets.logo.light.brivolo_logo} style={{ width: 90, height: 90 }} />
          </View>
          <Typography variant="h4" weight={900}>
            Brivolo
          </Typography>
        </View>
        <Typography variant="h5" weight={400} color="textSecondary" align="center">
          {translation.t('app_slogan')}
        </Typography>
        {restore === 'failed' && (
          <View alignItems="center" spacing={2} pt={4}>
            <Typography align="center">{translation.t('start_failed_text')}</Typography>
            <Button color="primary" onClick={onRetry} testID="splash-retry">
              {translation.t('retry_button_label')}
            </Button>
          </View>
        )}
      </View>
    </MainLayout>
  );
}
