/*
 * Puts the stages of an ordered test into one table, so that a view can go through it instead of
 * treating each stage by itself. An entry ties a status value to its label, the field holding its
 * count, its colour, its two icons and its event. The array's order is the order of the stages, so
 * a new entry has to go where it belongs in the course of a test.
 */
import type { ImageSourcePropType } from 'react-native';
import type { AdvocateService } from '../../../core/advocate/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { STATUS_SERVICE_PROCESS } from '../../../foundation/constants/leads';
import type { TextKey } from '../../../foundation/texts/keys';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';

const events = AnalyticTracking.advocate;

interface ServiceStage {
  /**
   * The status that stands for this stage, taken from the shared constants rather than written out
   * here.
   */
  value: number;
  /**
   * A key and not the words, so the table is the same in every language.
   */
  text: TextKey;
  /**
   * Names the field of the advocate's record to read the number from; the compiler refuses a name
   * which that type lacks.
   */
  count: keyof AdvocateService;
  /** Six hexadecimal digits. */
  color: string;
  /**
   * A function, so that the image is looked up when it is called and not when this module loads.
   */
  icon: () => ImageSourcePropType;
  /**
   * The `_select` counterpart of `icon`, looked up just as late.
   */
  coloredIcon: () => ImageSourcePropType;
  eventName: string;
}

/** What happens to an ordered test, from the first day to the last. */
export const serviceStages: readonly ServiceStage[] = [
  {
    value: STATUS_SERVICE_PROCESS.customer_receive,
    text: 'affiliate.total_sample_customer_received',
    count: 'total_sample_customer_received',
    color: Colors.janitor,
    icon: () => Images.ic_status_send_user,
    coloredIcon: () => Images.ic_status_send_user_select,
    eventName: events.SELECT_KIT_SENT_TO_CUSTOMER,
  },
  {
    value: STATUS_SERVICE_PROCESS.sample_collection_tessaron,
    text: 'affiliate.total_sample_collection_tessaron',
    count: 'total_sample_collection_tessaron',
    color: Colors.greenApple,
    icon: () => Images.ic_status_sample_collect,
    coloredIcon: () => Images.ic_status_sample_collect_select,
    eventName: events.SELECT_SAMPLE_ARRIVED_TESSARON,
  },
  {
    value: STATUS_SERVICE_PROCESS.sample_collection_us,
    text: 'affiliate.total_sample_collection_us',
    count: 'total_sample_collection_us',
    color: Colors.brightViolet,
    icon: () => Images.ic_status_collection_us,
    coloredIcon: () => Images.ic_status_collection_us_select,
    eventName: events.SELECT_SAMPLE_SENT_TO_US,
  },
  {
    value: STATUS_SERVICE_PROCESS.test_report_issuance,
    text: 'affiliate.total_test_report_issuance',
    count: 'total_test_report_issuance',
    color: Colors.brightOrange,
    icon: () => Images.ic_status_report_issued,
    coloredIcon: () => Images.ic_status_report_issued_select,
    eventName: events.SELECT_ISSUED_REPORT,
  },
  {
    value: STATUS_SERVICE_PROCESS.customer_consult,
    text: 'affiliate.total_customer_consult',
    count: 'total_customer_consult',
    color: Colors.pathogenicColor,
    icon: () => Images.ic_status_consultation,
    coloredIcon: () => Images.ic_status_consultation_select,
    eventName: events.SELECT_CONSULTED_REPORT,
  },
];
