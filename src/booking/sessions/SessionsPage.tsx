import PageScroll from '../../components/lists/PageScroll';
import RefreshControl from '../../components/lists/RefreshControl';
import EmptyState from '../../components/loading/EmptyState';
import SectionTitle from '../../components/titles/SectionTitle';
import { useNow } from '../../components/useNow';
import { isToday } from '../../core/booking/isToday';
import type { Appointment } from '../../core/booking/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { useTheme } from '../../foundation/theme/useTheme';
import PastSession from './PastSession';
import UpcomingSession from './UpcomingSession';

interface Props {
  upcoming: Appointment[];
  past: Appointment[];
  isRefreshing: boolean;
  refresh: () => void;
  show: (session: Appointment) => void;
}

export default function SessionsPage({ upcoming, past, isRefreshing, refresh, show }: Props) {
  const { t } = useTexts();
  const { Common } = useTheme();
  const now = useNow(upcoming);
  return (
    <PageScroll
      contentContainerStyle={Common.viewContent}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {upcoming.length > 0 && <SectionTitle title={t('booking.upcoming')} />}
      {upcoming.map((session) => (
        <UpcomingSession key={session.id} session={session} isToday={isToday(session, now)} onPress={show} />
      ))}
      {past.length > 0 && <SectionTitle title={t('booking.past_sessions')} />}
      {past.map((session) => (
        <PastSession key={session.id} session={session} onPress={show} />
      ))}
      {!upcoming.length && !past.length && (
        <EmptyState text={t('booking.schedule_a_consultation')} drawing={Images.SINGLE_BOOKING_AVAILABLE} />
      )}
    </PageScroll>
  );
}
