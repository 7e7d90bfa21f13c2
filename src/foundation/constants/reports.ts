/** The class of a report's service. There is no class 6. */
export const ReportClass = {
  WELLNESS_CASS: 1,
  HEALTH_CLASS: 2,
  RISK_SCORE_CLASS: 3,
  T_PRIME_CLASS: 4,
  CANCER_CLASS: 5,
  MIX_GENERIC_RISKCORE: 7,
  NEW_STROKE: 8,
} as const;

export const Values = {
  // `slug` of a report's state; a report in either state can be read
  STATE_REPORT_ISSUANCE: 'REPORT_ISSUANCE',
  STATE_REPORT_CONSULT: 'REPORT_CONSULT',

  // Product codes (`score_mapper_id`); K_ and KID_ mark a product's version for children
  T_GUARD: 1,
  T_FIT: 2,
  T_NUTRI: 3,
  T_HEALTH: 4,
  T_PRIME: 6,
  T_K_FIT: 7,
  T_K_EDU: 8,
  T_K_BRITE: 9,
  T_FACTS: 10,
  T_VITS: 11,
  T_META: 12,
  T_EATING: 13,
  T_RISK: 14,
  T_K_VITS: 15,
  T_K_META: 16,
  T_K_EATING: 17,
  T_K_RISK: 18,
  T_K_BEHAVIOR: 19,
  T_K_SCHOLASTIC: 20,
  T_K_FITNESS: 21,
  T_BEHAVIOR: 22,
  T_SCHOLASTIC: 23,
  T_NUTRI_REQ: 24,
  T_NUTRI_WELL: 25,
  T_HEALTH_F: 26,
  T_HEALTH_D: 27,
  T_HEALTH_M: 28,
  T_KID_GUARD: 30,
  T_KID_PRIME: 31,
  T_AUTISM: 32,
  T_COVI: 33,
  T_ADHD: 34,
  T_VASO: 35,
  T_KID_CLEVER: 38,
  T_CLEVER: 39,
  T_KID_INSIGHT: 40,
  T_INSIGHT: 41,
  T_ALLERGY: 42,
  T_DIABETES: 46,
  T_K_DIABETES: 47,
  T_K_ALLERGY: 49,
  T_K_VASO: 51,
  T_MIND_KID: 58,
  T_MAMMO: 63,
  T_GASTRO: 65,
  T_MIND: 68,
  NESTLING: 69,
  NESTLING_PLUS: 70,
  V_FIT: 80,
  V_NUTRI: 81,
  V_WEIGHT_MANAGEMENT: 82,
  V_K_FIT: 83,
  V_K_NUTRI: 84,
  V_K_WEIGHT_MANAGEMENT: 85,
  V_VITA: 86,
  V_DETOX: 87,
  V_SLEEP: 88,
  V_MENTAL: 89,
  V_K_VITA: 90,
  V_K_DETOX: 91,
  V_K_SLEEP: 92,
  V_K_MENTAL: 93,

  // Sections of trait reports
  S_Health: 4,
  S_Fitness: 2,
  S_ScholasticTalents: 20,

  // Nutrients
  P_VitA: 'VitA',
  P_VitB2: 'VitB2',
  P_VitB6: 'VitB6',
  P_VitB9: 'VitB9',
  P_VitB12: 'VitB12',
  P_VitC: 'VitC',
  P_VitD: 'VitD',
  P_Minerals: 'Minerals',
  P_Carb: 'Carb',
  P_Fat: 'Fat',
  P_Protein: 'Protein',
  P_Eating: 'Eating',
  P_Bitter: 'Bitter',
  P_Sweet: 'Sweet',
  P_Obesity: 'Obesity',
  P_Diabetes: 'Diabetes',
  P_Cardio: 'Cardio',
} as const;

/** `status` of a variant in report data. */
export const variantResult = {
  protectVariant: 1,
  normal: 0,
  riskVariant: -1,
  likelyPathogenicVariant: -2,
  pathogenicVariant: -3,
  uncertainSignificance: 2,
} as const;

export const AllergyVariantStatus = {
  PROTECTIVE: 1,
  NORMAL: 0,
  HARMFUL: -1,
  LIKELY_PATHOGENIC: -2,
  PATHOGENIC: -3,
} as const;

/** Risk level of a row in an allergy report or a risk breakdown; both increased levels read the same. */
export const AllergyVariantLevel = {
  LOW: -1,
  NORMAL: 0,
  INCREASED: 1,
  INCREASED_2: 2,
  HIGHT: 3,
} as const;

/** `trait_type` of a trait's category; a category without one is generic. */
export const traitsType = {
  GENERIC: 1,
  PERSONALITY: 2,
  CANCER: 3,
  ASIAN_FLUSH: 4,
  RISK_SCORE: 5,
} as const;

export const categoryGeneticType = {
  nutrition: 1,
  metabolic: 2,
  cancer: 3,
} as const;

export const asianFlushType = {
  positive: 1,
  negative: -1,
} as const;

export const ReportSectionKey = {
  CHART_REPORT: 'CHART_REPORT',
  RESULT_REPORT: 'RESULT_REPORT',
  RISK_SCORE: 'RISK_SCORE',
  RISK_BREAKDOWN: 'RISK_BREAKDOWN',
  ASSOCIATED_VARIANTS: 'ASSOCIATED_VARIANTS',
  RESULT_INTERPRETATION: 'RESULT_INTERPRETATION',
  FACT_SHEET: 'FACT_SHEET',
  GENES_ANALYZED: 'GENES_ANALYZED',
  LEARN_ABOUT: 'LEARN_ABOUT',
  OTHERS_ITEM: 'OTHERS_ITEM',
  PHENOTYPE_CHART: 'PHENOTYPE_CHART',
  GENETIC_SCORING: 'GENETIC_SCORING',
  PHENOTYPE_RESULT: 'PHENOTYPE_RESULT',
  ADDITIONAL_GENES_ANALYZED: 'ADDITIONAL_GENES_ANALYZED',
  ASIAN_FLUSH_MUTATION: 'ASIAN_FLUSH_MUTATION',
  INCREASED_CANCER: 'INCREASED_CANCER',
  CANCER_NAME: 'CANCER_NAME',
  RISK_OF_CANCER: 'RISK_OF_CANCER',
  HIGHLIGHT_REPORT_DEATIL: 'HIGHLIGHT_REPORT_DEATIL',
  DISCOVERIES_REPORT_DEATIL: 'DISCOVERIES_REPORT_DEATIL',
  TRAITS_REPORT_DETAIL: 'TRAITS_REPORT_DETAIL',
} as const;
