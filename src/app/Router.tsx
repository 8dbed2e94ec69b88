import { DefaultTheme, type DocumentTitleOptions, NavigationContainer } from '@react-navigation/native';
import { getAuthPhase, updateAuthState, useAuthPhase } from '@/auth/authPhase';
import { navigationRef } from '@/navigation';
import { browserHistory } from '@/platform/browserHistory';
import { PlayerWrapper } from '@/players/loading/PlayerWrapper';
import { AppNavigator } from './AppNavigator';
import { AuthenticationNavigator } from './AuthenticationNavigator';
import { GeneralWrapper } from './host/GeneralWrapper';
import { SplashScreen } from './SplashScreen';
import { useStart } from './useStart';

/** The root's background shows behind every screen. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

const PRODUCT = 'Brivolo';

/** A tab's own name is what the person reads in its bar. */
const documentTitle: DocumentTitleOptions = {
  formatter: (options, route) => (route ? `${options?.title ?? route.name} – ${PRODUCT}` : PRODUCT),
};

export function Router() {
  const phase = useAuthPhase();
  const { restore, retry } = useStart();
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={browserHistory}
      theme={theme}
      documentTitle={documentTitle}
    >
      {(phase === 'ready' || phase === 'ready_loggedOut') && (
        <SplashScreen animFinished={animFinished} isUserLoggedIn={phase} restore={restore} onRetry={retry} />
      )}
      {phase === 'loggedIn' && (
        <>
          <AppNavigator />
          <GeneralWrapper />
        </>
      )}
      {phase === 'loggedOut' && <AuthenticationNavigator />}
      <PlayerWrapper />
    </NavigationContainer>
  );
}

/** Ends the splash from whatever phase the app is in by then. */
function animFinished() {
  const phase = getAuthPhase();
  if (phase === 'ready') updateAuthState('loggedIn');
  if (phase === 'ready_loggedOut') updateAuthState('loggedOut');
}
