import type { AccountParams } from './params/account';
import type { AdvocateParams } from './params/advocate';
import type { BookingParams } from './params/booking';
import type { CheckoutParams } from './params/checkout';
import type { HomeParams } from './params/home';
import type { LeadsParams } from './params/leads';
import type { ProfilesParams } from './params/profiles';
import type { ReportsParams } from './params/reports';
import type { ShopParams } from './params/shop';
import type { WalletParams } from './params/wallet';

/**
 * Every route name. Servers name some routes in their data, so a name never changes, misspelt ones included.
 */

/** Screens over the tabs, in customer and in advocate mode. */
export const sharedRoutes = [
  'HelpScreen',
  'WVScreen',
  'ContactScreen',
  'ArticleDetailScreen',
  'HelpDetailScreen',
  'TrackingProfileScreen',
  'AddOwnerScreen',
  'CreateProfileScreen',
  'PackageScreen',
  'SelectCountryStack',
  'EditPhoneScreen',
  'EditProfileScreen',
  'ReportDetailScreen',
  'AddProfileScreen',
  'ShopDetailScreen',
  'PhenoTypeScreen',
  'ReportAnalyticScreen',
  'CancerHealthCareDetail',
  'ReportListOfGenHealth',
  'ChangeCurrency',
  'ChangeLanguage',
  'EditAddress',
  'UpdateContactInfo',
  'ConsultationBooking',
  'VoucherScreen',
  'VoucherDetailScreen',
  'WebviewPay',
  'TransactionHistory',
  'ReferralScreen',
  'TransactionDetail',
  'PolicyScreen',
  'PolicyDetailScreen',
  'NewReportDetailScreen',
  'ReportInfoScreen',
  'GeneDetailScreen',
  'AddressSelectionScreen',
  'AppointmentBooking',
  'NewShopDetail',
  'NewShopDetailScreen',
  'AffiliateScreen',
  'BankAccountInfo',
  'LeadManagement',
  'AffiliateVoucherScreen',
  'LeadSelection',
  'CategoryDetailScreen',
  'ReferralHistoryScreen',
  'SecuritySettingScreen',
  'SubmitTessaronanInforScreen',
  'AdvocateInformation',
  'BirthdayBannerScreen',
  'AdvocateEditBranchScreen',
  'AdvocateRegisterScreen',
] as const;

export const customerOnlyRoutes = [
  'EnterReferralCodeScreen',
  'NewConfirmationInformation',
  'ReferralDetailScreen',
  'ProfileDetailScreen',
  'TraitDetailScreen',
  'DiscoveryDetail',
  'SampleReportScreen',
  'SurveyScreen',
  'GenericReportDetail',
  'PersonalizedFindingsScreen',
  'FeedbackScreen',
  'MyWalletScreen',
  'QUVOTransactionDetail',
  'OnBoardingFlowScreen',
  'QAReportScreen',
  'CancerReportDetail',
  'TMammoReportDetail',
  'EnvironmentalRiskScreen',
  'AboutCancerScreen',
  'FamilialRiskScreen',
  'WhatCanIDoScreen',
  'SignsSymptomScreen',
  'QuestionsAskDoctorScreen',
  'VariantDetailScreen',
  'IntepretationScreen',
  'GenesAnalyzedScreen',
  'ChooseVoucherScreen',
  'ChooseTypeSessionBook',
  'VelunorMyDAOScreen',
  'DaoDetailScreen',
  'ListMemberDaoScreen',
  'ChooseTypeMember',
  'JoinDaoScreen',
  'RequestJoinDaoScreen',
  'MoneyTransferDaoScreen',
  'SearchDaoScreen',
  'PaymentWebView',
  'DaoDescriptionScreen',
  'TMindReportDetail',
  'IntroductionDetailsScreen',
  'PotentialsDetailsScreen',
  'TopThingDetailScreen',
  'BehaviorntelligenceDetail',
  'SettingScreen',
  'NestlingReportDetail',
  'EditOrderScreen',
  'ShopScreen',
  'NestlingPlusReportDetail',
  'ProductDetail',
  'SearchProduct',
  'ProcessingPaymentScreen',
  'ConsultationAppointmentBook',
  'CheckoutScreen',
  'WithdrawDORUScreen',
  'ClaimCampaignDetail',
  'DORUTransactionDetail',
  'ConsultationBookingV2',
  'TVasoReportDetail',
  'UnderstandGeneticRiskScreen',
  'ScientificDetailScreen',
  'ListingVariantScreen',
  'StrokeRiskScoreCardScreen',
  'ComboReportDetail',
] as const;

