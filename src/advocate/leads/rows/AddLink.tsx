/*
 * Draws a row with a plus icon and a text that reacts to presses as a whole. What happens on a
 * press is up to the caller, whose other Touchable props are passed through.
 */
import { Image, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable, { type TouchableProps } from '../../../components/elements/Touchable';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Leads on to one more. */
export default function AddLink({ text, style, ...others }: TouchableProps & { text: string }) {
  const { Fonts } = useTheme();
  // `style` is taken out of the props before the rest is spread. Left in `others`, it would
  // replace the merged list and the row would lose its own layout; as it is, the caller's style
  // comes second and wins where both set the same.
  return (
    <Touchable style={[styles.link, style]} {...others}>
      <Image
        source={Images.rounded_add_icon}
        tintColor={Colors.janitor}
        style={styles.plus}
        resizeMode="contain"
        alt=""
      />
      <Text style={[Fonts.text16Semi, styles.text]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  plus: { width: scale(20), height: scale(20), marginRight: scale(8) },
  text: { color: Colors.janitor },
});
