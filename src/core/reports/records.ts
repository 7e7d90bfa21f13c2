import type { Id } from '../../foundation/id';
import type { GeneTest, TestedPerson } from '../profiles/records';
import type { Picture } from '../shop/records';

/** The product that a report belongs to. */
export interface ReportService {
  id?: Id;
  name?: string;
  /** The report class, which chooses the screen together with the product code. */
  type?: number;
  score_mapper_id?: number;
  is_kid_service?: boolean;
  /** Six hexadecimal digits without "#". */
  representative_color_code?: string;
  /** Type 2: for cards. */
  images?: (Picture & { type?: number })[];
  no_of_gene_analyzed?: number;
  /** Product codes of the parts of a bundle. */
  section_score_mapper_ids?: number[];
}

export type Point = [x: number, y: number];

interface ScoreCurve {
  DATA_SERIES?: Point[];
  /** The person's score, 0 to 10. */
  DATA_POINT?: number | null;
  DIRECTION?: number;
}

export interface RiskCurve {
  DATA_SERIES?: Point[];
  /** 0 to 10; -1 is locked. */
  RISK_SCORE?: number | null;
  /** A multiple of the average risk; of cancer reports per cent. */
  RISK_ESTIMATE?: number | null;
  AVERAGE_ASIAN?: number | null;
  RISK_LEVEL?: number | null;
}

export interface ResultText {
  TITLE?: string | number;
  DESCRIPTION?: string;
  VALUE?: number;
  DIRECTION?: number;
}

export interface Gene {
  code?: string;
  location?: string;
  /** HTML */
  description?: string;
  color?: string;
  result?: string;
}

/** One gene that was analysed for a result. */
export interface GeneItem {
  id?: Id;
  gene?: Gene;
  /** The variant found. */
  value?: string;
  /** -2 risk, -1 harmful, 0 normal, 1 beneficial; of cancer findings a text. */
  result?: number | string;
  /** How many people share the variant. */
  ratio_str?: string;
  impact?: string;
  description?: string;
  has_mutation?: boolean;
  affect_percentage?: number;
}

export interface ReportVariant {
  /** 1 protective, 0 normal, -1 risk, -2 likely pathogenic, -3 pathogenic, 2 of uncertain significance. */
  status?: number;
  gene?: Gene;
  variant_value?: string;
  variant_detail?: string;
  /** HTML */
  variant_interpretation?: string;
  observed_symptoms?: string;
  /** 1 low, 2 medium, 3 high, 4 medium to high. */
  effect?: number;
  impact?: string;
  /** A run between "***" and "***" is emphasised. */
  result?: string;
  recommendation?: string[];
  /** The part of the product to which it belongs. */
  type_id?: Id;
}

/** One part of a composite risk; a null level is locked. */
export interface RiskBreakdown {
  score_mapper_id?: Id;
  name?: string;
  risk_level?: number | null;
  risk_estimate?: number | null;
}

/** A count of -1 is locked. It is no number of variants and must neither be shown nor added. */
export interface VariantCounts {
  rsc_pathogenic_variants_count?: number | null;
  rsc_likely_pathogenic_variants_count?: number | null;
  rsc_increased_risk_variants_count?: number | null;
  rsc_protective_variants_count?: number | null;
  rsc_uncertain_significance_variants_count?: number | null;
  rsc_normal_variants_count?: number | null;
}

export interface ResultCategory {
  id?: Id;
  name?: string;
  short_introduction?: string;
  /** Names the texts on the result. */
  score_mapper_id?: Id;
  /** 1 generic, 2 personality, 3 cancer, 4 Asian flush, 5 risk score. */
  trait_type?: number;
  trait_male_icon?: string;
  trait_female_icon?: string;
  no_of_gene_analyzed?: number;
  /** The ends of a personality scale. */
  left_text?: string;
  right_text?: string;
  risk_icon?: string;
  safe_icon?: string;
  /** Lifetime risk of an average person, per cent. */
  cancer_average_person_risk?: number | null;
  cancer_average_person_risk_male?: number | null;
  cancer_average_person_risk_female?: number | null;
  /** The first one is the parent. */
  genetic_categories?: GeneticCategory[];
}

/** A finding behind a result. */
export interface Discovery {
  id?: Id;
  /** As that of a variant. */
  status?: number;
  icon?: string;
  result?: string;
  /** The result in a word or two, or in stars; the home page shows those that have one. */
  condensed_result?: string;
  star_result?: string;
  /** HTML, as is the recommendation. */
  description?: string;
  recommendation?: string;
  recommendation_list?: string[];
  score_mapper_id?: Id;
  /** Lists and details carry it; entries of a trait don't. */
  trait?: Trait;
  trait_name?: string;
  illustration_present?: string;
  gene_items?: GeneItem[];
}

