/*
 * Defines the rows of the policy menu and what a press on each one opens. Documents kept in the
 * app go to PolicyDetailScreen as a title and a loader, while terms, privacy and the printing
 * service go to WVScreen with a page id or an address. Each row gets the language at the time of
 * the press, so this list can be built once and still follow a change of language.
 */
import type { LoadPolicy } from '../../core/content/policies';
import { sitePage } from '../../core/content/sitePages';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { buildKeys } from '../../foundation/config';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { getLanguage } from '../../foundation/texts/getLanguage';
import { Language } from '../../foundation/texts/i18n';
import type { TextKey } from '../../foundation/texts/keys';
import { policyDetail } from './policyTexts';

interface PolicyRow {
  /**
   * Also the key of the row in the menu, so it must be unique.
   */
  title: TextKey;
  eventName: string;
  open: (language: string) => void;
}

/**
 * The endings have to match the values of title_content, from which the key is put together.
 */
type InThreeLanguages = Record<'contentVN' | 'contentEN' | 'contentCN', LoadPolicy>;

/**
 * Passes the loader on uncalled; the import starts on the detail screen, which can repeat it after
 * a failure.
 */
const openText = (title: TextKey, content: LoadPolicy) =>
  NavigationHelper.navigate('PolicyDetailScreen', { title, content });

const inThree = (title: TextKey, text: InThreeLanguages) => ({
  title,
  // For "zh-CN" the suffix is CN, which gives contentCN; a language without texts of its own, such
  // as "un" in the tests, gets contentEN.
  open: (language: string) => openText(title, text[`content${getLanguage(language).title_content}`]),
});

/** Chinese readers get the English text. */
const inTwo = (title: TextKey, text: Omit<InThreeLanguages, 'contentCN'>) => ({
  title,
  open: (language: string) => openText(title, language === Language.VN ? text.contentVN : text.contentEN),
});

/** The menu of policies, from the top. */
export const policyRows: readonly PolicyRow[] = [
  {
    ...inThree('general_transaction', policyDetail.policyGeneral),
    eventName: AnalyticTracking.CLICK_GENERAL_TRACSACTION,
  },
  {
    ...inTwo('service_delivery_process', policyDetail.serviceDelivery),
    eventName: AnalyticTracking.CLICK_SERVICE_DELIVERY_PROCESS,
  },
  {
    title: 'terms_of_service',
    eventName: AnalyticTracking.CLICK_TERM_OF_SERVICE,
    // The page id differs by language: the tests expect 20010 for Vietnamese and 20011 for
    // Chinese.
    open: (language) => NavigationHelper.navigate('WVScreen', { id: sitePage('terms', language) }),
  },
  {
    title: 'private_policy',
    eventName: AnalyticTracking.CLICK_PRIVACY_POLICY,
    open: (language) => NavigationHelper.navigate('WVScreen', { id: sitePage('privacy', language) }),
  },
  {
    ...inThree('payment_method', policyDetail.paymentMethod),
    eventName: AnalyticTracking.CLICK_POLICY_PAYMENT_METHOD,
  },
  {
    ...inTwo('return_policy_complaint', policyDetail.policyComplaint),
    eventName: AnalyticTracking.CLICK_RETURN_POLICY_COMPLAINT,
  },
  {
    ...inThree('service_exchange_cancellation_refund_policy', policyDetail.serviceExchange),
    eventName: AnalyticTracking.SERVICE_EXCHANGE_CANCELLATION_REFUND_POLICY,
  },
  {
    title: 'policy.printing_report_decoding_service',
    eventName: AnalyticTracking.PRINTING_REPORT_POLICY,
    // Only Chinese is shortened, from "zh-CN" to "zh"; other codes pass as they are, so "vi" ends
    // the address with lang=vi. This row hands over a url where the other web pages hand over an
    // id.
    open: (language) => {
      const lang = language === Language.CN ? 'zh' : language;
      // The web site counts on exactly this query
      const url = `${buildKeys.WEB_BASE}/report-printing-request?source=ios&&lang=${lang}`;
      NavigationHelper.navigate('WVScreen', { url });
    },
  },
];
