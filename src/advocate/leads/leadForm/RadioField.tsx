import { StyleSheet, View } from 'react-native';
import RadioButton from '../../../components/choices/RadioButton';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Labelled from './Labelled';

interface Props {
  label: string;
  options: readonly { value: number; name: string }[];
  value: number | '';
  onChange: (value: number) => void;
  testID: string;
}

/** One of two answers, or none yet. */
export default function RadioField({ label, options, value, onChange, testID }: Props) {
  const { Fonts } = useTheme();
  return (
    <Labelled label={label}>
      <View style={styles.row} role="radiogroup" aria-label={label}>
        {options.map((option) => (
          <Touchable
            key={option.value}
            style={styles.option}
            onPress={() => onChange(option.value)}
            accessibilityRole="radio"
            aria-checked={option.value === value}
            testID={`${testID}-${option.value}`}
          >
            <RadioButton isSelect={option.value === value} />
            <Text style={Fonts.text16}>{option.name}</Text>
          </Touchable>
        ))}
      </View>
    </Labelled>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scale(28) },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
});