/** A scored result; the members from `overall_result` on come with its detail. */
export interface TestItem {
  id?: Id;
  category?: ResultCategory;
  result_score?: number | null;
  bell_curve_data?: ScoreCurve | null;
  /** 1 a high score is good, -1 a low one, 0 neither. */
  higher_is_better?: number;
  score_text?: string;
  short_genetic_standing_str?: string;
  genetic_scoring?: ResultText;
  genetic_standing?: ResultText;
  result_recommendations?: Discovery[];
  beneficial_variants_count?: number;
  harmful_variants_count?: number;
  risk_variants_count?: number;
  normal_variants_count?: number;
  overall_result?: string;
  result_recommendations_count_text?: string;
}

/** A finding on cancer or Asian flush; the members from `overall_result` on come with its detail. */
export interface HealthTestItem {
  id?: Id;
  category?: ResultCategory;
  has_mutation?: boolean;
  /** HTML, as is the next one. */
  overall_result?: string;
  risk_description?: string;
  additional_genes_analyzed_text?: string;
  gene_items?: GeneItem[];
  info_sections?: { name?: string; intro?: string; section_contents?: { title?: string; body?: string }[] }[];
}

/** A result of one person's genetic profile. */
export interface Trait extends TestItem, HealthTestItem {
  name?: string;
  trait_icon?: string;
  /** PL pathogenic and likely pathogenic, H harmful, PR protective, VUS of uncertain significance. */
  variant_count?: { PL?: number; H?: number; PR?: number; VUS?: number };
  /** 1 positive, -1 negative. */
  asian_flush_status?: number;
  asian_flush_text?: string;
  isLocked?: boolean;
  no_of_risk_variants?: number;
  no_of_beneficial_variants?: number;
  result_recommendations_count?: number;
  /** Of a risk score; missing means locked. */
  test_report?: TestReport | null;
  /** Of a trait on a report card. */
  customer?: TestedPerson;
}

export interface GeneticCategory {
  id?: Id;
  name?: string;
  icon?: string;
  /** 1 nutrition, 2 metabolic, 3 cancer. */
  category_type?: number;
  /** Empty: the category is locked. */
  traits?: Trait[];
  locked_traits?: { score_mapper_id?: Id }[];
  no_of_elevated_risks?: number;
  metabolic_risk_text?: string;
  illustration_present?: string;
  predisposition?: string;
}

/** What the genetic profile of one tested person tells. */
export interface GeneticProfile {
  id?: Id;
  name?: string;
  dob?: string | null;
  dob_gender_text?: string;
  gender?: number;
  tessaron_id?: string;
  phone?: string | null;
  is_kid?: boolean;
  total_unlocked_traits?: number;
  profile_detail?: { name?: string; categories?: GeneticCategory[]; rsc_traits?: Trait[] }[];
}

interface Food {
  NAME?: string;
  DETAILS?: string;
}

export interface NutritionGuideline {
  guideline_id?: Id;
  nutrition_guideline_items?: { guideline_detail_id?: Id; name?: string; intake?: string; source?: string }[];
}

/** The details of a baby report. */
export interface BabySummary {
  /** HTML */
  short_description?: string;
  genes_highlight?: { highlight?: string; name?: string; location?: string; value?: string; status?: number }[];
  type_of_infant_formula_name?: string;
  type_of_infant_formula_recommendation?: string[];
  nutrition_guidelines?: NutritionGuideline[];
  tips_and_recommendation?: string[];
}

export interface TestSection {
  id?: Id;
  category?: ResultCategory;
  /** HTML */
  summary_text?: string;
  no_of_test_items?: number;
  test_items?: TestItem[];
  health_test_items?: HealthTestItem[];
  /** The category of the first one names the texts of a profile report. */
  test_overview_details?: { category?: ResultCategory }[];
  diet_plan?: {
    DIET_NAME?: string;
    OVERVIEW?: string;
    FOODS_TO_INCLUDE?: { LISTING?: Food[] };
    FOODS_TO_AVOID?: { LISTING?: Food[] };
  };
  detail_summaries?: BabySummary[];
}

/** A report; lists carry it with fewer members, and cards with some of their own. */
export interface TestReport extends VariantCounts {
  id: Id;
  service?: ReportService;
  customer?: TestedPerson;
  /** The version of its content. */
  version?: string;

  // In lists and on cards
  has_issued?: boolean;
  /** "REPORT_ISSUANCE" and "REPORT_CONSULT": issued. */
  state?: { slug?: string };
  is_new?: boolean;
  is_unlock?: boolean;
  summary?: string;
  /** Days */
  time_until_report_issuance?: number | null;
  send_to_customer_planned_at?: string | null;
  gene_test?: GeneTest;
  traits?: Trait[];

