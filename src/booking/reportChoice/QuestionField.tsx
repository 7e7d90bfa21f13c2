import { StyleSheet } from 'react-native';
import TextBox from '../../components/inputs/TextBox';
import type { BookableReport } from '../../core/booking/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  report: BookableReport;
  question: string | undefined;
  onChange: (id: BookableReport['id'], text: string) => void;
}

/** What the customer wants to know about one report. */
export default function QuestionField({ report, question = '', onChange }: Props) {
  const { t } = useTexts();
  return (
    <TextBox
      value={question}
      onChangeText={(text) => onChange(report.id, text)}
      placeholder={t('booking.please_provide_your_queries')}
      accessibilityLabel={`${t('booking.questions_to_answer')}: ${report.name ?? ''}`}
      containerStyle={styles.box}
      testID={`question-${report.id}`}
    />
  );
}

// The example in the empty field takes five lines on a narrow phone
const styles = StyleSheet.create({ box: { minHeight: scale(124), marginBottom: scale(16) } });
