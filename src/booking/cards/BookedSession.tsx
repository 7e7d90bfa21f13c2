import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { copyText } from '../../components/copy/copyText';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { slotOf } from '../../core/booking/slotOf';
import { useSlotTexts } from '../../core/booking/slotText';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { meetingType } from '../../foundation/constants/booking';
import { urlFormat } from '../../foundation/formats/addresses';
import { useFormats } from '../../foundation/formats/useFormats';
import { capitalizeWords } from '../../foundation/formats/words';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import { type Consultation, callLine, scheduledLength } from './consultationTexts';
import PersonLine from './PersonLine';

interface Props {
  item: Consultation;
  reportText: string;
  name: string;
  others: number;
}

const Icon = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} style={styles.icon} resizeMode="contain" />
);

function MeetLink({ link }: { link: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.icon} />
      <Touchable style={styles.fill} onPress={() => openExternal(urlFormat(link))} accessibilityRole="link">
        <Text nOfLines={1} style={[Fonts.text14, Fonts.textBlue]}>
          {link}
        </Text>
      </Touchable>
      <Touchable
        onPress={() => copyText(link)}
        eventName={AnalyticTracking.booking.CLICK_COPY_GOOGLE_MEET_LINK}
        accessibilityLabel={link}
        hitSlop={10}
      >
        <Image source={Images.COPY_ICON} style={styles.copy} resizeMode="contain" />
      </Touchable>
    </View>
  );
}

export default function BookedSession({ item, reportText, name, others }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat, convertMinutesToHour } = useFormats();
  const { slotText } = useSlotTexts();
  const { meeting_type: meeting, text } = item.consultation_method ?? {};
  const isInPerson = meeting === meetingType.meetUp;
  const sign = meeting === meetingType.google_meet ? Images.IC_BK_MEET : Images.IC_BK_PHONE;
  const called = callLine(item);
  const who = [called.name, called.phone && `(${called.phone})`].filter(Boolean).join(' ');
  const minutes = scheduledLength(item);

  return (
    <>
      <View style={styles.top}>
        <Text nOfLines={2} style={[Fonts.text16Semi, styles.reports]}>
          {reportText}
        </Text>
        <Text nOfLines={1} style={[Fonts.text14Semi, Fonts.textBlue, styles.kind]}>
          {meeting !== undefined && t(isInPerson ? 'booking.meet_up' : 'booking.online')}
        </Text>
      </View>
      <PersonLine
        name={name}
        others={others}
        time={minutes === undefined ? undefined : convertMinutesToHour(minutes)}
      />
      <View style={styles.row}>
        <Icon source={isInPerson ? Images.IC_PIN : sign} />
        {meeting === meetingType.online && who ? (
          <HtmlParagraph
            htmlContent={t('booking.we_will_call', { who: escapeHtml(who) })}
            FontStyle={Fonts.text14}
            containerStyle={styles.fill}
          />
        ) : (
          <Text style={[Fonts.text14, styles.fill]}>{text}</Text>
        )}
      </View>
      {meeting === meetingType.google_meet && Boolean(item.consultant?.google_meet_link) && (
        <MeetLink link={item.consultant?.google_meet_link ?? ''} />
      )}
      <View style={styles.row}>
        <Icon source={Images.IC_BK_CALENDAR} />
        <View style={styles.fill}>
          <Text style={Fonts.text14}>{capitalizeWords(dateFormat(item.scheduled_at, 'dddd, LL'))}</Text>
          <Text style={Fonts.text14Semi}>{slotText(slotOf(item))}</Text>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: scale(4) },
  reports: { maxWidth: percentOfWidth(65), flexShrink: 1 },
  kind: { flexShrink: 0, marginLeft: scale(8) },
  row: { flexDirection: 'row', marginTop: scale(10) },
  icon: { width: scale(20), height: scale(20), marginRight: scale(10) },
  fill: { flex: 1 },
  copy: { width: scale(20), height: scale(20), marginLeft: scale(10) },
});
