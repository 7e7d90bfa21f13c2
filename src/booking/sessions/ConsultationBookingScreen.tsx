import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import Loaded from '../../components/loading/Loaded';
import Outdated from '../../components/loading/Outdated';
import Page from '../../components/page/Page';
import type { RenderTab } from '../../components/tabs/ScrollableTab';
import SwipeTabs from '../../components/tabs/SwipeTabs';
import { seenBookingAvailableList } from '../../core/booking/endpoints';
import type { RouteParams } from '../../core/navigation/routes';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import SessionDetail from '../sessionDetail/SessionDetail';
import AvailablePage from './AvailablePage';
import BookingsTab from './BookingsTab';
import SessionsHolder from './SessionsHolder';
import SessionsPage from './SessionsPage';
import { bookableProfiles, pastSessions, unseenReports, upcomingSessions } from './sessionLists';
import { useBookingLists } from './useBookingLists';

const { CLICK_SESSION_TAB, CLICK_AVAIABLE_TAB } = AnalyticTracking.booking;

/** What is booked, and what can be booked without payment. */
export default function ConsultationBookingScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'ConsultationBooking'>) {
  const { t } = useTexts();
  const [page, setPage] = useState(params?.tabFocus ?? 0);
  const [isAlerted, setAlerted] = useState(true);
  const { sessions, lists, detail, show } = useBookingLists();
  const profiles = bookableProfiles(lists);
  const unseen = unseenReports(profiles);
  // They would stand on the last "Book"
  useNoFloatingButtons(page === 1);

  const see = () => {
    if (!unseen.length) return;
    setAlerted(false);
    // Nobody waits for the answer: the next visit tells what the service knows
    seenBookingAvailableList(unseen).catch(() => undefined);
  };
  const renderTab: RenderTab = (label, page, isActive, goToPage) => {
    const isAvailable = page === '1';
    return (
      <BookingsTab
        label={label}
        isActive={isActive}
        onPress={() => {
          goToPage(Number(page));
          if (isAvailable) see();
        }}
        eventName={isAvailable ? CLICK_AVAIABLE_TAB : CLICK_SESSION_TAB}
        count={isAvailable ? profiles.length : 0}
        isNew={isAlerted && unseen.length > 0}
      />
    );
  };
  const { isRefreshing, refresh } = sessions;
  // One line above both pages tells that they may be out of date
  const inPlace = (page: ReactNode) => (
    <Loaded page={{ ...sessions, hasReloadFailed: false }} loading={<SessionsHolder />}>
      {() => page}
    </Loaded>
  );

  return (
    <Page title={t('booking.consultation_bookings')} ground={Colors.azure} hasList>
      {sessions.hasReloadFailed && <Outdated onPress={sessions.reload} />}
      <SwipeTabs
        initialPage={params?.tabFocus}
        onChangePage={setPage}
        renderTab={renderTab}
        pages={[
          {
            label: t('booking.sessions'),
            content: inPlace(
              <SessionsPage
                upcoming={upcomingSessions(lists)}
                past={pastSessions(lists)}
                isRefreshing={isRefreshing}
                refresh={refresh}
                show={show}
              />,
            ),
          },
          {
            label: t('booking.available_bookings'),
            content: inPlace(
              <AvailablePage
                profiles={profiles}
                isFamily={arrayFormat(lists.available).length > 1}
                isRefreshing={isRefreshing}
                refresh={refresh}
              />,
            ),
          },
        ]}
      />
      {detail && <SessionDetail {...detail} />}
    </Page>
  );
}
