import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** The sign-in stack. */
export type SignInScreens = {
  Login: undefined;
  NewSignIn: { type: 'login' | 'registration' };
  ForgotPassword: undefined;
};

export type SignInScreenProps<Name extends keyof SignInScreens> = NativeStackScreenProps<SignInScreens, Name>;
