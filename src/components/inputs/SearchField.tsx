/*
 * Draws a search icon, a text input and, once there is text, a cross that empties it. The text
 * lives with the caller: typing and the cross both go through `onChange`, and what is shown
 * changes when the new `value` comes back. Searching itself is left to the caller.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import Touchable from '../elements/Touchable';
import InputText from './InputText';
import type { InputTextProps } from './inputProps';

/**
 * The omitted props are set here or mean something else: `onChange` takes an event in `InputText`
 * but the text here, and `style` belongs to the box. The others are passed on after the defaults,
 * so a caller can replace the placeholder or the test id.
 */
interface Props extends Omit<InputTextProps, 'value' | 'onChangeText' | 'onChange' | 'style' | 'containerStyle'> {
  /**
   * An empty text hides the cross; a single blank is enough to show it.
   */
  value: string;
  /**
   * Gets the whole new text, and '' when the cross is pressed.
   */
  onChange: (text: string) => void;
  /** False: without the cross that empties it. */
  hasClear?: boolean;
  /** Of the box around icon and text. */
  style?: StyleProp<ViewStyle>;
}

/** Where the words are typed that a list is searched for. */
export default function SearchField({ value, onChange, hasClear = true, style, ...others }: Props) {
  const { t } = useTexts();
  return (
    <View style={[styles.box, style]}>
      <Image source={Images.IC_SEARCH} style={styles.icon} resizeMode="contain" />
      <InputText
        value={value}
        onChangeText={onChange}
        placeholder={t('search_input')}
        accessibilityLabel={t('search_input')}
        autoCapitalize="none"
        returnKeyType="search"
        testID="input-search"
        {...others}
        style={styles.text}
      />
      {hasClear && Boolean(value) && (
        <Touchable
          style={styles.clear}
          onPress={() => onChange('')}
          accessibilityLabel={t('remove')}
          testID="clear-search"
        >
          <Image source={Images.IC_CLOSE} style={styles.cross} alt="" />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Shared by the box, the input and the cross, so that text and cross can be pressed over the full
 * height.
 */
const HEIGHT = 44;

/**
 * The cross is small but its button is 44 by 44. The margin of -12 cancels the box's padding on
 * the right, so the button reaches the edge; change the two together.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.whiteSmoke,
  },
  icon: { width: scale(16), height: scale(16), marginRight: 8 },
  text: { height: HEIGHT },
  clear: { width: HEIGHT, height: HEIGHT, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  cross: { width: scale(12), height: scale(12) },
});
