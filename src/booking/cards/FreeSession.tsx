/*
 * Renders the body of a card that offers a free consultation, from the title down to the booking
 * button. Everything arrives through props and nothing is kept in state, so a press goes straight
 * to `onPress`. `PersonLine` writes the persons and the time, an HTML paragraph tells what the
 * session is about, and a last line names the reports.
 */
import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import PersonLine from './PersonLine';

interface Props {
  reportText: string;
  /** The offer covers several reports, and the card stands on none of them. */
  isForAll: boolean;
  isForQuestions: boolean;
  /**
   * Brings the line of reports too, even where `isForAll` is false.
   */
  isFamily: boolean;
  name: string;
  others: number;
  time?: string;
  onPress?: () => void;
}

/** Offers a free session. */
export default function FreeSession(props: Props) {
  const { reportText, isForAll, isForQuestions, isFamily, name, others, time, onPress } = props;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  // This value goes into a text rendered as HTML, hence the escaping; the plain text further down
  // takes `reportText` as it is.
  const report = { report: escapeHtml(reportText) };
  // The general texts have no place for a report, so no values are passed. An offer of questions
  // on one report ends at `receive_qna_report`.
  const about = isForAll
    ? t(isForQuestions ? 'receive_qna_gen' : 'receive_in_depth_gen')
    : t(isForQuestions ? 'receive_qna_report' : 'receive_in_depth_report', report);

  return (
    <>
      <Text style={[Fonts.text16Semi, styles.title]}>{t('free_consult_available')}</Text>
      <PersonLine name={name} others={others} time={time} />
      <HtmlParagraph htmlContent={about} FontStyle={Fonts.text14} containerStyle={styles.about} />
      <Text style={Fonts.text14}>
        {(isForAll || isFamily) && (
          <>
            {t('for_reports')}
            <Text style={Fonts.text14Semi}>{`${reportText}.`}</Text>
          </>
        )}
      </Text>
      <Touchable
        style={[Common.button.buttonBottom, styles.button]}
        onPress={onPress}
        eventName={AnalyticTracking.booking.CLICK_BOOK_CONSULTATION}
      >
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('booking.book_consultation')}</Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: scale(4) },
  about: { marginVertical: scale(8) },
  button: { height: scale(44), marginTop: scale(12) },
});
