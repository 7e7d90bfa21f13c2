import type { ComponentType } from 'react';
import { HomePagePlaceholder } from '../../components/ComponentCatalogue';
import type { RootState } from '../../core/store/rootReducer';
import { grants } from '../../foundation/access';
import { USER_PEMISSION, userType } from '../../foundation/constants/permissions';
import ConsultationCard from '../consultation/ConsultationCard';
import HelloThere from '../greeting/HelloThere';
import ReportPreview from '../reportPreview/ReportPreview';
import ReportStrip from '../reportStrip/ReportStrip';
import TraitsTitle from '../traits/TraitsTitle';

type Condition = (state: RootState) => boolean;

export interface HomeRow {
  name: string;
  /** Absent: always. A card may still draw nothing, as long as it has nothing to tell. */
  isShown?: Condition;
  Card: ComponentType;
}

export const isNewHome: Condition = ({ global }) =>
  grants(global.configData.features_access, USER_PEMISSION.ACCESS_NEW_HOMEPAGE);

const isOldHome: Condition = (state) => !isNewHome(state);

export const isUserType =
  (type: number): Condition =>
  ({ userprofile }) =>
    userprofile.userprofile.user_type === type;

export const isWaiting = isUserType(userType.USER_TYPE_WAITING_FOR_REPORT_ONLY);
const isFresh = isUserType(userType.USER_TYPE_FRESH);
const isReported = isUserType(userType.USER_TYPE_ISSUED_REPORT);

const both =
  (...conditions: Condition[]): Condition =>
  (state) =>
    conditions.every((holds) => holds(state));

const awaitsReportCards: Condition = ({ reports: { testReports } }) =>
  Boolean(testReports.loading) && testReports.results.length === 0;

const hasReportCards: Condition = ({ reports }) => reports.testReports.results.length > 0;

/** The cards above the list of traits, from the top. */
const homeRows: readonly HomeRow[] = [
  { name: 'greeting', isShown: (state) => !isNewHome(state) || !isWaiting(state), Card: HelloThere },
  { name: 'consultation', Card: ConsultationCard },
  {
    name: 'reports-loading',
    isShown: both(isNewHome, (state) => !isFresh(state), awaitsReportCards),
    Card: HomePagePlaceholder.ListCardReport,
  },
  { name: 'reports', isShown: both(isNewHome, isReported, hasReportCards), Card: ReportStrip },
  { name: 'report-preview', isShown: isOldHome, Card: ReportPreview },
  { name: 'traits-title', Card: TraitsTitle },
];

export const shownRows = (state: RootState): HomeRow[] => homeRows.filter(({ isShown }) => !isShown || isShown(state));
