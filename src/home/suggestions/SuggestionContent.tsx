import { ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Picture from '../../components/pictures/Picture';
import type { Suggestion } from '../../core/account/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import HalfRing from './HalfRing';
import { nutrientColors, percentOf, ringSlices } from './ringSlices';

type Details = Pick<Suggestion, 'details'>;

/** How a meal is best made up. */
export function Nutrients({ details }: Details) {
  const { Fonts } = useTheme();
  return (
    <View style={[styles.content, styles.nutrients]}>
      <View style={styles.ring}>
        <HalfRing slices={ringSlices(details)} />
      </View>
      <View style={styles.legend}>
        {arrayFormat(details)
          .slice(0, nutrientColors.length)
          .map(({ value, master }, index) => (
            <View key={index} style={styles.nutrient}>
              <View style={[styles.dot, { backgroundColor: nutrientColors[index] }]} />
              <Text nOfLines={1} style={[Fonts.text14, styles.nutrientName]}>
                {`${percentOf(value)} ${master?.name ?? ''}`}
              </Text>
            </View>
          ))}
      </View>
    </View>
  );
}

/** What is good to do, in pictures. */
export function Activities({ details, isSpacious }: Details & { isSpacious?: boolean }) {
  const { Fonts } = useTheme();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.content}>
      {arrayFormat(details).map(
        ({ master }, index) =>
          Boolean(master?.name || master?.illustration) && (
            <View key={index} style={[styles.activity, isSpacious && styles.spacious]}>
              <Picture source={master?.illustration} style={styles.illustration} contentFit="contain" />
              <Text nOfLines={1} style={[Fonts.text12, Fonts.textCenter]}>
                {master?.name}
              </Text>
            </View>
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { height: percentOfWidth(30), flexGrow: 0, overflow: 'hidden' },
  nutrients: { flexDirection: 'row', alignItems: 'center' },
  // Its left half is white
  ring: { marginLeft: -percentOfWidth(11) },
  legend: { flex: 1, gap: scale(6) },
  nutrient: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: scale(8), height: scale(8), borderRadius: scale(4), marginRight: scale(8) },
  nutrientName: { flexShrink: 1 },
  activity: { width: percentOfWidth(19.2), marginRight: scale(8) },
  spacious: { marginLeft: 18 },
  illustration: { width: percentOfWidth(19.2), height: percentOfWidth(21.33) },
});
