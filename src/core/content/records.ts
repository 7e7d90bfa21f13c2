import type { Id } from '../../foundation/id';

/** What the web-content API wraps its answers in. */
export interface Content<T> {
  data?: T;
}

export interface Article {
  id: Id;
  title?: string;
  created_at?: string;
  featured_image?: { data?: { url?: string } };
  /** HTML */
  content?: string;
}

/** The article feed as the web-content API pages it. */
export interface ArticleFeed extends Content<Article[]> {
  meta?: { pagination?: { links?: { next?: string | null } } };
}

export interface Faq {
  question?: string;
  /** HTML */
  answer?: string;
}

export interface UserManualPost {
  title?: string;
  /** HTML */
  content?: string;
}

export interface UserManualCategory {
  id?: Id;
  name?: string;
  posts?: { data?: UserManualPost[] };
}

/** A page of the public web site; both texts are HTML. */
export interface WebPage {
  title?: { rendered?: string };
  content?: { rendered?: string };
}

export interface FindingTopic {
  topic_id?: Id;
  name?: string;
}

interface Choice {
  id: Id;
  content?: string;
}

/** A question of the survey after the first sign-in. */
export interface OnboardingQuestion {
  id: Id;
  content?: string;
  /** 1 one choice, 2 several. */
  answer_type?: number;
  answers?: Choice[];
  /** Null or absent: not answered yet. */
  answer_result?: { answer_ids?: Id[] } | null;
  background_color?: string;
  image?: string;
}

export interface OnboardingSurvey {
  results?: OnboardingQuestion[];
  meta?: {
    userprofile?: { has_finished_survey?: boolean; has_finished_optional_survey?: boolean };
    configuration?: { is_enable_onboarding_survey?: boolean };
  };
}

export interface SurveyAnswer {
  answer_ids: Id[];
  is_skipped: boolean;
}

export interface SurveyQuestion {
  id: Id;
  content?: string;
  /** 1 one choice, 2 several. */
  answer_type?: number;
  available_answers?: Choice[];
  /** Null or absent: not answered yet. */
  answer_result?: { answers?: Id[]; is_skipped?: boolean } | null;
  /** 0 or absent: no bound. */
  min_required_answers?: number;
  max_required_answers?: number;
}

export interface Survey {
  id: Id;
  name?: string;
  icon?: string;
  questions?: SurveyQuestion[];
}

export interface FeedbackAnswer {
  answer_id?: Id;
  /** Empty for a choice without text. */
  answer_text?: string;
}

/** A question of the counselling feedback or of the survey before a consultation. */
export interface FeedbackQuestion {
  id: Id;
  content?: string;
  /** How it is answered: on a scale, by text or by choices. */
  answer_type?: number;
  /** 2 on the first question of a group: its answer may bring further groups. */
  type?: number;
  is_required?: boolean;
  available_answers?: {
    id: Id;
    content?: string;
    placeholder?: string;
    help_text?: string;
    placeholder_sub_answer?: string;
    /** Only the first one counts. */
    depended_questions?: FeedbackQuestion[];
  }[];
  customer_answers?: FeedbackAnswer[];
}

export interface FeedbackForm {
  results?: FeedbackQuestion[];
  has_done?: boolean;
  prize_text?: string;
}

export interface FeedbackGroup {
  label?: string;
  is_answered?: boolean;
  questions?: FeedbackQuestion[];
}

export interface PreConsultationSurvey {
  groups?: FeedbackGroup[];
  has_done?: boolean;
  customer?: { name?: string };
}

/** What one save or submission of either form carries. */
export interface FeedbackPayload {
  /** True only for the final one. */
  is_submit: boolean;
  customer_id: Id;
  appointment_id: Id;
  items: { question_id: Id; answers?: FeedbackAnswer[]; is_skip?: boolean; is_answer?: boolean }[];
}
