import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import MessagePage from './MessagePage';

/** In place of questions that the service did not send. */
export default function NoQuestions() {
  const { t } = useTexts();
  return (
    <MessagePage
      picture={Images.IC_FEEDBACK_ERROR}
      title={t('feedback.your_feedback_from_have_no_ques')}
      testID="no-questions"
    >
      <Text style={styles.centred}>{t('feedback.please_check_again')}</Text>
    </MessagePage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
