import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  isSelect?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The mark beside a choice. What is pressed, and tells screen readers about it, is the row around it. */
export default function RadioButton({ isSelect, style }: Props) {
  const { Common, Gutters } = useTheme();
  return (
    <View
      style={[Common.button.radioButton, Gutters.size10RMargin, isSelect && Common.button.radioButtonSelect, style]}
    />
  );
}
