import type { ComponentType } from 'react';
import type { Kind } from '../../core/request/kinds';
import { mayUse } from '../../core/session/access';
import type { RootState } from '../../core/store/rootReducer';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import PickUpCard from '../../profiles/pickUp/PickUpCard';
import PreparedOrders from '../../shop/preparedOrders/PreparedOrders';
import HelloThere from '../cards/HelloThere';
import News from '../cards/News';
import SampleReports from '../cards/SampleReports';
import SurveyCard from '../cards/SurveyCard';
import ConsultationCard from '../consultation/ConsultationCard';
import Discounts from '../discounts/Discounts';
import MiniGenetic from '../miniGenetic/MiniGenetic';
import PendingPayment from '../pendingPayment/PendingPayment';
import ProductBanner from '../productBanner/ProductBanner';
import ReportPreview from '../reportPreview/ReportPreview';
import ReportCards from '../reportStrip/ReportCards';
import SuggestionForYou from '../suggestions/SuggestionForYou';
import TraitsTitle from '../traits/TraitsTitle';
import VoucherBanner from '../voucherBanner/VoucherBanner';
import Wallets from '../wallets/Wallets';
import { type Condition, isFresh, isHomeReady, isNewHome, isReported, isUserMissing, isWaiting } from './conditions';
import HomeFailed from './HomeFailed';
import HomeLoading from './HomeLoading';

export interface HomeRow {
  name: string;
  /** Absent: always. A card may still draw nothing, as long as it has nothing to tell. */
  isShown?: Condition;
  /** What tells whether there is a card, where that one keeps no place for itself meanwhile. */
  toldBy?: Kind;
  Card: ComponentType;
}

const isOldHome: Condition = (state) => !isNewHome(state);

/** The cards above the list of traits, from the top. */
const homeRows: readonly HomeRow[] = [
  { name: 'greeting', isShown: (state) => !isNewHome(state) || !isWaiting(state), Card: HelloThere },
  { name: 'wallets', toldBy: 'wallets', Card: Wallets },
  { name: 'survey', isShown: mayUse(USER_PEMISSION.ACCESS_SURVEY), toldBy: 'surveys', Card: SurveyCard },
  { name: 'pick-up', toldBy: 'kits', Card: PickUpCard },
  { name: 'pending-payment', toldBy: 'payments', Card: PendingPayment },
  { name: 'prepared-order', toldBy: 'preparedOrders', Card: PreparedOrders },
  { name: 'consultation', toldBy: 'sessions', Card: ConsultationCard },
  {
    name: 'mini-genetic',
    isShown: mayUse(USER_PEMISSION.ACCESS_MINI_GENETIC_PROFILE),
    toldBy: 'persons',
    Card: MiniGenetic,
  },
  { name: 'reports', isShown: (state) => isNewHome(state) && !isFresh(state), Card: ReportCards },
  { name: 'banners', Card: ProductBanner },
  { name: 'report-preview', isShown: isOldHome, Card: ReportPreview },
  // One card, whose place tells how much it matters to this user
  { name: 'vouchers-first', isShown: (state) => !isReported(state), Card: VoucherBanner },
  { name: 'suggestions', isShown: isNewHome, toldBy: 'suggestions', Card: SuggestionForYou },
  { name: 'vouchers', isShown: isReported, Card: VoucherBanner },
  { name: 'discounts', Card: Discounts },
  { name: 'sample-reports', isShown: isOldHome, Card: SampleReports },
  { name: 'news', isShown: isOldHome, Card: News },
  { name: 'traits-title', Card: TraitsTitle },
];

const rowsOfNobody: readonly HomeRow[] = [
  { name: 'loading', isShown: (state) => !isUserMissing(state), Card: HomeLoading },
  { name: 'failed', isShown: isUserMissing, Card: HomeFailed },
];

export const shownRows = (state: RootState): HomeRow[] =>
  (isHomeReady(state) ? homeRows : rowsOfNobody).filter(({ isShown }) => !isShown || isShown(state));
