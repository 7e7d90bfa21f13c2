import type { Id } from '../../foundation/id';
import type { DeliveryInfo } from '../payments/records';
import type { TestReport } from '../reports/records';

/** The person whom a report or result is about. */
export interface TestedPerson {
  id?: Id;
  name?: string;
  email?: string | null;
  /** "DD/MM/YYYY" */
  dob?: string | null;
  /** 1 male, 2 female, 3 unspecified. */
  gender?: number;
  /** 2, or none: not Asian. */
  ethnicity_type?: number;
  /** The person's details have been confirmed. */
  is_confirmed?: boolean;
  tessaron_id?: string;
  is_kid?: boolean;
  gene_test?: GeneTest;
  test_reports?: TestReport[];
}

/** A tested person with the reports issued so far. */
export interface TrackingProfile extends TestedPerson {
  id: Id;
  should_show_mini_genetic_profile?: boolean;
  last_report_issued_at?: string | null;
  total_traits?: number;
  total_unlocked_traits?: number;
  population_standings?: {
    PHENOTYPE?: string;
    DESCRIPTION?: string;
    /** Per cent */
    VALUE?: number;
    COLOR?: string;
    ICON?: string;
  }[];
}

/** One of the user's tested persons in short. */
export interface LiteCustomer {
  id: Id;
  name?: string;
  /** Empty while the person has no number. */
  phone?: string | null;
  /** Dial code without "+". */
  country_code?: string | null;
  national_number?: string | null;
}

export interface Relationship {
  /** 2 is the user. */
  id: Id;
  name?: string;
  short_name?: string;
  /** These two only for shopping profiles; "yourself" marks the user's own. */
  code?: string;
  relation_name?: string;
}

export interface StepImage {
  image?: string;
  /** The gender that it is drawn for: 1 male, 2 female. */
  role?: number;
  /** 1 a step that has been reached, 3 the step's card on the timeline, any other value a step still ahead. */
  status?: number;
}

/** A kit and its sample. */
export interface GeneTest {
  id?: Id;
  /** Empty until the laboratory has it. */
  received_sample_kit_at?: string | null;
  /** Which model its steps follow. */
  apply_new_external_states?: boolean;
  max_steps_external_state?: number;
  /** "EXTERNAL_STATE_000": the kit still waits for its sample. */
  current_external_state?: {
    code?: string;
    name?: string;
    current_step?: number;
    changed_at?: string;
    images?: StepImage[];
  } | null;
  /** Of the old model. */
  current_proceeding_state?: { name?: string } | null;
  /** Days */
  time_until_report_issuance?: number | null;
}

/** One step of a sample on its way, in the form of the new model or of the old one. */
export interface GeneTestState {
  active?: boolean;
  is_failed_state?: boolean;
  name?: string;
  name_past?: string;
  name_present?: string;
  name_future?: string;
  step_description?: string;
  step_description_past?: string;
  step_description_present?: string;
  step_description_future?: string;
  short_description?: string;
  /** Days */
  estimated_time_until_next_step?: number;
  changed_at?: string | null;
  planned_at?: string | null;
  /** On the last step only. */
  report_available_at?: string | null;
  images?: StepImage[];

  // Old model
  /** "DOING", "PENDING"; any other value: done. */
  status?: string;
  state?: { name?: string };
  long_text?: string;
  state_short_detail?: string;
  short_text?: string;
}

/** A test that a new person can have. */
export interface TestPackage {
  id: Id;
  name?: string;
  /** Six hexadecimal digits without "#". */
  representative_color_code?: string;
  test_category_id?: Id;
  /** Ids of test categories as text: those that must be taken, and those that exclude each other. */
  rule_data?: { and?: string[]; or?: string[] };
}

export interface TestPackageQuery {
  /** Day, month and year joined by "/". */
  dob: string;
  gender: number;
  tessaron_id: string;
  'page[size]': number;
}

export interface NewProfile {
  tessaron_id: string;
  test_categories: Id[];
  gender: number;
  dob: string;
  name: string;
  relationship: Id;
  other_relationship?: string;
  phone?: string;
  email?: string;
}

/** A kit whose sample waits for a pick-up. */
export interface KitToCollect {
  id?: Id;
  tessaron_id?: string;
  /** The tested person. */
  customer_data?: { name?: string };
}

export interface CollectionRequest {
  /** Always 2: picked up at home. */
  method: 2;
  requested_by: Id;
  tessaron_ids: string[];
  /** The ward. */
  customer_location: Id;
  customer_address: string;
  note: string;
}

/** Whom one test of a paid order is for, with what the test asks of the person. */
export interface TestedPersonInfo {
  payment_item?: Id;
  target_buyer?: unknown;
  name?: string | null;
  /** "DD/MM/YYYY" */
  dob?: string | null;
  gender?: number | null;
  test_services?: string[];
  /** 1 for children, 2 for adults; any other value: a kit for both. */
  saliva_kit_type?: number;
  /** Ages in whole years, both included; nothing means no limit. */
  validation?: { min_age?: number | null; max_age?: number | null; gender?: number | null };
}

export interface TestedPersonInfos {
  is_submitted?: boolean;
  tessaronan_infos?: TestedPersonInfo[];
  delivery_info?: DeliveryInfo;
}

export interface TestedPersonSubmission {
  tessaronan_infos: Pick<TestedPersonInfo, 'name' | 'dob' | 'gender' | 'payment_item' | 'target_buyer'>[];
  delivery_address?: string;
  delivery_province?: Id | null;
  delivery_district?: Id | null;
  delivery_country?: Id | null;
  delivery_ward?: Id | null;
  delivery_postal_code?: string;
}
