import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  advocateOnlyRoutes,
  advocateTabs,
  customerOnlyRoutes,
  customerTabs,
  type RouteParams,
  sharedRoutes,
} from '../core/navigation/routes';
import { useCanAccessFeature } from '../core/store/hooks';
import { USER_PEMISSION } from '../foundation/constants/permissions';
import { type ScreenKey, ScreenRegistry } from './ScreenRegistry';

const Stack = createNativeStackNavigator<RouteParams>();
const Tab = createBottomTabNavigator<RouteParams>();

type StackRoute = (typeof sharedRoutes | typeof customerOnlyRoutes | typeof advocateOnlyRoutes)[number];

/** Routes that show a screen of another name. */
const sharedAliases = { NewReportDetailScreen: 'RiskCoreReportDetailScreen', AffiliateScreen: 'AffiliateModeScreen' };
const customerAliases: Record<string, ScreenKey> = {
  ...(sharedAliases as Record<string, ScreenKey>),
  EnterReferralCodeScreen: 'EnterReferralCode',
  NewShopDetailScreen: 'NewShopDetail',
};
const advocateAliases: Record<string, ScreenKey> = {
  ...(sharedAliases as Record<string, ScreenKey>),
  NotificationAdvocate: 'FeedScreen',
  ShopDetailScreen: 'AdvocateShopDetail',
  LeadDetailScreen: 'LeadDetail',
  QuickLookUpScreen: 'QuickLookupScreen',
};

const customerWithoutSwipe = new Set<string>([
  'UpdateContactInfo',
  'WebviewPay',
  'NewConfirmationInformation',
  'FeedbackScreen',
  'OnBoardingFlowScreen',
  'QAReportScreen',
  'ProcessingPaymentScreen',
  'CheckoutScreen',
  'SubmitTessaronanInforScreen',
  'TVasoReportDetail',
  'UnderstandGeneticRiskScreen',
  'ScientificDetailScreen',
  'ListingVariantScreen',
  'StrokeRiskScoreCardScreen',
  'ComboReportDetail',
  'BirthdayBannerScreen',
]);
const advocateWithoutSwipe = new Set<string>([
  'EditOderLead',
  'CreateLeadScreen',
  'SubmitTessaronanInforScreen',
  'SampleCollectionRequest',
  'BirthdayBannerScreen',
]);

const screenOf = (route: StackRoute, aliases: Record<string, ScreenKey>) =>
  ScreenRegistry[aliases[route] ?? (route as ScreenKey)];

export function LoadingStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SplashScreen" component={ScreenRegistry.SplashScreen} />
    </Stack.Navigator>
  );
}

export function AuthStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LoginView" component={ScreenRegistry.LoginView} />
      <Stack.Screen name="OTPScreen" component={ScreenRegistry.OTPScreen} />
      <Stack.Screen name="SelectCountryScreen" component={ScreenRegistry.SelectCountryStack} />
    </Stack.Navigator>
  );
}

function CustomerTabs() {
  const showsGeneticProfile = useCanAccessFeature(USER_PEMISSION.ACCESS_GENETIC_PROFILE);
  const screens = {
    TabHome: ScreenRegistry.HomePageScreen,
    TabShop: ScreenRegistry.TabShopScreen,
    TabProfiles: showsGeneticProfile ? ScreenRegistry.ProfileTabScreen : ScreenRegistry.ProfileScreen,
    TabFeeds: ScreenRegistry.FeedScreen,
    TabAccount: ScreenRegistry.AccountScreen,
  };
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }}>
      {customerTabs.map((name) => (
        <Tab.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Tab.Navigator>
  );
}

function AdvocateTabs() {
  const screens = {
    TabShopAdvocate: ScreenRegistry.ShopAdvocateScreen,
    NotificationAdvocate: ScreenRegistry.FeedScreen,
    TabCreateLeadAdvocate: ScreenRegistry.CreateLeadScreen,
    TabDashboardAdvocate: ScreenRegistry.DashboardAdvocate,
    TabAccountAdvocate: ScreenRegistry.AccountAdvocate,
  };
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }}>
      {advocateTabs.map((name) => (
        <Tab.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Tab.Navigator>
  );
}

export function CustomerStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="TabStack" component={CustomerTabs} />
      {[...sharedRoutes, ...customerOnlyRoutes].map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screenOf(name, customerAliases)}
          options={{ gestureEnabled: !customerWithoutSwipe.has(name) }}
        />
      ))}
    </Stack.Navigator>
  );
}

const advocateParams: Partial<Record<StackRoute, object>> = {
  VoucherScreen: { isAffiliateMode: true },
  VoucherDetailScreen: { isAffiliateMode: true },
};

export function AdvocateStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="TabAdvocateStack" component={AdvocateTabs} />
      {[...sharedRoutes, ...advocateOnlyRoutes].map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screenOf(name, advocateAliases)}
          initialParams={advocateParams[name]}
          options={{ gestureEnabled: !advocateWithoutSwipe.has(name) }}
        />
      ))}
    </Stack.Navigator>
  );
}
