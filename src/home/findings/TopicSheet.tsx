import type { Ref } from 'react';
import { Image, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { FindingTopic } from '../../core/content/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  sheet: Ref<SheetHandle>;
  topics: FindingTopic[];
  /** Absent: all topics. */
  selected?: FindingTopic;
  onSelect: (topic: FindingTopic) => void;
}

export default function TopicSheet({ sheet, topics, selected, onSelect }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Sheet ref={sheet} maxHeight={55} title={t('homepage.select_a_topics')} contentStyle={styles.content}>
      {[{ name: t('homepage.all_topics') }, ...topics].map((topic: FindingTopic, index) => {
        const isSelected = topic.topic_id === selected?.topic_id;
        return (
          <Touchable
            key={index}
            style={styles.row}
            onPress={() => onSelect(topic)}
            accessibilityRole="radio"
            aria-checked={isSelected}
          >
            <Text style={[isSelected ? Fonts.text16Semi : Fonts.text16, styles.name]}>{topic.name}</Text>
            {isSelected && <Image source={Images.ICON_STATUS_DONE} />}
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 40 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(48) },
  name: { flex: 1, marginRight: scale(12) },
});
