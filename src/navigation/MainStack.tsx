import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RouteParams } from '../core/navigation/routes';
import AdvocateTabs from './AdvocateTabs';
import CustomerTabs from './CustomerTabs';
import { advocateScreens, customerScreens } from './stackRoutes';

const Stack = createNativeStackNavigator<RouteParams>();

interface Props {
  tabRoute: 'TabStack' | 'TabAdvocateStack';
  tabs: ComponentType;
  screens: typeof customerScreens;
}

/** What a signed-in user sees: the tabs, and every other screen over them. */
function MainStack({ tabRoute, tabs, screens }: Props) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: true }}>
      <Stack.Screen name={tabRoute} component={tabs} />
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}

export const CustomerStack = () => <MainStack tabRoute="TabStack" tabs={CustomerTabs} screens={customerScreens} />;
export const AdvocateStack = () => (
  <MainStack tabRoute="TabAdvocateStack" tabs={AdvocateTabs} screens={advocateScreens} />
);