  // The whole report
  /** HTML */
  intro_text?: string;
  test_sections?: TestSection[];
  /** 1 endurance, 2 power, any other value balanced. */
  fitness_recommendation?: { data?: number; title?: string };
  /** Per cent of fat, carbohydrate and protein. */
  nutrition_recommendation?: { data?: number[]; title?: string };
  rsc_chart_data?: RiskCurve | null;
  rsc_detail_items?: ReportVariant[];
  /** Only the first one counts; its status is the level, 0 to 5. */
  rsc_environmental_risks?: EnvironmentalRisk[];
  rsc_risk_breakdowns?: RiskBreakdown[];
  /** -1 is locked. */
  rsc_risk_score?: number | null;
  rsc_genetic_scoring?: ResultText;
  rsc_genetic_standing?: ResultText;
  rsc_result_interpretation?: { result?: string; detail?: string; recommendation?: string[] }[];
  rsc_risk_estimate_description?: string;
  clinical_summary_items?: { title?: string[] }[];
  do_list_items?: { title?: string[] }[];
  avoid_list_items?: { title?: string[] }[];
  reference_sources?: { short_content?: string; source?: string }[];
  ethenicity?: string;
  specimen?: { TYPE?: string; DATE?: string }[];
  order_by?: {
    DOCTOR?: { NAME?: string; TITLE?: string };
    ORGANIZATION?: { NAME?: string; ADDRESS?: string; PHONE?: string };
  };
}

export interface Highlight {
  id?: Id;
  trait_id?: Id;
  locked?: boolean;
  name?: string;
  trait_type?: number;
  score_mapper_id?: Id;
  standing?: ResultText;
  left_text?: string;
  right_text?: string;
  asian_flush_text?: string;
  male_icon?: string;
  female_icon?: string;
  category?: ResultCategory;
  variant_count?: Trait['variant_count'];
}

/** A report that tells its results trait by trait. */
export interface GenericReport {
  id: Id;
  version?: string;
  service?: ReportService;
  customer?: TestedPerson;
  /** As that of a genetic category. */
  category_type?: number;
  highlights?: Highlight[];
  discoveries?: Discovery[];
  traits?: Trait[];
  no_of_traits?: number;
  no_of_discoveries?: number;
  no_of_risk?: number;
  no_of_harmful?: number;
  no_of_beneficial?: number;
  no_of_normal?: number;
}

export interface SampleReport extends TestReport {
  show_sample_on_home_page?: boolean;
}

export interface PreviewReports {
  reports?: TestReport[];
  count?: { available_reports?: number; on_track_samples?: number };
}

/** A report that the person's sample could also give. */
export interface UnlockableReport extends VariantCounts {
  id?: Id;
  service?: ReportService;
  no_of_traits?: number;
  no_of_risk?: number;
  no_of_harmful?: number;
  no_of_beneficial?: number;
  unlock_price?: { price?: number };
}

export interface TraitIcon {
  score_mapper_id?: Id;
  icon?: string;
}

/**
 * The texts around a report or result, by keys in capitals. A text in two languages stands under two keys,
 * which end in "_VN" and "_EN".
 */
export type OverviewTemplate = Record<string, unknown>;

export interface ReadingGuide {
  id?: Id;
  title?: string;
  video_youtube_id?: string | null;
  topics?: { data?: { title?: string; items?: { data?: { question?: string; answer?: string }[] } }[] };
}

export interface PdfRequest {
  test_report: Id;
  requested_email: string;
  /** Set together, for an address other than the known one. */
  is_new_email?: true;
  otp_number?: string;
}

export interface ReportCodeRequest {
  otp_key: string;
  otp_method?: string;
  user_profile_email?: string | null;
}

export interface PersonConfirmation {
  user_id: Id;
  customer_id: Id;
  user_profile_email?: string | null;
  phone: string;
  name: string;
  email: string;
  gender?: number;
  /** "YYYY-MM-DD" */
  dob: string;
  otp: string;
  otp_method?: string;
}

/** What a report says of the person about one factor. */
interface FactorResult {
  type_id?: Id;
  title?: string;
  description?: string;
}

export interface EnvironmentalRisk {
  status?: number;
  rsc_environmental_risk_detail_items?: FactorResult[];
}

/** A thing in people's lives that raises a risk, as templates of the service list it. */
export interface RiskFactor {
  TYPE_ID?: Id;
  /** Names the factor where there is no type. */
  ID?: Id;
  /** A name of `Images`. */
  IMAGE?: string;
  /** Markup of its sign, 40 by 40. */
  PATH_ICON?: string;
}

/** A factor with what the report says of the person. */
export type EnvironmentalFactor = RiskFactor & Partial<FactorResult>;
