import { getCurrency } from '../prices';
import { perLanguage, useLanguage } from '../texts/perLanguage';
import { getDataMiniChartAdvocate, getListMonth, makeDataBranches } from './advocateChart';
import { convertMinutesToHour, convertMinutesToHourShort, getSessionBookingTime } from './bookingLengths';
import {
  dateFormat,
  dateTimestamp,
  formatDateDisplay,
  formatTimeDisplay,
  getTimeDisplay,
  getTimeDisplayNotifications,
} from './dates';
import { useTimeZone } from './useTimeZone';
import { pluralizeString } from './words';

const formatsIn = perLanguage({
  convertMinutesToHour,
  convertMinutesToHourShort,
  dateFormat,
  dateTimestamp,
  formatDateDisplay,
  formatTimeDisplay,
  getCurrency,
  getDataMiniChartAdvocate,
  getListMonth,
  getSessionBookingTime,
  getTimeDisplay,
  getTimeDisplayNotifications,
  makeDataBranches,
  pluralizeString,
});

/** The formats that follow language and time zone, for components: these draw again when one changes. */
export const useFormats = () => formatsIn(useLanguage(), useTimeZone());
