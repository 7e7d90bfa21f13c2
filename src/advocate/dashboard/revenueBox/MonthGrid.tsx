import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';

interface Props {
  height: number;
  /** Millions, from 0 up to the top. */
  values: readonly number[];
}

/** The lines behind a chart of amounts. */
export default function MonthGrid({ height, values }: Props) {
  const { t } = useTexts();
  const top = values.at(-1) ?? 1;
  return values
    .filter((value) => value > 0)
    .map((value) => (
      <View key={value} style={[styles.line, { top: height - (value * height) / top }]}>
        <Text style={styles.value}>{`${value}${t('affiliate.million')}`}</Text>
      </View>
    ));
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: Colors.whisperGrey },
  value: {
    position: 'absolute',
    top: -13,
    left: 4,
    paddingTop: 0,
    fontSize: scale(8),
    lineHeight: scale(12),
    color: readable(Colors.nobelGrey),
  },
});
