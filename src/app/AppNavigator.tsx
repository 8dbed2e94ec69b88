import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { HomeSkeleton } from './HomeSkeleton';

/** The signed-in screens by the names under which links and notifications open them. */
export type AppScreens = {
  HomeSkeleton: undefined;
};

const Stack = createNativeStackNavigator<AppScreens>();

export function AppNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HomeSkeleton" component={HomeSkeleton} />
    </Stack.Navigator>
  );
}
