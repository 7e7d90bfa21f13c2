import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { RouteParams } from '../core/navigation/routes';
import { preloadLater } from './lazyScreen';
import PageLayer from './PageLayer';
import { ScreenRegistry } from './ScreenRegistry';
import { SignedInStack } from './SignedInStack';

const Stack = createNativeStackNavigator<RouteParams>();
const { LoginView, OTPScreen, SelectCountryStack } = ScreenRegistry;

export default function AuthStack() {
  useEffect(() => preloadLater(OTPScreen, SignedInStack), []);

  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, gestureEnabled: true, fullScreenGestureEnabled: false }}
      screenLayout={({ children }) => <PageLayer>{children}</PageLayer>}
    >
      <Stack.Screen name="LoginView" component={LoginView} />
      <Stack.Screen name="OTPScreen" component={OTPScreen} />
      <Stack.Screen name="SelectCountryScreen" component={SelectCountryStack} />
    </Stack.Navigator>
  );
}
