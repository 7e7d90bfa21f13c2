import type { CountryEntry } from '../../foundation/countries';
import type { TextKey } from '../../foundation/texts/keys';
import type { LoadPolicy } from '../../home/policies/policyTexts';
import type { Faq, FeedbackGroup, FeedbackQuestion, OnboardingSurvey } from '../content/records';
import type { Id } from '../request/types';

/**
 * Every route name and what it takes. Servers name some routes in their data, so a name never changes,
 * misspelt ones included.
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
  'NewShopDetailScreen',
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

export const signInRoutes = ['LoginView', 'OTPScreen', 'SelectCountryScreen'] as const;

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

/** Callers pass callbacks too: parameters never leave the process. */
type Params = Record<string, unknown> | undefined;

interface SelectCountryParams {
  /** Closes the picker itself: some callers open it from within a sheet. */
  onCallBack: (country: CountryEntry) => void;
}

/** One result of a report in words; all texts hold markup. */
export interface Interpretation {
  result?: string;
  detail?: string;
  recommendation?: readonly string[];
}

/** Texts with markup that the caller has at hand. */
export interface TextPage {
  title?: string;
  content?: string;
  subtitle?: string;
  subcontent?: string;
}

/**
 * What the general page shows: an address of the web, a page of the web site by its number there, a report's
 * interpretation or texts. `title` stands in its bar, already translated.
 */
export type WebPageParams =
  | { url: string; title?: string }
  | { id: string; title?: string }
  | { interpretation: true; isStatic?: true; content: { title?: string; content?: readonly Interpretation[] } }
  | { isStatic: true; title?: string; content: TextPage };

/** Which page of the feed shall show. */
type FeedParams = { goArticle?: boolean; goNotification?: boolean } | undefined;

interface OnboardingParams {
  /** Signs the requests while no token of the user is stored. */
  token?: string;
  /** The questions are those for whoever wants to go on. */
  optional?: boolean;
  responseSurvey?: OnboardingSurvey;
  /** Called whenever the user has been sent home. */
  callback?: () => void;
}

/** The feedback after a consultation, or with `isPreConsultation` the survey before it. */
export interface FeedbackParams {
  /** Whom the consultation is about. */
  customer_id: Id;
  appointment_id: Id;
  isPreConsultation?: boolean;
  data?: FeedbackQuestion[];
  /** What the last page of the feedback promises. */
  prize_text?: string;
  groupsQuest?: FeedbackGroup[];
  /** The group that shows first; -1 when each has been answered. */
  initialIndex?: number;
  customer?: { name?: string };
}

/** What the routes take whose screens exist; the others take any record until theirs do. */
export interface KnownParams {
  OTPScreen: { username: string; otp_method?: 'zalo'; flow_id?: string };
  SelectCountryScreen: SelectCountryParams;
  SelectCountryStack: SelectCountryParams;
  TabFeeds: FeedParams;
  NotificationAdvocate: FeedParams;
  WVScreen: WebPageParams;
  ArticleDetailScreen: { id: Id };
  HelpDetailScreen: { data: Faq };
  PolicyDetailScreen: { title: TextKey; content: LoadPolicy };
  OnBoardingFlowScreen: OnboardingParams;
  SurveyScreen: undefined;
  PersonalizedFindingsScreen: undefined;
  FeedbackScreen: FeedbackParams;
  EditPhoneScreen: undefined;
  EditProfileScreen: undefined;
  EditAddress: undefined;
  /** The number of the person who has just been registered. */
  UpdateContactInfo: { codePhone?: string; phoneProfile?: string } | undefined;
}

export type RouteParams = { [Name in RouteName]: Name extends keyof KnownParams ? KnownParams[Name] : Params };
