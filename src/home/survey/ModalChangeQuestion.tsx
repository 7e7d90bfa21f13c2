import type { RefObject } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { SurveyQuestion } from '../../core/content/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { questionStatus, statusOf } from './surveyRules';

function markOf(question: SurveyQuestion): ImageSourcePropType | undefined {
  const status = statusOf(question);
  if (status === questionStatus.SKIP) return Images.ICON_STATUS_SKIP;
  return status === questionStatus.ANSWERED ? Images.ICON_STATUS_DONE : undefined;
}

interface Props {
  refModalQuestion: RefObject<SheetHandle | null>;
  questionsList: readonly SurveyQuestion[];
  indexQuestion: number;
  onChoose: (index: number) => void;
}

/** The survey's questions, to go to any of them. */
export default function ModalChangeQuestion({ refModalQuestion, questionsList, indexQuestion, onChoose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Sheet
      ref={refModalQuestion}
      title={t('survey.question')}
      isTitleHidden
      maxHeight={68}
      contentStyle={styles.content}
      testID="question-picker"
    >
      {questionsList.map((question, index) => {
        const mark = markOf(question);
        return (
          <Touchable
            key={question.id}
            style={styles.row}
            onPress={() => {
              onChoose(index);
              refModalQuestion.current?.close();
            }}
            role="radio"
            aria-checked={index === indexQuestion}
            testID={`question-${index + 1}`}
          >
            <Text style={index === indexQuestion ? Fonts.text16Semi : Fonts.text16}>
              {`${t('survey.question')} ${index + 1}`}
            </Text>
            {mark && <Image source={mark} />}
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), paddingBottom: Dimens.tabBarPaddingBottom + scale(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(50),
    borderBottomWidth: 1,
    borderBottomColor: Colors.whiteSmokeF0,
  },
});
