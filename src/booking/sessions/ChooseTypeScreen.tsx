import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Card from '../../components/elements/Card';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import Page from '../../components/page/Page';
import PageTitle from '../../components/titles/PageTitle';
import { buysTime } from '../../core/booking/buysTime';
import { useSessions } from '../../core/booking/loads';
import type { BookableProfile } from '../../core/booking/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { countReports } from './sessionLists';

const { CLICK_BOOK_IN_DEPTH_CONSULTATION, CLICK_BOOK_QNA } = AnalyticTracking.booking;

function bookInDepth(profiles: BookableProfile[], isBought: boolean): void {
  if (isBought) NavigationHelper.navigate('ConsultationAppointmentBook');
  else if (profiles.length === 1) {
    NavigationHelper.navigate('AppointmentBooking', { dataReport: profiles[0], fromHome: true });
  } else NavigationHelper.navigate('ConsultationBooking', { tabFocus: 1 });
}

const bookQuestions = (profiles: BookableProfile[]): void =>
  NavigationHelper.navigate('AppointmentBooking', {
    ...(profiles.length === 1 ? { dataReport: profiles[0] } : { familyBooking: true }),
    type_of_consultation: 'Q_AND_A',
    fromHome: true,
  });

/** An in-depth consultation, or answers to questions? */
export default function ChooseTypeScreen() {
  const { t } = useTexts();
  const lists = useSessions().content;
  const isBought = useAppSelector(buysTime);
  const inDepth = arrayFormat(lists?.available);
  const forQuestions = arrayFormat(lists?.available_q_and_a);
  // On a short phone they would stand on the lower "Book"
  useNoFloatingButtons();

  return (
    <Page ground={Colors.azure}>
      <PageTitle title={t('booking.choose_type_of_session')} />
      <KindCard
        picture={Images.ic_indepth_section}
        title={t('booking.in_depth_consultation')}
        text={t('booking.provide_indepth_consultation')}
        length={t('booking.m15_2h_per_session')}
        count={lists && countReports(inDepth)}
        onPress={() => bookInDepth(inDepth, isBought)}
        eventName={CLICK_BOOK_IN_DEPTH_CONSULTATION}
      />
      <KindCard
        picture={Images.ic_qna_section}
        title={t('booking.questions_to_answer')}
        text={t('booking.focus_on_addressing_specific')}
        length={t('booking.m15_30m_per_session')}
        count={lists && countReports(forQuestions)}
        onPress={() => bookQuestions(forQuestions)}
        eventName={CLICK_BOOK_QNA}
      />
    </Page>
  );
}

interface KindCardProps {
  picture: ImageSourcePropType;
  title: string;
  text: string;
  length: string;
  /** Reports that can be talked about, as far as that is known. */
  count: number | undefined;
  onPress: () => void;
  eventName: string;
}

function KindCard({ picture, title, text, length, count, onPress, eventName }: KindCardProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { pluralizeString } = useFormats();
  const facts = [length];
  if (count !== undefined) {
    facts.unshift(pluralizeString(count, 'booking.eligible_report', 'booking.eligible_reports').trim());
  }
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={picture} style={styles.picture} resizeMode="contain" alt="" />
        <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.title]}>
          {title}
        </Text>
      </View>
      <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>{text}</Text>
      {facts.map((fact) => (
        <View key={fact} style={styles.fact}>
          <SvgIcon name="icon_report" width={scale(16)} />
          <Text style={Fonts.text14}>{fact}</Text>
        </View>
      ))}
      <Button
        title={t('booking.book')}
        style={styles.button}
        onPress={onPress}
        eventName={eventName}
        accessibilityLabel={`${t('booking.book')}: ${title}`}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(14) },
  picture: { width: scale(52), height: scale(52) },
  title: { flex: 1 },
  text: { marginTop: scale(12), marginBottom: scale(4), lineHeight: scale(24) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: scale(8), marginTop: scale(8) },
  button: { minHeight: scale(44), marginTop: scale(16) },
});
