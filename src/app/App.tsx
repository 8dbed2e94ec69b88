import { useFonts } from 'expo-font';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { identityConfig } from '@/auth/identityConfig';
import { Guard } from '@/components/layout/Guard';
import { PlatformView, ResProvider, TapGuard } from '@/components/MD';
import { fonts } from '@/platform/fonts';
import { identityClient } from '@/platform/identityClient';
import { startPersistence, store } from '@/store/store';
import { BrokenApp } from './BrokenApp';
import { Router } from './Router';
import { CodePushManager } from './updates';
import { urlOpener } from './urlOpener';
import { useAppLinks } from './useAppLinks';

const SCHEME = 'brivolo://';

identityClient.configure({
  ...identityConfig,
  oauth: { ...identityConfig.oauth, redirectSignIn: SCHEME, redirectSignOut: SCHEME, urlOpener },
});

export function App() {
  return (
    <>
      <Guard name="The app" fallback={(retry) => <BrokenApp onRetry={retry} />}>
        <Root />
      </Guard>
      {/* Newer code may repair what is broken. */}
      <Guard name="The update manager" fallback={() => null}>
        <CodePushManager />
      </Guard>
    </>
  );
}

function Root() {
  useAppLinks();
  useFonts(fonts);
  return (
    <Provider store={store}>
      <PersistGate persistor={startPersistence()}>
        <ResProvider value="dark">
          <GestureHandlerRootView style={styles.fill}>
            <SafeAreaProvider>
              <PlatformView style={styles.background}>
                <StatusBar style="light" />
                <Router />
                <TapGuard />
              </PlatformView>
            </SafeAreaProvider>
          </GestureHandlerRootView>
        </ResProvider>
      </PersistGate>
    </Provider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { width: '100%', height: '100%', backgroundColor: '#15095F' },
});
