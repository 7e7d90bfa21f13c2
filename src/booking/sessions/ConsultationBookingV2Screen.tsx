import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import Page from '../../components/page/Page';
import SectionTitle from '../../components/titles/SectionTitle';
import { useNow } from '../../components/useNow';
import { isToday } from '../../core/booking/isToday';
import { useHeldSessions, useOwnedTime } from '../../core/booking/loads';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import SessionDetail from '../sessionDetail/SessionDetail';
import DatedSession from './DatedSession';
import HeldSession from './HeldSession';
import OwnedTimeCard from './OwnedTimeCard';
import PastSession from './PastSession';
import SessionsHolder from './SessionsHolder';
import { pastSessions, upcomingSessions } from './sessionLists';
import { useBookingLists } from './useBookingLists';

/** The sessions of whoever may buy consultation time, and the time that is left. */
export default function ConsultationBookingV2Screen() {
  const { t } = useTexts();
  const { Common } = useTheme();
  const { sessions, lists, detail, show } = useBookingLists();
  const owned = useOwnedTime();
  const held = useHeldSessions();
  const now = useNow(lists);
  const tracks = owned.content ?? [];
  const upcoming = upcomingSessions(lists);
  const past = pastSessions(lists);
  const canBook = arrayFormat(lists.available).length > 0;
  const isEmpty = sessions.content !== undefined && !upcoming.length && !past.length;

  const pull = () => {
    sessions.refresh();
    owned.reload();
  };

  return (
    <>
      <Page
        title={t('booking.sessions')}
        ground={isEmpty ? Colors.white : Colors.azure}
        onRefresh={pull}
        refreshing={sessions.isRefreshing}
        toEdge
      >
        {/* The time that is left stands above the sessions, and would move them */}
        <Loaded
          page={{ ...sessions, content: owned.isLoading ? undefined : sessions.content }}
          loading={<SessionsHolder />}
        >
          {() => (
            <>
              <View style={Common.viewContent}>
                {tracks.length > 0 && <OwnedTimeCard tracks={tracks} canBook={canBook} />}
                {held.map((payment) => (
                  <HeldSession key={payment.id} payment={payment} />
                ))}
                {upcoming.length > 0 && <SectionTitle title={t('booking.upcoming')} />}
                {upcoming.map((session, position) => (
                  <DatedSession
                    key={session.id}
                    session={session}
                    position={position}
                    isToday={isToday(session, now)}
                    onPress={show}
                  />
                ))}
                {past.length > 0 && <SectionTitle title={t('booking.past_sessions')} />}
                {past.map((session) => (
                  <PastSession key={session.id} session={session} onPress={show} isGray />
                ))}
              </View>
              {isEmpty && (
                <EmptyState
                  title={t('booking.schedule_a_consultation')}
                  text={t('booking.there_is_no_available_session')}
                  drawing={Images.MULTIPE_BOOKING_AVAILABLE}
                />
              )}
            </>
          )}
        </Loaded>
      </Page>
      {canBook && (
        <View style={styles.foot} pointerEvents="box-none">
          <Button
            title={`+ ${t('booking.book_a_consultation_session')}`}
            style={[Common.shadowBig, styles.book]}
            onPress={() => NavigationHelper.navigate('ConsultationAppointmentBook')}
            testID="book-session"
          />
        </View>
      )}
      {detail && <SessionDetail {...detail} />}
    </>
  );
}

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Dimens.tabBarPaddingBottom + scale(20),
    alignItems: 'center',
  },
  book: { paddingHorizontal: scale(20) },
});
