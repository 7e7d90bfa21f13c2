import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { hasOwnBusiness } from '../core/advocate/access';
import type { RouteParams } from '../core/navigation/routes';
import { useAppSelector } from '../core/store/hooks';
import { preloadLater } from './lazyScreen';
import { ScreenRegistry } from './ScreenRegistry';
import TabBar from './TabBar';
import TabPage from './TabPage';

const Tab = createBottomTabNavigator<RouteParams>();
const { ShopAdvocateScreen, FeedScreen, CreateLeadScreen, DashboardAdvocate, AccountAdvocate } = ScreenRegistry;

export default function AdvocateTabs() {
  const hasCreateLead = useAppSelector(hasOwnBusiness);
  useEffect(() => preloadLater(FeedScreen, CreateLeadScreen, DashboardAdvocate, AccountAdvocate), []);

  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={(bar) => <TabBar {...bar} />}
    >
      <Tab.Screen name="TabShopAdvocate" component={ShopAdvocateScreen} />
      <Tab.Screen name="NotificationAdvocate" component={FeedScreen} />
      {hasCreateLead && (
        <Tab.Screen name="TabCreateLeadAdvocate" component={CreateLeadScreen} initialParams={{ fromShop: true }} />
      )}
      <Tab.Screen name="TabDashboardAdvocate" component={DashboardAdvocate} />
      <Tab.Screen name="TabAccountAdvocate" component={AccountAdvocate} />
    </Tab.Navigator>
  );
}
