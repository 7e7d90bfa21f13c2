import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { GeneticCategory } from '../../core/reports/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { reducedMotion } from '../../platform/assistance';

interface Props {
  categories: GeneticCategory[];
  selected: number;
  onSelect: (index: number) => void;
}

/** The chosen one moves to the middle of the row. */
export default function CategoryTabs({ categories, selected, onSelect }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const rowWidth = useRef(0);
  const middles = useRef<number[]>([]);

  const select = (index: number) => {
    onSelect(index);
    const x = (middles.current[index] ?? 0) - rowWidth.current / 2;
    row.current?.scrollTo({ x, animated: !reducedMotion.isOn() });
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      role="radiogroup"
      aria-label={t('genetic_profiles.genetic_predisposition')}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      onLayout={({ nativeEvent }) => {
        rowWidth.current = nativeEvent.layout.width;
      }}
    >
      {categories.map(({ name }, index) => (
        <View
          key={index}
          onLayout={({ nativeEvent: { layout } }) => {
            middles.current[index] = layout.x + layout.width / 2;
          }}
        >
          <Touchable
            style={[styles.tab, index === selected && styles.selected]}
            onPress={() => select(index)}
            role="radio"
            aria-checked={index === selected}
          >
            <Text style={[Fonts.text14Semi, { color: index === selected ? Colors.gray20 : Colors.darkGray }]}>
              {name}
            </Text>
          </Touchable>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: scale(20), paddingHorizontal: percentOfWidth(4) },
  tab: { paddingVertical: scale(8), borderBottomWidth: 3, borderBottomColor: Colors.transparent },
  selected: { borderBottomColor: Colors.lightBlue },
});
