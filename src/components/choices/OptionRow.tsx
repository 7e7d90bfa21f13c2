/*
 * One option of a list, drawn as a row that acts as a radio button. The parent decides whether it
 * is chosen, and a press hands back the whole option, so that OptionModal can look at its `value`.
 */
import { Image, StyleSheet } from 'react-native';
import { capitalizeFirstLetter } from '../../foundation/formats/words';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

export interface Option {
  /**
   * The lists compare it with `===`: 2 and '2' are two different options.
   */
  id: string | number;
  name?: string | null;
  /** Shown in place of the name. */
  short_name?: string | null;
  /** Whatever the screen wants to find again. `FREE_TEXT` asks for a text. */
  value?: unknown;
}

interface Props<Some extends Option> {
  option: Some;
  isChosen: boolean;
  onPress: (option: Some) => void;
}

export default function OptionRow<Some extends Option>({ option, isChosen, onPress }: Props<Some>) {
  // `||` also skips an empty short name, so '' with the name 'Gold' shows 'Gold'.
  return (
    <Touchable style={styles.row} onPress={() => onPress(option)} accessibilityRole="radio" aria-checked={isChosen}>
      <Text style={[styles.name, isChosen && GlobalStyles.semiFontStyle]}>
        {capitalizeFirstLetter(option.short_name || option.name || '')}
      </Text>
      {isChosen && <Image source={Images.icon_select} tintColor={Colors.greenApple} style={styles.mark} />}
    </Touchable>
  );
}

/**
 * As high as the mark, so a row with a one-line name doesn't grow when it is chosen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(36) },
  name: { flex: 1 },
  mark: { width: scale(36), height: scale(36) },
});
