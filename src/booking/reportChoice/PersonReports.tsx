import { Image, StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { BookableProfile, BookableReport } from '../../core/booking/records';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import DoneMark from '../wizard/DoneMark';
import QuestionField from './QuestionField';
import ReportLine, { ReportWithLength } from './ReportLine';

interface Props {
  customer: BookableProfile['customer'];
  reports: BookableReport[];
  chosen: Id[];
  isForQuestions: boolean;
  questions: Record<Id, string>;
  onPress: (id: Id) => void;
  onQuestion: (id: Id, text: string) => void;
}

/** One person's reports. A single one needs no choice. */
export default function PersonReports(props: Props) {
  const { customer, reports, chosen, isForQuestions, questions, onPress, onQuestion } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const only = reports.length === 1 ? reports[0] : undefined;
  const field = (report: BookableReport) =>
    isForQuestions && <QuestionField report={report} question={questions[report.id]} onChange={onQuestion} />;

  return (
    <Card style={styles.card}>
      <View style={styles.person}>
        <DoneMark style={styles.mark} />
        <View style={styles.words}>
          <Text nOfLines={1} style={Fonts.text18Semi}>
            {customer?.name}
          </Text>
          {Boolean(customer?.tessaron_id) && (
            <Text style={[Fonts.text14, Fonts.textDimGray]}>{customer?.tessaron_id}</Text>
          )}
          {only && <ReportWithLength report={only} isForQuestions={isForQuestions} />}
        </View>
      </View>
      {only && isForQuestions && (
        <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>
          {t('booking.questions_to_answer')}
          <Text style={[Fonts.text14, { color: Colors.brickRed }]}>{'  *'}</Text>
        </Text>
      )}
      {only && field(only)}
      {!only &&
        reports.map((report) => (
          <View key={report.id}>
            <ReportLine
              report={report}
              isForQuestions={isForQuestions}
              isChosen={chosen.includes(report.id)}
              onPress={() => onPress(report.id)}
            />
            {field(report)}
          </View>
        ))}
    </Card>
  );
}

/** Tells that the whole family can come together. */
export function FamilyHint({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.hint} onPress={onPress} testID="family-hint">
      <Image source={Images.BANNER_FAMILY_BOOKING} style={styles.picture} resizeMode="contain" alt="" />
      <View style={styles.words}>
        <Text style={Fonts.text16Semi}>{t('booking.do_you_know')}</Text>
        <HtmlParagraph htmlContent={t('booking.do_you_know_description')} FontStyle={Fonts.text14} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  person: { flexDirection: 'row', alignItems: 'center', paddingBottom: scale(16) },
  mark: { marginRight: scale(14) },
  words: { flex: 1 },
  label: { marginBottom: scale(6) },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: scale(12),
    borderRadius: scale(8),
    backgroundColor: Colors.zumthor,
  },
  picture: { width: scale(64), height: scale(64), marginRight: scale(12) },
});
