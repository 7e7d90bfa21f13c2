import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { ReportClass } from '../../foundation/constants/reports';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import type { TextKey } from '../../foundation/texts/keys';
import { sendUnsentAnswers } from '../answers/sendAnswer';
import { getPaymentDetail } from '../cart/endpoints';
import { getGroupsQuestionsSurvey } from '../content/endpoints';
import type { PaymentRequest } from '../payments/records';
import type { TestReport } from '../reports/records';
import { errorText } from '../request/Request';
import { bodyOf } from '../request/reply';
import { canAccessFeature, checkAffiliateMode } from '../session/access';
import { shopKindOf } from '../shop/shopKind';
import { getState } from '../store/storeAccess';
import { NavigationHelper } from './NavigationHelper';
import type { ReportById, ReportByRecord } from './params/reports';
import { type ReportRoute, reportRoute, takesIds } from './reportRoute';
import { customerOnlyRoutes, customerTabs, type RouteName } from './routes';

/* What opens from several places, and needs more than the name of a route. */

/** The first page of the stack that is mounted: advocates have no home page. */
export function goHome(): void {
  if (checkAffiliateMode()[0]) NavigationHelper.popToTop();
  else NavigationHelper.navigate('TabHome');
}

export const alertText = (key: TextKey): void => showAlert('', t(key));
export const alertError = (error: unknown, fallback?: TextKey): void => showAlert('', errorText(error, fallback));

interface ReportParams {
  /** For screens that take the report's record. */
  record: ReportByRecord;
  /** For screens that take ids. */
  ids: ReportById;
}

const forCustomers = new Set<string>(['TabStack', ...customerTabs, ...customerOnlyRoutes]);

/** Whether the mounted stack has the page. Advocates lack some, and are told where it opens. */
export function canOpenHere(route: RouteName): boolean {
  if (!checkAffiliateMode()[0] || !forCustomers.has(route)) return true;
  alertText('opens_in_customer_mode');
  return false;
}

function openReportOn(route: ReportRoute, { record, ids }: ReportParams): void {
  if (!canOpenHere(route)) return;
  if (takesIds(route)) {
    const { customer, service } = record.report;
    const known = { person: customer?.name, colour: service?.representative_color_code };
    NavigationHelper.navigate(route, { ...ids, ...known });
  } else NavigationHelper.navigate(route, record);
}

export function openReport(reportClass: number, product: number, params: ReportParams): void {
  const generic = canAccessFeature(USER_PEMISSION.ACCESS_GENETIC_PROFILE);
  openReportOn(reportRoute(reportClass, product, { generic }), params);
}

function openListed(report: TestReport, choice: Parameters<typeof reportRoute>[2], isSample?: boolean): void {
  const {
    type = ReportClass.WELLNESS_CASS,
    score_mapper_id: testReportsID = 0,
    name,
    is_kid_service,
  } = report.service ?? {};
  openReportOn(reportRoute(type, testReportsID, choice), {
    record: { report, isSample },
    ids: { testReportsID, id: report.id, name, isAdult: !is_kid_service, report_class: type, isSample },
  });
}

/** Opens a report of a list: the user's own, or a sample that anybody may read. */
export const onPressViewReport = ({ report, isSample }: { report: TestReport; isSample?: boolean }): void =>
  openListed(report, { combo: true }, isSample);

/** Opens the sample report of a test on its buy page, which advocates have, too: they have no page for combined ones. */
export const openTestSample = (report: TestReport): void => openListed(report, {}, true);

/** Some reports have a page in customer mode alone. */
export function hasTestSample({ service }: TestReport): boolean {
  const route = reportRoute(service?.type ?? ReportClass.WELLNESS_CASS, service?.score_mapper_id ?? 0);
  return !checkAffiliateMode()[0] || !(customerOnlyRoutes as readonly string[]).includes(route);
}

/** Opens a card of the sample reports. */
export const openSampleReport = (report: TestReport): void => openListed(report, { sample: true }, true);

/** Advocates have one shop, whatever the customer's is. */
export function openProduct(id: Id | undefined): void {
  if (shopKindOf(getState()) === 'current') {
    NavigationHelper.navigate('ProductDetail', { serviceItem: { id } });
  } else {
    NavigationHelper.navigate('ShopDetailScreen', { idItem: id });
  }
}

/** Opens a screen with a payment request of the user's own; the service refuses those of others. */
export async function withPaymentRequest(id: Id | undefined, open: (request: PaymentRequest) => void): Promise<void> {
  try {
    const request = bodyOf(await getPaymentDetail(id ?? ''));
    if (request) open(request);
  } catch (error) {
    alertError(error);
  }
}

export const openPaymentRequest = (id: Id | undefined): Promise<void> =>
  withPaymentRequest(id, (itemTransaction) =>
    NavigationHelper.navigate('TransactionDetail', { itemTransaction, fromNoti: true }),
  );

export interface ConsultationIds {
  /** The tested person. */
  customer_id?: Id;
  appointment_id?: Id;
}

/** The survey before a consultation, at its first open group. */
export async function openPreSurvey({ customer_id = '', appointment_id = '' }: ConsultationIds): Promise<void> {
  if (!canOpenHere('FeedbackScreen')) return;
  try {
    // The form shows what an earlier visit could not send
    await sendUnsentAnswers();
    const survey = bodyOf(await getGroupsQuestionsSurvey({ customer_id, appointment_id }));
    if (!survey) return;
    if (survey.has_done) {
      alertText('feedback.thanks_for_completing');
      return;
    }
    const groupsQuest = arrayFormat(survey.groups);
    NavigationHelper.navigate('FeedbackScreen', {
      customer_id,
      appointment_id,
      isPreConsultation: true,
      groupsQuest,
      initialIndex: groupsQuest.findIndex((group) => !group.is_answered),
      customer: survey.customer,
    });
  } catch (error) {
    alertError(error);
  }
}
