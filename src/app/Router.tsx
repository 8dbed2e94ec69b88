import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { getAuthPhase, updateAuthState, useAuthPhase } from '@/auth/authPhase';
import { AppNavigator } from './AppNavigator';
import { AuthenticationNavigator } from './AuthenticationNavigator';
import { SplashScreen } from './SplashScreen';
import { useStart } from './useStart';

/** The root's background shows behind every screen. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

export function Router() {
  const phase = useAuthPhase();
  const { restore, retry } = useStart();
  return (
    <NavigationContainer theme={theme} documentTitle={{ formatter: () => 'Brivolo' }}>
      {(phase === 'ready' || phase === 'ready_loggedOut') && (
        <SplashScreen animFinished={animFinished} isUserLoggedIn={phase} restore={restore} onRetry={retry} />
      )}
      {phase === 'loggedIn' && <AppNavigator />}
      {phase === 'loggedOut' && <AuthenticationNavigator />}
    </NavigationContainer>
  );
}

/** Ends the splash from whatever phase the app is in by then. */
function animFinished() {
  const phase = getAuthPhase();
  if (phase === 'ready') updateAuthState('loggedIn');
  if (phase === 'ready_loggedOut') updateAuthState('loggedOut');
}
