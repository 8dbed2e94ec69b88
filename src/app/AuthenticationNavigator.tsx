import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ForgotPasswordScreen } from '@/auth/signIn/ForgotPasswordScreen';
import { LoginScreen } from '@/auth/signIn/LoginScreen';
import { SignInScreen } from '@/auth/signIn/SignInScreen';
import type { SignInScreens } from '@/auth/signIn/screens';
import { useAppSelector } from '@/store/hooks';
import { OnboardingPage } from './help/OnboardingPage';
import { AppSnackbar } from './host/AppSnackbar';
import { guardedPage } from './navigation/guardedPage';
import { useFirstAccess } from './navigation/useFirstAccess';

const Stack = createNativeStackNavigator<SignInScreens & { Onboarding: undefined }>();

export function AuthenticationNavigator() {
  const isFirstAccess = useFirstAccess();
  // News that leave room for the home's tabs wait for them. A failure does not: somebody has just tapped something.
  const hasMessage = useAppSelector(({ appGeneral: { showSnackbar } }) =>
    Boolean(showSnackbar && (showSnackbar.failed || !showSnackbar.withMargin)),
  );
  if (isFirstAccess === undefined) return null;
  return (
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={guardedPage}>
        {isFirstAccess && <Stack.Screen name="Onboarding" component={OnboardingPage} />}
        <Stack.Screen name="Login" component={LoginScreen} />
        <Stack.Screen name="NewSignIn" component={SignInScreen} />
        <Stack.Screen name="ForgotPassword" component={ForgotPasswordScreen} />
      </Stack.Navigator>
      {hasMessage && <AppSnackbar hasTabs={false} />}
    </>
  );
}
