import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LoadingModal from '../../components/loading/LoadingModal';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { FeedbackParams } from '../../core/navigation/params/home';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import HomeButton from '../questions/HomeButton';
import MessagePage from '../questions/MessagePage';
import NoQuestions from '../questions/NoQuestions';
import QuestionList from './QuestionList';
import { useFeedbackForm } from './useFeedbackForm';

/** What a customer thinks of a consultation, on one page. */
export default function FeedbackForm(params: FeedbackParams) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { questions, answers, setAnswers, isComplete, isBusy, isFinished, submitFormAnswer } = useFeedbackForm(params);
  // The keyboard would cover the bar at the foot: then it stands after the last question
  const isTyping = useKeyboardHeight() > 0;
  const submit = (
    <Touchable
      style={[styles.submit, isTyping && styles.inPage, !isComplete && styles.disabled]}
      onPress={submitFormAnswer}
      disabled={!isComplete}
      testID="submit"
    >
      <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('submit')}</Text>
    </Touchable>
  );

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <HomeButton onPress={() => NavigationHelper.navigate('TabHome')} />
      </View>
      <QuestionList
        title={t('feedback.what_do_you_think')}
        picture={Images.IC_FEEDBACK_AFTER_CONSULTATION}
        questions={questions}
        answers={answers}
        setAnswers={setAnswers}
        footer={isTyping ? submit : <View style={styles.end} />}
      />
      {!isTyping && submit}
      <LoadingModal showModal={isBusy} />
      {isFinished && (
        <MessagePage
          picture={Images.IMG_FEEDBACK_SURVEY}
          title={t('feedback.thanks_for_completing')}
          testID="form-finished"
        >
          {Boolean(params.prize_text) && <Text style={styles.centred}>{params.prize_text}</Text>}
          <Text style={styles.centred}>
            {t('feedback.for_support')} {t('feedback.hotline_number')}.
          </Text>
        </MessagePage>
      )}
      {!questions.length && <NoQuestions />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Dimens.navBarPaddingTop, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  end: { height: 50 },
  submit: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(50) + Dimens.tabBarPaddingBottom,
    paddingBottom: Dimens.tabBarPaddingBottom,
    backgroundColor: Colors.lightBlue,
  },
  inPage: { marginVertical: scale(20), paddingBottom: 0, borderRadius: scale(4) },
  disabled: { backgroundColor: Colors.disable },
  centred: { textAlign: 'center' },
});
