import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteParams } from '../core/navigation/routes';
import { ScreenRegistry } from './ScreenRegistry';

const Stack = createNativeStackNavigator<RouteParams>();

export default function AuthStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: true }}>
      <Stack.Screen name="LoginView" component={ScreenRegistry.LoginView} />
      <Stack.Screen name="OTPScreen" component={ScreenRegistry.OTPScreen} />
      <Stack.Screen name="SelectCountryScreen" component={ScreenRegistry.SelectCountryStack} />
    </Stack.Navigator>
  );
}
