import { getIdOf } from '../core/navigation/reportRoute';
import { advocateOnlyRoutes, customerOnlyRoutes, type RouteName, sharedRoutes } from '../core/navigation/routes';
import { preloadLater } from './lazyScreen';
import { type ScreenKey, ScreenRegistry } from './ScreenRegistry';
import { startAfresh } from './startAfresh';

type StackRoute = (typeof sharedRoutes | typeof customerOnlyRoutes | typeof advocateOnlyRoutes)[number];

interface Stack {
  routes: readonly StackRoute[];
  /** Routes that show a screen of another key. */
  aliases: Partial<Record<StackRoute, ScreenKey>>;
  /** Routes that a swipe doesn't close. */
  withoutSwipe: readonly StackRoute[];
  initialParams?: Partial<Record<StackRoute, object>>;
}

export const sharedAliases = {
  NewReportDetailScreen: 'RiskCoreReportDetailScreen',
  AffiliateScreen: 'AffiliateModeScreen',
  NewShopDetailScreen: 'NewShopDetail',
} as const;

const customer: Stack = {
  routes: [...sharedRoutes, ...customerOnlyRoutes],
  aliases: {
    ...sharedAliases,
    EnterReferralCodeScreen: 'EnterReferralCode',
  },
  withoutSwipe: [
    'ConsultationAppointmentBook',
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
    'TransactionDetail',
    'ChooseVoucherScreen',
    'EditOrderScreen',
  ],
};

const advocate: Stack = {
  routes: [...sharedRoutes, ...advocateOnlyRoutes],
  aliases: {
    ...sharedAliases,
    NotificationAdvocate: 'FeedScreen',
    ShopDetailScreen: 'AdvocateShopDetail',
    LeadDetailScreen: 'LeadDetail',
    QuickLookUpScreen: 'QuickLookupScreen',
  },
  withoutSwipe: [
    'EditOderLead',
    'CreateLeadScreen',
    'SubmitTessaronanInforScreen',
    'SampleCollectionRequest',
    'BirthdayBannerScreen',
    'TransactionDetail',
    'LeadDetailScreen',
    'AdvocateEditBranchScreen',
  ],
  initialParams: { VoucherScreen: { isAffiliateMode: true }, VoucherDetailScreen: { isAffiliateMode: true } },
};

/**
 * An open screen is used again for another record: these begin anew then. None that gets an answer through its
 * parameters belongs here, or what was entered would be lost.
 */
const startingAfresh: readonly StackRoute[] = [
  'AppointmentBooking',
  'ConsultationAppointmentBook',
  'ConsultationBooking',
];

const screenOf = (name: StackRoute, key: ScreenKey) =>
  startingAfresh.includes(name) ? startAfresh(ScreenRegistry[key]) : ScreenRegistry[key];

const { TransactionDetail, WebviewPay, CheckoutScreen } = ScreenRegistry;

/** Whoever has paid is told how to go on at once, on a bad line too. */
const listeners: Partial<Record<StackRoute, { focus: () => void }>> = {
  NewConfirmationInformation: { focus: () => void preloadLater(TransactionDetail, WebviewPay, CheckoutScreen) },
};

/** The screens over the tabs, as the navigator takes them. */
const screensOf = ({ routes, aliases, withoutSwipe, initialParams }: Stack) =>
  routes.map((name) => ({
    name: name satisfies RouteName,
    component: screenOf(name, aliases[name] ?? (name as ScreenKey)),
    initialParams: initialParams?.[name],
    getId: getIdOf(name),
    listeners: listeners[name],
    options: { gestureEnabled: !withoutSwipe.includes(name) },
  }));

export const customerScreens = screensOf(customer);
export const advocateScreens = screensOf(advocate);
