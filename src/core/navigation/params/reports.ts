import type { Id } from '../../../foundation/id';
import type { TestedPerson, TrackingProfile } from '../../profiles/records';
import type {
  Discovery,
  EnvironmentalFactor,
  GeneItem,
  GenericReport,
  GeneticProfile,
  HealthTestItem,
  Highlight,
  OverviewTemplate,
  ReadingGuide,
  ReportVariant,
  TestItem,
  TestReport,
  Trait,
} from '../../reports/records';
import type { VariantGroup } from '../../reports/variants';

interface ReportOpening {
  /** Anybody may read it: it is no user's own. */
  isSample?: boolean;
}

/** Opens a report by its record, of which callers may know the id alone. */
export interface ReportByRecord extends ReportOpening {
  report: Partial<TestReport>;
}

/** Where an item of a report stands. */
interface ReportItem {
  /** The report's. */
  id: Id | undefined;
  section_id: Id | undefined;
  /** The product code. */
  testReportsID?: number;
}

/** Opens a report by its id. */
export interface ReportById extends ReportOpening {
  id: Id | undefined;
  /** The product code. */
  testReportsID?: Id;
  /** The product's name. */
  name?: string;
  /** The product's, as six digits. */
  colour?: string;
  /** Whose report it is. */
  person?: string;
  report_class?: number;
  isAdult?: boolean;
}

interface VariantOpening {
  item: ReportVariant;
  /** The name of whoever carries it. */
  person?: string;
  /** In which the list shows its value. */
  color: string;
}

interface StrokeDetails {
  dataReport: TestReport;
  /** The texts around it. */
  staticContent?: OverviewTemplate;
}

/** A page on a cancer: an entry of the report's template. */
interface CancerPage {
  content: object;
}

export interface ReportsParams {
  ReportDetailScreen: ReportById & {
    /** Where to scroll: a result's category code, "overview" or "recommendation". */
    moveToItem?: string;
  };
  NewReportDetailScreen: ReportById & {
    /** Shown as it is, in place of the one with the id. */
    dataReport?: TestReport;
  };
  GenericReportDetail: ReportById & {
    /** Shown in part, as what could be unlocked; nothing is loaded. */
    isReportTeaser?: boolean;
    dataReportTeaser?: GenericReport;
  };
  ComboReportDetail: ReportByRecord;
  CancerReportDetail: ReportByRecord;
  TMammoReportDetail: ReportByRecord;
  GeneDetailScreen: VariantOpening & {
    /** The product code. */
    testReportsID?: number;
  };
  VariantDetailScreen: VariantOpening & {
    /** The list from which it was opened. */
    variantSelect?: VariantGroup;
  };
  ReportInfoScreen: { infoReport: TestReport };
  UnderstandGeneticRiskScreen: StrokeDetails;
  ScientificDetailScreen: StrokeDetails;
  ListingVariantScreen: StrokeDetails & { kind: 'pathogenic' | 'harmful' | 'protective' | 'vus' };
  /** The texts of the stroke report. */
  StrokeRiskScoreCardScreen: { staticContent: object };
  IntepretationScreen: { rsc_detail_items: readonly ReportVariant[]; person?: string };
  GenesAnalyzedScreen: { overViewContent: OverviewTemplate };
  EnvironmentalRiskScreen: { environmental: EnvironmentalFactor };
  AboutCancerScreen: CancerPage;
  FamilialRiskScreen: CancerPage;
  WhatCanIDoScreen: CancerPage;
  SignsSymptomScreen: CancerPage;
  QuestionsAskDoctorScreen: CancerPage;
  TVasoReportDetail: ReportByRecord;
  TMindReportDetail: ReportByRecord;
  IntroductionDetailsScreen: { dataReport: TestReport; overViewContent: OverviewTemplate };
  TopThingDetailScreen: {
    /** An entry of a profile's template. */
    item: object;
    title?: string;
    /** In the asset store. */
    image?: string;
    gender?: number;
  };
  /** Shows the first section of the report. */
  BehaviorntelligenceDetail: {
    dataReport: TestReport;
    isSample?: boolean;
    overViewContent?: OverviewTemplate;
    title?: string;
  };
  /** Shows the first section of the report. */
  PotentialsDetailsScreen: {
    dataReport: TestReport;
    isSample?: boolean;
    /** A part of a bundle, told by an entry of its template. */
    isReportPlus?: boolean;
    test_section?: object;
  };
  NestlingPlusReportDetail: ReportByRecord;
  NestlingReportDetail:
    | ReportByRecord
    /** A part of a bundle, shown as it is. */
    | (ReportOpening & { dataReport: TestReport; isReportPlus: true });
  /** A scored result. */
  PhenoTypeScreen: ReportItem & {
    item: TestItem;
    /** 1 male, 2 female, 3 not known. */
    gender?: number;
    isKidService?: boolean;
    /** The code of a recommendation to bring into view. */
    moveToScoreMapper?: string;
  };
  /** Whether one cancer, or Asian flush, runs in the genes: an item of a report, or a trait of the genetic profile. */
  CancerHealthCareDetail: Partial<ReportItem> & {
    item: HealthTestItem & Pick<Trait, 'variant_count' | 'asian_flush_status' | 'isLocked'>;
    customer?: TestedPerson;
    fromGenetic?: boolean;
  };
  /** The genes behind a result, loaded by its ids or shown as they are. */
  ReportAnalyticScreen:
    | (Omit<ReportItem, 'testReportsID'> & { item: TestItem; fromTraitDetail?: false })
    | { fromTraitDetail: true; gene_items: GeneItem[]; item?: Pick<TestItem, 'category'> };
  ReportListOfGenHealth: { gene_items: GeneItem[] };
  /** A trait of a person's genetic profile, or a highlight of a report. */
  TraitDetailScreen: { item: Trait | Highlight; customer?: TestedPerson };
  /** A tested person, of whom the id is enough. */
  ProfileDetailScreen: { item: Partial<TrackingProfile> | GeneticProfile };
  DiscoveryDetail: { item: Discovery; customer?: TestedPerson };
  QAReportScreen: { readingGuides: ReadingGuide };
  SampleReportScreen: undefined;
}
