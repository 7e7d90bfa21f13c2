import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LoadingModal from '../../components/loading/LoadingModal';
import type { FeedbackParams } from '../../core/navigation/params/home';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import MessagePage from '../questions/MessagePage';
import NoQuestions from '../questions/NoQuestions';
import QuestionList from './QuestionList';
import { usePreConsultation } from './usePreConsultation';

/** What a counsellor has to know before a consultation, a group of questions on a page. */
export default function PreConsultationSurvey(params: FeedbackParams) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const flow = usePreConsultation(params);
  const { group, progress, isInitial, isFirst } = flow;
  const goesOn = isInitial || !flow.isLast;

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {!isInitial && (
          <View>
            <Text style={Fonts.text14}>{t('feedback.your_process', { value: Math.round(progress * 100) })}</Text>
            <View style={styles.track}>
              <View style={[styles.progress, { width: progress * TRACK }]} />
            </View>
          </View>
        )}
        <Touchable style={styles.skip} onPress={flow.onSkip} testID="skip">
          <Text style={[Fonts.text16, Fonts.textlightBlue]}>{t('skip')}</Text>
        </Touchable>
      </View>
      <QuestionList
        key={group?.questions?.[0]?.id}
        title={group?.label}
        subtitle={
          params.customer?.name && (
            <Text>
              {t('for')} <Text style={Fonts.textSemi}>{params.customer.name}</Text>
            </Text>
          )
        }
        picture={Images.ic_pre_consultation_survey}
        questions={flow.questions}
        answers={flow.answers}
        setAnswers={flow.setAnswers}
        isPreConsultation
        isChecked={flow.isChecked}
        footer={
          <View style={styles.footer}>
            {!isFirst && (
              <Touchable style={styles.button} onPress={flow.onBack} testID="back">
                <Image source={Images.IC_ARROW_LEFT} />
                <Text style={Fonts.text16Semi}>{t('feedback.back')}</Text>
              </Touchable>
            )}
            <Touchable
              style={[styles.button, styles.next, !flow.canGoOn && styles.disabled]}
              onPress={flow.onNextGroup}
              disabled={!flow.canGoOn}
              testID="next"
            >
              <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t(goesOn ? 'feedback.next' : 'feedback.submit')}</Text>
              {goesOn && <Image source={Images.IC_RGHT_ACCOUNT} tintColor={Colors.white} />}
            </Touchable>
          </View>
        }
      />
      <LoadingModal showModal={flow.isBusy} />
      {flow.isFinished && (
        <MessagePage
          picture={Images.ic_feedback_success}
          title={t('feedback.thank_you_for_completing')}
          testID="form-finished"
        >
          <Text style={styles.centred}>
            {t('feedback.for_support_survey')} <Text style={Fonts.textSemi}>{t('feedback.hotline_number')}</Text>.
          </Text>
        </MessagePage>
      )}
      {flow.hasNoQuestions && <NoQuestions />}
    </View>
  );
}

const TRACK = percentOfWidth(58);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Dimens.navBarPaddingTop, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: scale(60), paddingLeft: scale(20) },
  track: { width: TRACK, height: scale(6), borderRadius: scale(3), backgroundColor: Colors.whisperGrey },
  progress: { height: '100%', borderRadius: scale(3), backgroundColor: Colors.lightBlue },
  skip: { justifyContent: 'center', minHeight: scale(44), marginLeft: 'auto', paddingHorizontal: scale(20) },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    // At the foot of the page, under the contact button, which would cover it
    marginTop: 'auto',
    paddingTop: scale(20),
    paddingBottom: Dimens.tabBarPaddingBottom + scale(12),
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: scale(44) },
  next: {
    marginLeft: 'auto',
    paddingHorizontal: scale(24),
    borderRadius: scale(22),
    backgroundColor: Colors.lightBlue,
  },
  disabled: { backgroundColor: Colors.disable },
  centred: { textAlign: 'center' },
});
