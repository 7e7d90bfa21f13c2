import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import type { RouteParams } from '../core/navigation/routes';
import { useCanAccessFeature } from '../core/store/hooks';
import { USER_PEMISSION } from '../foundation/constants/permissions';
import { preloadLater } from './lazyScreen';
import { ScreenRegistry } from './ScreenRegistry';
import TabBar from './TabBar';
import TabPage from './TabPage';

const Tab = createBottomTabNavigator<RouteParams>();
const { HomePageScreen, TabShopScreen, ProfileTabScreen, ProfileScreen, FeedScreen, AccountScreen } = ScreenRegistry;

export default function CustomerTabs() {
  const ProfilesScreen = useCanAccessFeature(USER_PEMISSION.ACCESS_GENETIC_PROFILE) ? ProfileTabScreen : ProfileScreen;
  useEffect(() => preloadLater(TabShopScreen, ProfilesScreen, FeedScreen, AccountScreen), [ProfilesScreen]);

  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={(bar) => <TabBar {...bar} />}
    >
      <Tab.Screen name="TabHome" component={HomePageScreen} />
      <Tab.Screen name="TabShop" component={TabShopScreen} />
      <Tab.Screen name="TabProfiles" component={ProfilesScreen} />
      <Tab.Screen name="TabFeeds" component={FeedScreen} />
      <Tab.Screen name="TabAccount" component={AccountScreen} />
    </Tab.Navigator>
  );
}
