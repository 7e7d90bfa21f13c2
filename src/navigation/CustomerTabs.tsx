import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { RouteParams } from '../core/navigation/routes';
import { useCanAccessFeature } from '../core/store/hooks';
import { USER_PEMISSION } from '../foundation/constants/permissions';
import { ScreenRegistry } from './ScreenRegistry';
import TabBar from './TabBar';

const Tab = createBottomTabNavigator<RouteParams>();

export default function CustomerTabs() {
  const showsGeneticProfile = useCanAccessFeature(USER_PEMISSION.ACCESS_GENETIC_PROFILE);
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(bar) => <TabBar {...bar} />}>
      <Tab.Screen name="TabHome" component={ScreenRegistry.HomePageScreen} />
      <Tab.Screen name="TabShop" component={ScreenRegistry.TabShopScreen} />
      <Tab.Screen
        name="TabProfiles"
        component={showsGeneticProfile ? ScreenRegistry.ProfileTabScreen : ScreenRegistry.ProfileScreen}
      />
      <Tab.Screen name="TabFeeds" component={ScreenRegistry.FeedScreen} />
      <Tab.Screen name="TabAccount" component={ScreenRegistry.AccountScreen} />
    </Tab.Navigator>
  );
}
