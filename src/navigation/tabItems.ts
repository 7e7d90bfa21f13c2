import type { ImageSourcePropType } from 'react-native';
import type { advocateTabs, customerTabs } from '../core/navigation/routes';
import type { TextKey } from '../foundation/texts/keys';
import { Images } from '../foundation/theme/Images';

type TabRoute = (typeof customerTabs | typeof advocateTabs)[number];

export interface TabItem {
  title: TextKey;
  icon: ImageSourcePropType;
  /** While the tab is the one shown. */
  iconActive: ImageSourcePropType;
  route: TabRoute;
}

const shop = { title: 'TabShop', icon: Images.IC_TAB_SHOP_UN_ACTIVE, iconActive: Images.IC_TAB_SHOP_ACTIVE } as const;
const feeds = {
  title: 'TabFeeds',
  icon: Images.IC_TAB_FEEDS_UN_ACTIVE,
  iconActive: Images.IC_TAB_FEEDS_ACTIVE,
} as const;
const account = {
  title: 'TabAccount',
  icon: Images.IC_TAB_ACCOUNT_UN_ACTIVE,
  iconActive: Images.IC_TAB_ACCOUNT_ACTIVE,
} as const;

const items: TabItem[] = [
  {
    route: 'TabHome',
    title: 'TabHome',
    icon: Images.IC_TAB_HOME_UN_ACTIVE,
    iconActive: Images.IC_TAB_HOME_ACTIVE,
  },
  { route: 'TabShop', ...shop },
  {
    route: 'TabProfiles',
    title: 'TabProfiles',
    icon: Images.IC_TAB_PROFILE_UN_ACTIVE,
    iconActive: Images.IC_TAB_PROFILE_ACTIVE,
  },
  { route: 'TabFeeds', ...feeds },
  { route: 'TabAccount', ...account },
  { route: 'TabShopAdvocate', ...shop },
  { route: 'NotificationAdvocate', ...feeds },
  { route: 'TabCreateLeadAdvocate', title: 'affiliate.create_lead', icon: Images.IC_ADD, iconActive: Images.IC_ADD },
  {
    route: 'TabDashboardAdvocate',
    title: 'affiliate.dashboard',
    icon: Images.IC_TAB_DASHBOARD_UN_ACTIVE,
    iconActive: Images.IC_TAB_DASHBOARD_ACTIVE,
  },
  { route: 'TabAccountAdvocate', ...account },
];

export const tabItemOf = (route: string): TabItem | undefined => items.find((item) => item.route === route);
