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

/** The formats that follow the language, for components: these draw again when it changes. */
export const useFormats = () => formatsIn(useLanguage());
