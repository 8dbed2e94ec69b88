import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ForgotPasswordScreen } from '@/auth/signIn/ForgotPasswordScreen';
import { LoginScreen } from '@/auth/signIn/LoginScreen';
import { SignInScreen } from '@/auth/signIn/SignInScreen';
import type { SignInScreens } from '@/auth/signIn/screens';
import { type TextKey, translation } from '@/i18n';
import { pageBoxOptions } from '@/platform/pageBox';
import { useAppSelector } from '@/store/hooks';
import { OnboardingPage } from './help/OnboardingPage';
import { AppSnackbar } from './host/AppSnackbar';
import { guardedPage } from './navigation/guardedPage';
import { useFirstAccess } from './navigation/useFirstAccess';

const Stack = createNativeStackNavigator<SignInScreens & { Onboarding: undefined }>();

const titled = (title: TextKey) => ({ title: translation.t(title) });

export function AuthenticationNavigator() {
  const isFirstAccess = useFirstAccess();
  // News that leave room for the home's tabs wait for them. A failure does not: somebody has just tapped something.
  const hasMessage = useAppSelector(({ appGeneral: { showSnackbar } }) =>
    Boolean(showSnackbar && (showSnackbar.failed || !showSnackbar.withMargin)),
  );
  if (isFirstAccess === undefined) return null;
  return (
    <>
      <Stack.Navigator screenOptions={{ headerShown: false, ...pageBoxOptions }} screenLayout={guardedPage}>
        {isFirstAccess && (
          <Stack.Screen
            name="Onboarding"
            component={OnboardingPage}
            options={titled('welcome_asta_cap_title')}
          />
        )}
        <Stack.Screen name="Login" component={LoginScreen} options={titled('login_to_brivolo')} />
        <Stack.Screen
          name="NewSignIn"
          component={SignInScreen}
          options={({ route }) => titled(route.params.type === 'login' ? 'login_label' : 'register_title')}
        />
        <Stack.Screen
          name="ForgotPassword"
          component={ForgotPasswordScreen}
          options={titled('forgot_password_question')}
        />
      </Stack.Navigator>
      {hasMessage && <AppSnackbar hasTabs={false} />}
    </>
  );
}
