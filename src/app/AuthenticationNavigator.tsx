import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LoginScreen } from '@/auth/LoginScreen';

export type AuthenticationScreens = {
  Login: undefined;
};

const Stack = createNativeStackNavigator<AuthenticationScreens>();

export function AuthenticationNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Login" component={LoginScreen} />
    </Stack.Navigator>
  );
}