export const advocateOnlyRoutes = [
  'NotificationAdvocate',
  'CheckoutAdvocateOrder',
  'LeadDetailScreen',
  'EditLeadScreen',
  'EditOderLead',
  'CreateOderLead',
  'EarningScreenAdvocate',
  'EarningDetailScreenAdvocate',
  'OderManagement',
  'OrderLeadDetail',
  'RevenueEarningsScreen',
  'CustomerManagement',
  'AdvocateDashBoardScreen',
  'AdvocateDetailScreen',
  'LeadStatusManagement',
  'ServiceProcessScreen',
  'CreateLeadScreen',
  'SelectLeadShoppingProfile',
  'NonActiveLeadScreen',
  'SelectAdvocateAssign',
  'AssignHistoryScreen',
  'HomieDetailScreen',
  'SeachServiceScreen',
  'SelectOrderType',
  'SampleCollectionRequest',
  'QuickLookUpScreen',
  'AdvocateUserGuideScreen',
  'AdvocateUserGuideDetailsScreen',
] as const;

export const customerTabs = ['TabHome', 'TabShop', 'TabProfiles', 'TabFeeds', 'TabAccount'] as const;

export const advocateTabs = [
  'TabShopAdvocate',
  'NotificationAdvocate',
  'TabCreateLeadAdvocate',
  'TabDashboardAdvocate',
  'TabAccountAdvocate',
] as const;

const signInRoutes = ['LoginView', 'OTPScreen', 'SelectCountryScreen'] as const;

export type RouteName =
  | 'SplashScreen'
  | 'TabStack'
  | 'TabAdvocateStack'
  | (typeof signInRoutes)[number]
  | (typeof sharedRoutes)[number]
  | (typeof customerOnlyRoutes)[number]
  | (typeof advocateOnlyRoutes)[number]
  | (typeof customerTabs)[number]
  | (typeof advocateTabs)[number];

/** What routes take, from one file for each folder of features. */
export interface KnownParams
  extends AccountParams,
    AdvocateParams,
    BookingParams,
    CheckoutParams,
    HomeParams,
    LeadsParams,
    ProfilesParams,
    ReportsParams,
    ShopParams,
    WalletParams {}

/** Callers pass callbacks too: parameters never leave the process. */
type AnyParams = Record<string, unknown> | undefined;

/** Routes that aren't among those yet take any record. */
export type RouteParams = { [Name in RouteName]: Name extends keyof KnownParams ? KnownParams[Name] : AnyParams };

/** Routes that open by their name alone. */
export type BareRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

/** Of a choice between routes: what suits each of them. */
type ParamsOf<Name extends RouteName> = (Name extends unknown ? (params: RouteParams[Name]) => void : never) extends (
  params: infer Params extends object | undefined,
) => void
  ? Params
  : never;

/** A name that isn't in the list stands for all of them: the compiler shall then complain about the name. */
export type KnownRoute<Name extends RouteName> = RouteName extends Name ? BareRoute : Name;

/** What follows the name when a route is opened. */
export type RouteArguments<Name extends RouteName> = [KnownRoute<Name>] extends [BareRoute]
  ? [params?: ParamsOf<Name>]
  : [params: ParamsOf<Name>];

/** A name with its parameters, for tables and functions that choose what `openNamed` opens. */
export type RouteCall<Name extends RouteName = RouteName> = Name extends unknown
  ? [route: Name, ...RouteArguments<Name>]
  : never;
