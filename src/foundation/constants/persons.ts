export const gender = {
  MALE: 1,
  FEMALE: 2,
} as const;

/** The answers that forms offer, with the keys of their texts. */
export const genders = [
  { value: gender.MALE, label: 'male' },
  { value: gender.FEMALE, label: 'female' },
] as const;

/** The level of a place in an address. */
export const typeAddress = {
  Country: 1,
  Province: 2,
  District: 3,
  Ward: 4,
} as const;

/** `saliva_kit_type` of a tested person's sample; anything else is shown like `UNDEFINED`. */
export const KidType = {
  KID: 1,
  ADULT: 2,
  UNDEFINED: 3,
} as const;

export const OnBoardingFlow = {
  // `question_type`: which set of questions is asked for
  MANDATORY: 1,
  OPTIONAL: 2,
  // `answer_type` of a question
  AN_SINGLE: 1,
  AN_MULTIPLE: 2,
} as const;

/** `answer_type` of a survey question. */
export const SurveyType = {
  SINGLE_CHOICE: 1,
  MULTIPLE_CHOICE: 2,
} as const;

export const FeedbackAnswerType = {
  // `answer_type` of a feedback question
  AN_SINGLE: 1,
  AN_MULTIPLE: 2,
  AN_FILL_TEXT: 3,
  HIDED: 2,
  SHOW: 1,
} as const;

/** `topic_id` of a suggestion's topic. */
export const SuggestionForYouType = {
  NUTRITION: 1,
  FITNESS: 2,
} as const;

/** The layout of the list of tested persons. */
export const typeView = {
  reportView: 0,
  listView: 1,
} as const;

export const TYPE_OF_CARD_PROFILE = {
  REPORT_CARD: 1,
  TRACKING_CARD: 2,
} as const;
