import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import LoadingComponent from '../../components/loading/LoadingComponent';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import HomeButton from '../questions/HomeButton';
import TickBox from '../questions/TickBox';
import ModalChangeQuestion from './ModalChangeQuestion';
import ModalFinishSurvey from './ModalFinishSurvey';
import { checkIsEditAnswer, checkLastQuestion, getTxtButtonSubmit, isSingleChoice } from './surveyRules';
import { useSurvey } from './useSurvey';

/** A survey, one question on a page. */
export default function SurveyScreen() {
  useNoFloatingButtons();
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const picker = useRef<SheetHandle>(null);
  const flow = useSurvey();
  const { survey, questions, question, indexQuestion, chosen, isSkip } = flow;
  const isSingle = isSingleChoice(question);
  const least = question?.min_required_answers ?? 0;
  const openPicker = () => picker.current?.open();

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <HomeButton onPress={() => NavigationHelper.navigate('TabHome')} />
        {question && (
          <Touchable
            style={styles.counter}
            onPress={openPicker}
            accessibilityLabel={t('survey.question_of', { number: indexQuestion + 1, total: questions.length })}
            testID="open-picker"
          >
            <Text style={Fonts.text16Semi}>{`${indexQuestion + 1}/${questions.length}`}</Text>
            <Image source={Images.IC_COLLAPSE_DOWN} />
          </Touchable>
        )}
      </View>
      {question && (
        <>
          <ScrollView key={question.id} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
            <Text style={[Fonts.text14, styles.label]}>{`${t('survey.question')} ${indexQuestion + 1}`}</Text>
            <Text style={Fonts.text24Semi} role="heading">
              {question.content}
            </Text>
            {!isSingle && least > 1 && (
              <HtmlParagraph
                htmlContent={t('survey.please_select_least_answers', { min: least, current: chosen.length })}
                FontStyle={styles.hint}
              />
            )}
            <View style={styles.answers} role={isSingle ? 'radiogroup' : 'group'} aria-label={question.content}>
              {arrayFormat(question.available_answers).map(({ id, content }) => {
                const isChosen = chosen.includes(id);
                return (
                  <Touchable
                    key={id}
                    style={styles.answer}
                    onPress={() => flow.onPressItem(id)}
                    accessibilityRole={isSingle ? 'radio' : 'checkbox'}
                    aria-checked={isChosen}
                    testID={`answer-${id}`}
                  >
                    <TickBox isChosen={isChosen} isRound={isSingle} />
                    <Text style={[Fonts.text16, styles.answerText]}>{content}</Text>
                  </Touchable>
                );
              })}
            </View>
          </ScrollView>
          <View style={styles.footer}>
            {indexQuestion > 0 && (
              <Touchable style={styles.button} onPress={flow.onPressPrevious} testID="previous">
                <Image
                  source={Images.ONBOARDING_ARROW_RIGHT_BOTTOM}
                  tintColor={Colors.textBlack}
                  style={styles.backwards}
                />
                <Text style={[Fonts.text16Semi, styles.buttonLabel]}>{t('survey.previous')}</Text>
              </Touchable>
            )}
            <Touchable
              style={[styles.button, styles.submit, !isSkip && styles.filled]}
              onPress={flow.onPressNextOrSkip}
              testID="submit"
            >
              <Text style={[Fonts.text16Semi, styles.buttonLabel, isSkip ? styles.gray : Fonts.textWhite]}>
                {t(getTxtButtonSubmit(isSkip, checkLastQuestion(questions), checkIsEditAnswer(question)))}
              </Text>
              <Image
                // Safari keeps the colour in which it has drawn a picture first
                key={isSkip ? 'skip' : 'next'}
                source={Images.ONBOARDING_ARROW_RIGHT_BOTTOM}
                tintColor={isSkip ? Colors.darkGray : Colors.white}
              />
            </Touchable>
          </View>
        </>
      )}
      {flow.isLoading && <LoadingComponent style={!question && styles.waiting} />}
      {flow.showModalFinish && <ModalFinishSurvey surveyData={survey} showModalQuestion={openPicker} />}
      <ModalChangeQuestion
        refModalQuestion={picker}
        questionsList={questions}
        indexQuestion={indexQuestion}
        onChoose={flow.showQuestion}
      />
    </View>
  );
}

const SIDE = scale(20);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Dimens.navBarPaddingTop, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scale(52) },
  waiting: { backgroundColor: 'transparent' },
  counter: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: scale(44), paddingHorizontal: SIDE },
  content: { paddingHorizontal: SIDE, paddingTop: scale(8), paddingBottom: scale(20) },
  label: { marginBottom: scale(4), color: Colors.darkGray },
  hint: { fontSize: scale(14), color: Colors.darkGray },
  answers: { marginTop: scale(16) },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    minHeight: scale(52),
    paddingVertical: scale(8),
  },
  answerText: { flex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: scale(8),
    paddingHorizontal: SIDE,
    paddingBottom: Dimens.tabBarPaddingBottom + scale(12),
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: scale(44) },
  // The texts come in capitals and in small letters
  buttonLabel: { textTransform: 'uppercase' },
  submit: { marginLeft: 'auto', paddingHorizontal: SIDE, borderRadius: scale(22) },
  filled: { backgroundColor: Colors.lightBlue },
  gray: { color: Colors.darkGray },
  backwards: { transform: [{ rotate: '180deg' }] },
});
