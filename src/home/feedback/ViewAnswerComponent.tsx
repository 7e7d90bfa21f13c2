import { StyleSheet, View } from 'react-native';
import type { FeedbackQuestion } from '../../core/content/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { scale } from '../../foundation/theme/sizes';
import AnswerItemComponent from './AnswerItemComponent';
import AnswerText from './AnswerText';
import { getAnswerText, getDependedQuestion, write } from './answerRules';
import type { AnswerProps } from './QuestionItemComponent';

/** A list from which any number of options is chosen. */
export default function ViewAnswerComponent({ data, answers, setAnswers }: AnswerProps & { data: FeedbackQuestion }) {
  const depended = getDependedQuestion(answers, data);
  return (
    <View style={styles.list} role="group" aria-label={data.content}>
      {arrayFormat(data.available_answers).map((option) => (
        <AnswerItemComponent key={option.id} item={option} data={data} answers={answers} setAnswers={setAnswers} />
      ))}
      {depended && (
        <AnswerText
          key={depended.id}
          value={getAnswerText(answers, depended.id)}
          onChangeText={(typed) => setAnswers(write(depended, typed))}
          placeholder={depended.content}
          isDashed
          testID={`text-${depended.id}`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginTop: scale(6) } });
