import type { Id } from '../request/types';

/** A report card. */
export interface TestReport {
  id: Id;
}

/** A tested person with the reports issued so far. */
export interface TrackingProfile {
  id: Id;
  tessaron_id?: string;
}

export interface SampleReport {
  id: Id;
  show_sample_on_home_page?: boolean;
}

export interface PreviewReports {
  reports?: TestReport[];
  count?: number;
}

export interface GeneticProfile {
  id?: Id;
}
