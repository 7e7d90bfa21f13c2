/*
 * Asks the template's self-test questions, one answer each, and shows a result once all are
 * answered and submitted. Choices are kept in state by the question's index; submitting only sets
 * a flag, from which the result is worked out while rendering. The answers are not sent or stored
 * from here. Closing the result clears the flag and goes back a screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import RadioButton from '../../../components/choices/RadioButton';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import List from '../../../components/lists/List';
import EmptyState from '../../../components/loading/EmptyState';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { templateList } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { type Answer, type QuizResult, quizResult } from './quizResult';
import ViewSubmitSuccess from './ViewSubmitSuccess';

/**
 * A template may hold an entry under the name of each quiz result. Partial makes every use allow
 * for a result that has none.
 */
type Results = Partial<Record<QuizResult, { ICON?: string }>>;

/** A few questions on health and habits; the answers stay here. */
export default function StrokeRiskScoreCardScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'StrokeRiskScoreCardScreen'>) {
  // One object read in two ways: by SUGGESTION for the title and introduction, and by the name of
  // the result for what the success view shows.
  const content: { SUGGESTION?: object } & Results = route.params.staticContent;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { text, list } = useTemplate(content);
  // The order matters, as a question is known by its index only, both in the answers and in the
  // check for completeness.
  const questions = list('RISK_QUIZ_SELF_TEST');
  // One entry per question, so another choice replaces the earlier one. The answer object itself
  // is kept and compared by identity, which marks the right button only while templateList gives
  // the same objects on each render.
  const [chosen, setChosen] = useState<Readonly<Record<number, Answer>>>({});
  const [isSubmitted, submit] = useState(false);
  // Worked out only after submitting, so quizResult gets a full set of answers: the button stays
  // disabled until then. If the template has no entry for the result, the success view gets
  // undefined.
  const result = isSubmitted ? quizResult(Object.values(chosen)) : undefined;
  // The length has to be checked too, because every is true for an empty list and would allow
  // submitting no answers. With three questions and answers to 0 and 1, chosen[2] is undefined and
  // the button stays disabled.
  const isComplete = questions.length > 0 && questions.every((_, index) => chosen[index]);

  // Picking an answer does not change the list's data, so chosen is also passed as extraData to
  // have the rows drawn again with the new mark. The button is in the page's footer, outside the
  // list, and so does not scroll with the questions.
  return (
    <Page
      title={text('TITLE_CARD_RISK_CORE_', content.SUGGESTION)}
      ground={Colors.azure}
      hasList
      footer={<Button title={t('submit')} disable={!isComplete} onPress={() => submit(true)} testID="submit-quiz" />}
    >
      <List
        data={questions}
        extraData={chosen}
        contentContainerStyle={Common.viewContent}
        ListEmptyComponent={<EmptyState text={t('have_error')} />}
        ListHeaderComponent={
          <>
            <Text style={[Fonts.text16, styles.intro]}>{text('CONTENT_CARD_RISK_CORE_', content.SUGGESTION)}</Text>
            <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.choose]}>
              {t('test_report.choose_answer_fits_you')}
            </Text>
          </>
        }
        renderItem={({ item, index }) => (
          <View style={styles.question} role="radiogroup" aria-label={text('NAME_', item)}>
            <Text style={Fonts.text16Semi}>{text('NAME_', item)}</Text>
            {templateList<Answer>(item, 'ANSWERS').map((answer, place) => (
              <Touchable
                key={place}
                style={styles.answer}
                role="radio"
                aria-checked={chosen[index] === answer}
                onPress={() => setChosen({ ...chosen, [index]: answer })}
                testID={`answer-${index}-${place}`}
              >
                <RadioButton isSelect={chosen[index] === answer} style={styles.mark} />
                <Text style={[Fonts.text16, styles.words]}>{text('NAME_', answer)}</Text>
              </Touchable>
            ))}
          </View>
        )}
        ListFooterComponent={
          <View style={styles.source}>
            <Text role="heading" aria-level={2} style={Fonts.text16Semi}>
              {t('test_report.reference_source')}
            </Text>
            <Text style={[Fonts.text16, styles.reference]}>{text('REFERENCE_SOURCE_RISK_CORE_')}</Text>
            <Picture
              source={assetAddress('risk-core-report', 'national_stroke_association')}
              style={styles.sign}
              contentFit="contain"
            />
          </View>
        }
        testID="questions"
      />
      {isSubmitted && (
        <ViewSubmitSuccess
          result={result && content[result]}
          onClose={() => {
            // Takes the success view away before the screen is left.
            submit(false);
            NavigationHelper.goBack();
          }}
        />
      )}
    </Page>
  );
}

/**
 * An answer may run over several lines. Aligning the row to its start keeps the radio button at
 * the first line instead of halfway down, and the small top margin on the mark brings it level
 * with the taller line of text.
 */
const styles = StyleSheet.create({
  intro: { marginTop: scale(12), lineHeight: scale(24) },
  choose: { marginTop: scale(15) },
  question: { marginTop: scale(12), padding: scale(12), borderRadius: scale(8), backgroundColor: Colors.white },
  answer: { flexDirection: 'row', alignItems: 'flex-start', marginTop: scale(7), paddingVertical: scale(5) },
  mark: { marginTop: scale(2) },
  words: { flex: 1, marginLeft: scale(4), lineHeight: scale(24) },
  source: { marginTop: scale(30), marginBottom: scale(100) },
  reference: { marginTop: scale(10), lineHeight: scale(24) },
  sign: { width: scale(170), height: scale(80), marginTop: scale(10) },
});
