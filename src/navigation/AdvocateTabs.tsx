import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import type { RouteParams } from '../core/navigation/routes';
import { useAppSelector } from '../core/store/hooks';
import type { RootState } from '../core/store/rootReducer';
import { leadDefinitionGroup } from '../foundation/constants/leads';
import { preloadLater } from './lazyScreen';
import { ScreenRegistry } from './ScreenRegistry';
import TabBar from './TabBar';
import TabPage from './TabPage';

const Tab = createBottomTabNavigator<RouteParams>();
const { ShopAdvocateScreen, FeedScreen, CreateLeadScreen, DashboardAdvocate, AccountAdvocate } = ScreenRegistry;

const partnerGroups: (string | undefined)[] = [leadDefinitionGroup.VOZ, leadDefinitionGroup.RIVORUV];

/** Supporters create no leads, nor do managers of a partner bank's branch. */
export function createsLeads({ advocate, userprofile }: Pick<RootState, 'advocate' | 'userprofile'>): boolean {
  const { geneLeadMode, managedBranch } = advocate.affiliate;
  const group = userprofile.userprofile.affiliator?.lead_definition_group_code;
  return !geneLeadMode && !(managedBranch && partnerGroups.includes(group));
}

export default function AdvocateTabs() {
  const hasCreateLead = useAppSelector(createsLeads);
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
