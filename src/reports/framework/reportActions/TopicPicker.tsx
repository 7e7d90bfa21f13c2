/*
 * Lists the topics on a floating card and reports the index of the one pressed. It keeps no state:
 * the parent decides when it is open and what a choice does.
 */
import { ScrollView, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import CardLayer from '../../../components/layers/CardLayer';
import LayerTitle from '../../../components/layers/LayerTitle';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Dimens } from '../../../foundation/theme/Dimens';
import { percentOfHeight, percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /**
   * A topic without a title keeps its row, so the indexes still match the parent's list.
   */
  topics: readonly (string | undefined)[];
  isOpen: boolean;
  /**
   * Gets the place in `topics`. The card does not close itself after a choice, so the parent has
   * to do it here.
   */
  onChoose: (index: number) => void;
  onClose: () => void;
}

/** Leads to a topic of the guide, in reach of the thumb. */
export default function TopicPicker({ topics, isOpen, onChoose, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <CardLayer isOpen={isOpen} onClose={onClose} style={styles.card}>
      <LayerTitle style={Fonts.text16Semi}>{t('profilePage.choose_topic')}</LayerTitle>
      <ScrollView style={styles.list}>
        {topics.map((topic, index) => (
          <Touchable key={index} style={styles.topic} onPress={() => onChoose(index)}>
            <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{topic}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </CardLayer>
  );
}

/**
 * `list` does not grow, so a few topics make a small card. Longer lists stop at 70 percent of the
 * screen's height and scroll inside it.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: percentOfWidth(5.3),
    bottom: Dimens.tabBarPaddingBottom + 15,
    width: percentOfWidth(50),
    maxHeight: percentOfHeight(70),
    padding: scale(16),
    paddingBottom: scale(8),
  },
  list: { flexGrow: 0 },
  topic: { minHeight: scale(44), justifyContent: 'center', paddingVertical: scale(4) },
});
