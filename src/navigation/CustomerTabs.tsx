import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { fetchNotifications } from '../core/content/loads';
import type { RouteParams } from '../core/navigation/routes';
import { useAppSelector, useCanAccessFeature } from '../core/store/hooks';
import { whenCalm } from '../foundation/calm';
import { USER_PEMISSION } from '../foundation/constants/permissions';
import { isHomeReady } from '../home/homePage/conditions';
import { type LazyScreen, preloadLater } from './lazyScreen';
import ReportAhead from './ReportAhead';
import { ScreenRegistry } from './ScreenRegistry';
import ShopAhead from './ShopAhead';
import TabBar from './TabBar';
import TabPage from './TabPage';
import { useTabsAhead } from './useTabsAhead';

const Tab = createBottomTabNavigator<RouteParams>();
const { HomePageScreen, TabShopScreen, ProfileTabScreen, ProfileScreen, FeedScreen, AccountScreen } = ScreenRegistry;

const tabsAhead = [TabShopScreen, AccountScreen, FeedScreen];

/** Whoever looks at the shop opens a product next. */
const shopListeners = { focus: () => void preloadLater(ScreenRegistry.ProductDetail) };

export default function CustomerTabs() {
  const isNewHome = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_HOMEPAGE);
  const isGeneric = useCanAccessFeature(USER_PEMISSION.ACCESS_GENETIC_PROFILE);
  const ProfilesScreen = isGeneric ? ProfileTabScreen : ProfileScreen;
  const isReady = useAppSelector(isHomeReady);
  const drawn = useTabsAhead(tabsAhead, isReady);
  const untilDrawn = (screen: LazyScreen) => ({ lazy: tabsAhead.indexOf(screen) >= drawn });
  useEffect(() => {
    if (isReady) return preloadLater(ProfilesScreen);
  }, [isReady, ProfilesScreen]);
  useEffect(() => {
    if (isReady) return whenCalm(fetchNotifications);
  }, [isReady]);

  return (
    <>
      {isReady && isNewHome && <ReportAhead isGeneric={isGeneric} />}
      {isReady && <ShopAhead />}
      <Tab.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <TabPage>{children}</TabPage>}
        tabBar={(bar) => <TabBar {...bar} />}
      >
        <Tab.Screen name="TabHome" component={HomePageScreen} />
        <Tab.Screen
          name="TabShop"
          component={TabShopScreen}
          listeners={shopListeners}
          options={untilDrawn(TabShopScreen)}
        />
        <Tab.Screen name="TabProfiles" component={ProfilesScreen} />
        <Tab.Screen name="TabFeeds" component={FeedScreen} options={untilDrawn(FeedScreen)} />
        <Tab.Screen name="TabAccount" component={AccountScreen} options={untilDrawn(AccountScreen)} />
      </Tab.Navigator>
    </>
  );
}
