import type { Id } from '../../foundation/id';
import type { Content } from '../content/records';
import { getNextRequest } from '../request/paging';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page, QueryRecord } from '../request/types';
import { getApiForWeb } from '../request/webContent';
import type {
  Discovery,
  GeneItem,
  GenericReport,
  GeneticProfile,
  HealthTestItem,
  OverviewTemplate,
  PdfRequest,
  PersonConfirmation,
  PreviewReports,
  ReadingGuide,
  ReportCodeRequest,
  SampleReport,
  TestItem,
  TestReport,
  Trait,
  TraitIcon,
  UnlockableReport,
} from './records';

// Reports

export const previewReports = () => service.call<PreviewReports>({ url: '/api/v3/customers/preview-reports/' });

export const getSampleReport = () => service.call<SampleReport[]>({ url: '/api/v1/test-report/sample-report/' });

/** The report cards. */
export const getListTestReport = () => service.call<Page<TestReport>>({ url: '/api/v2/test-report-card/' });

export const getListTestReportNext = (address: string) => getNextRequest<TestReport>(address);

export const getTestReportDetail = (reportId: Id) =>
  service.call<TestReport>({ url: path`/api/v1/test-report/${reportId}/` });

/** A report that tells its results trait by trait. */
export const getTestGenericReportDetail = (reportId: Id) =>
  service.call<GenericReport>({ url: path`/api/v2/test-report/${reportId}/` });

// These four take the innermost id first and the report's after the section's

export const getTestReportItemDetail = (itemId: Id, sectionId: Id, reportId: Id) =>
  service.call<TestItem>({
    url: path`/api/v1/test-report/${reportId}/test-section/${sectionId}/test-item/${itemId}/`,
  });

export const getTestReportHealthItemDetail = (itemId: Id, sectionId: Id, reportId: Id) =>
  service.call<HealthTestItem>({
    url: path`/api/v1/test-report/${reportId}/test-section/${sectionId}/health-test-item/${itemId}/`,
  });

export const getTestReportGenList = (itemId: Id, sectionId: Id, reportId: Id) =>
  service.call<Page<GeneItem>>({
    url: path`/api/v1/test-report/${reportId}/test-section/${sectionId}/test-item/${itemId}/gene-item/`,
  });

export const getTestReportGenDetail = (itemId: Id, sectionId: Id, reportId: Id, geneId: Id) =>
  service.call<GeneItem>({
    url: path`/api/v1/test-report/${reportId}/test-section/${sectionId}/test-item/${itemId}/gene-item/${geneId}/`,
  });

/** One person's reports in short. */
export const getLiteTestReport = (personId: Id) =>
  service.call<{ test_reports?: TestReport[] }>({ url: path`/api/v1/customer/${personId}/lite-test-reports/` });

export const getListUnlockableReport = (personId: Id) =>
  service.call<Page<UnlockableReport>>({ url: path`/api/v2/customer/${personId}/unlockable-report/` });

export const getOverviewTemplates = (code: string) =>
  service.call<{ content?: OverviewTemplate }>({ url: path`/api/v1/report-overview-templates/${code}/` });

/** Which of these products the user has a report of. */
export const checkExistsTestReports = (data: { score_mapper_ids: number[] }) =>
  service.call<{ exists?: boolean; reports?: { tessaron_id?: string }[] }>({
    url: '/api/v2/test-report/exists-score-mapper-ids/',
    method: 'POST',
    data,
  });

export const getReadingGuides = (serviceId: Id) =>
  getApiForWeb<Content<ReadingGuide[]>>(path`v1/report-reading-guides/report-reading-guides/?service_ids=${serviceId}`);

export const getReadingGuide = (guideId: Id) =>
  getApiForWeb<Content<ReadingGuide>>(path`v1/report-reading-guides/report-reading-guides/${guideId}`, {
    include: 'topics,topics.items',
  });

// A report as PDF by e-mail, and the codes that guard it

export const requestPDF = (data: PdfRequest) =>
  service.call({ url: '/api/v1/pdf-report-request/make-request/', method: 'POST', data });

export const requestOtpPdf = (data: ReportCodeRequest) =>
  service.call({ url: '/api/v1/mobile-auth/request-otp-pdf-email/', method: 'POST', data });

export const resendOtpPdf = (data: ReportCodeRequest) =>
  service.call({ url: '/api/v1/mobile-auth/resend-otp-pdf-email/', method: 'POST', data });

export const requestOtpConfirmCustomer = (data: ReportCodeRequest) =>
  service.call({ url: '/api/v3/customer-confirm-info/request-otp/', method: 'POST', data });

export const confirmCustomerInfo = (data: PersonConfirmation) =>
  service.call({ url: '/api/v3/customer-confirm-info/confirm/', method: 'POST', data });

// The genetic profile of a tested person. The query of a next page's address gives the further pages of its lists.

export const getCustomerGeneticProfile = (personId: Id) =>
  service.call<GeneticProfile>({ url: path`/api/v2/customer/${personId}/` });

export const getListTraitsGenetic = (personId: Id, params?: QueryRecord) =>
  service.call<Page<Trait>>({ url: path`/api/v2/customer/${personId}/trait/`, params });

export const getTraitDetailGenetic = (personId: Id, traitId: Id, traitType: number) =>
  service.call<Trait>({ url: path`/api/v2/customer/${personId}/trait/${traitId}/?trait_type=${traitType}` });

export const getListDiscoveriesGenetic = (personId: Id, params?: QueryRecord) =>
  service.call<Page<Discovery>>({ url: path`/api/v2/customer/${personId}/discovery/`, params });

export const getDiscoveryDetailGenetic = (personId: Id, discoveryId: Id) =>
  service.call<Discovery>({ url: path`/api/v2/customer/${personId}/discovery/${discoveryId}/` });

export const getIconTraits = () => service.call<TraitIcon[]>({ url: '/api/v2/trait/icon/' });
