import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Text from '../../components/elements/Text';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  now: string;
  before?: string;
  /** The former price comes first, so that the one to pay ends at the right edge. */
  isAtEnd?: boolean;
  /** Of the price to pay. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** What is to be paid, and what it was before discounts. */
export default function LinePrice({ now, before, isAtEnd = false, textStyle, style }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View
      style={[styles.row, isAtEnd && styles.reversed, style]}
      {...(before && { role: 'img', 'aria-label': t('price_instead_of', { price: now, former: before }) })}
    >
      <Text nOfLines={1} style={[Fonts.text16Semi, Boolean(before) && styles.reduced, textStyle]}>
        {now}
      </Text>
      {Boolean(before) && (
        <Text nOfLines={1} style={[Fonts.text14, styles.before]}>
          {before}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: scale(6) },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-start' },
  reduced: { color: Colors.japaneseLaurel },
  before: { color: Colors.dimGray, textDecorationLine: 'line-through' },
});
