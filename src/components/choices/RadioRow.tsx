/*
 * Lays out options in a row that wraps, each with a RadioButton as its mark. The choice belongs to
 * the parent: a press calls `onChange`, and the mark moves once the new `value` comes back.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import RadioButton from './RadioButton';

interface Props<Value> {
  label: string;
  /**
   * Values must differ from each other, as they are also the React keys and the ends of the test
   * IDs.
   */
  options: readonly { value: Value; name: string }[];
  /** Another value than those of the options: none is chosen yet. */
  value?: Value | '';
  /**
   * Nothing is compared first, so a press on the chosen option reports it again.
   */
  onChange: (value: Value) => void;
  isReadOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Each option has it with its value behind. */
  testID: string;
}

/** A few short answers side by side, of which one counts. */
export default function RadioRow<Value extends number>(props: Props<Value>) {
  // `value` is compared with `===`, so 0 marks the option 0, while '' and undefined mark none.
  const { label, options, value, onChange, isReadOnly = false, style, testID } = props;
  const { Fonts } = useTheme();
  return (
    <View style={[styles.row, style]} role="radiogroup" aria-label={label}>
      {options.map((option) => (
        <Touchable
          key={option.value}
          style={styles.option}
          disable={isReadOnly}
          onPress={() => onChange(option.value)}
          role="radio"
          aria-checked={option.value === value}
          testID={`${testID}-${option.value}`}
        >
          <RadioButton isSelect={option.value === value} />
          <Text style={Fonts.text16}>{option.name}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(28) },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
});
