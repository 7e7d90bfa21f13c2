import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import AvailableCard from '../../booking/cards/AvailableCard';
import AvailableCardV2 from '../../booking/cards/AvailableCardV2';
import ConsultationItem from '../../booking/cards/ConsultationItem';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import Outdated from '../../components/loading/Outdated';
import CardNotifyHolder from '../../components/skeletons/CardNotifyHolder';
import { useNow } from '../../components/useNow';
import { homeShape } from '../../core/account/homeLoad';
import { buysTime } from '../../core/booking/buysTime';
import { useSessions } from '../../core/booking/loads';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { actionHomeLoaded } from '../../core/store/sharedActions';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { isNewHome } from '../homePage/conditions';
import { bookingCard } from './bookingCard';
import { openBooking } from './bookingEntry';
import TodayHolder from './TodayHolder';
import { todaysAppointments } from './todaysAppointments';

/** Today's consultations, and those that can still be booked. */
export default function ConsultationCard() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const dispatch = useAppDispatch();
  // The home page asks for them in its own order first
  const isHomeLoaded = useAppSelector(({ insist }) => insist.isHomeLoaded);
  const sessions = useSessions({ isWanted: isHomeLoaded });
  const lists = sessions.content;
  const isNew = useAppSelector(isNewHome);
  const isBought = useAppSelector(buysTime);
  const inDepth = arrayFormat(lists?.available);
  const questions = arrayFormat(lists?.available_q_and_a);
  const now = useNow(lists);
  const today = todaysAppointments(arrayFormat(lists?.incoming), now);
  const lastHome = useAppSelector(({ userprofile }) => userprofile.lastHome);
  const expected = isHomeLoaded ? undefined : lastHome;
  const distance = { marginBottom: scale(isNew ? 30 : 50) };

  // What has been booked since the page was loaded has its place at the next visit, too
  useEffect(() => {
    if (isHomeLoaded && lists) dispatch(actionHomeLoaded(homeShape(lists)));
  }, [dispatch, isHomeLoaded, lists]);

  // Nothing came, and somebody may be called today
  if (isHomeLoaded && sessions.hasEnded && !lists) {
    return (
      <Loaded page={sessions} isPart>
        {() => null}
      </Loaded>
    );
  }
  if (!inDepth.length && !questions.length && !today.length) {
    const isBooked = todaysAppointments(arrayFormat(expected?.booked), now).length > 0;
    return (
      <>
        {isBooked && <TodayHolder />}
        {expected?.hasSessions && (
          <View style={styles.holder}>
            <CardNotifyHolder />
          </View>
        )}
      </>
    );
  }
  return (
    <View>
      {sessions.hasReloadFailed && <Outdated onPress={sessions.reload} />}
      {today.length > 0 && (
        <>
          <Text style={[Fonts.text18Semi, styles.title]}>
            {today.length === 1
              ? t('booking.got_a_consultation')
              : t('booking.got_n_consultation', { number: today.length })}
          </Text>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
            {today.map((item, index) => (
              <ConsultationItem key={index} item={item} />
            ))}
          </ScrollView>
        </>
      )}
      {inDepth.length > 0 && !questions.length && isBought ? (
        <AvailableCardV2
          listAvailable={inDepth}
          onPress={() => NavigationHelper.navigate('ConsultationAppointmentBook')}
          containerItem={distance}
        />
      ) : (
        inDepth.length + questions.length > 0 && (
          <View ref={bookingCard}>
            <AvailableCard
              listAvailable={inDepth}
              listAvailableQnA={questions}
              onPress={() => openBooking(inDepth, questions)}
              containerItem={distance}
            />
          </View>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Other pages begin with it, so it keeps a distance above
  holder: { marginTop: -scale(10) },
  title: { paddingHorizontal: percentOfWidth(5.33), marginBottom: scale(10) },
  list: {
    gap: scale(12),
    paddingLeft: percentOfWidth(5.5),
    paddingRight: 50,
    paddingVertical: scale(5),
    marginBottom: scale(25),
  },
});
