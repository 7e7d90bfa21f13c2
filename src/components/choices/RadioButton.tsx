import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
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
      style={[
        Common.button.radioButton,
        styles.round,
        Gutters.size10RMargin,
        isSelect && Common.button.radioButtonSelect,
        style,
      ]}
    />
  );
}

/** A browser may draw a ring of 19.7 by 19.7 as 20 by 19. */
const SIDE = Math.round(scale(20));

const styles = StyleSheet.create({ round: { width: SIDE, height: SIDE } });
