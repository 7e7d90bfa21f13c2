import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { reportRoute } from '../core/navigation/reportRoute';
import type { RouteParams } from '../core/navigation/routes';
import { useAppSelector, useCanAccessFeature } from '../core/store/hooks';
import { USER_PEMISSION } from '../foundation/constants/permissions';
import { preloadLater } from './lazyScreen';
import { ScreenRegistry } from './ScreenRegistry';
import ShopAhead from './ShopAhead';
import { sharedAliases } from './stackRoutes';
import TabBar from './TabBar';
import TabPage from './TabPage';

const Tab = createBottomTabNavigator<RouteParams>();
const { HomePageScreen, TabShopScreen, ProfileTabScreen, ProfileScreen, FeedScreen, AccountScreen } = ScreenRegistry;

/** Whoever looks at the shop opens a product next. */
const shopListeners = { focus: () => void preloadLater(ScreenRegistry.ProductDetail) };

export default function CustomerTabs() {
  const generic = useCanAccessFeature(USER_PEMISSION.ACCESS_GENETIC_PROFILE);
  const ProfilesScreen = generic ? ProfileTabScreen : ProfileScreen;
  useEffect(() => preloadLater(TabShopScreen, ProfilesScreen, FeedScreen, AccountScreen), [ProfilesScreen]);

  // The home page begins with the latest reports
  const latest = useAppSelector(({ reports }) => reports.testReports.results.find(({ has_issued }) => has_issued));
  const { type = 0, score_mapper_id: product = 0 } = latest?.service ?? {};
  const route = latest && reportRoute(type, product, { generic });
  useEffect(
    () => route && preloadLater(ScreenRegistry[route === 'NewReportDetailScreen' ? sharedAliases[route] : route]),
    [route],
  );

  return (
    <>
      <ShopAhead />
      <Tab.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <TabPage>{children}</TabPage>}
        tabBar={(bar) => <TabBar {...bar} />}
      >
        <Tab.Screen name="TabHome" component={HomePageScreen} />
        <Tab.Screen name="TabShop" component={TabShopScreen} listeners={shopListeners} />
        <Tab.Screen name="TabProfiles" component={ProfilesScreen} />
        <Tab.Screen name="TabFeeds" component={FeedScreen} />
        <Tab.Screen name="TabAccount" component={AccountScreen} />
      </Tab.Navigator>
    </>
  );
}
