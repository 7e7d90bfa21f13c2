import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';
import { HasSwipe } from '../components/navBar/useNoSwipe';
import type { RouteParams } from '../core/navigation/routes';
import AdvocateTabs from './AdvocateTabs';
import CustomerTabs from './CustomerTabs';
import PageLayer from './PageLayer';
import { advocateScreens, customerScreens } from './stackRoutes';
import TabsShield from './TabsShield';

const Stack = createNativeStackNavigator<RouteParams>();

const customer = { tabRoute: 'TabStack', tabs: CustomerTabs, screens: customerScreens } as const;
const advocate = { tabRoute: 'TabAdvocateStack', tabs: AdvocateTabs, screens: advocateScreens } as const;

const layout = ({ options, children }: PropsWithChildren<{ options: NativeStackNavigationOptions }>) => (
  <HasSwipe value={options.gestureEnabled === true}>
    <PageLayer>{children}</PageLayer>
  </HasSwipe>
);

const tabsLayout = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <TabsShield />
  </>
);

/**
 * What a signed-in user sees: the tabs, and every other screen over them. Only a swipe from the edge leads back: newer
 * iPhones would take one anywhere, also one meant for tabs, a row or a chart.
 */
export default function MainStack({ route }: { route: { name: 'CustomerStack' | 'AdvocateStack' } }) {
  const { tabRoute, tabs, screens } = route.name === 'AdvocateStack' ? advocate : customer;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: true, fullScreenGestureEnabled: false }}>
      <Stack.Screen name={tabRoute} component={tabs} layout={tabsLayout} />
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} layout={layout} />
      ))}
    </Stack.Navigator>
  );
}
