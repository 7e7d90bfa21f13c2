import type { Id } from '../../../foundation/id';
import type { TextKey } from '../../../foundation/texts/keys';
import type { LoadPolicy } from '../../content/policies';
import type { Faq, FeedbackGroup, FeedbackQuestion, OnboardingSurvey } from '../../content/records';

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
type WebPageParams =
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
  /** The user has been sent home. */
  answer: (isHome: true) => void;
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

export interface HomeParams {
  TabFeeds: FeedParams;
  NotificationAdvocate: FeedParams;
  WVScreen: WebPageParams;
  ArticleDetailScreen: { id: Id };
  HelpScreen: undefined;
  HelpDetailScreen: { data: Faq };
  ContactScreen: undefined;
  PolicyScreen: undefined;
  PolicyDetailScreen: { title: TextKey; content: LoadPolicy };
  OnBoardingFlowScreen: OnboardingParams;
  SurveyScreen: undefined;
  PersonalizedFindingsScreen: undefined;
  FeedbackScreen: FeedbackParams;
}
