/*
 * A line of text with a chevron that points up while `isOpen` and down otherwise. It keeps no
 * state: a press only calls `onPress`, and the parent answers with new props.
 */
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

interface Props {
  /**
   * Sets the chevron and `aria-expanded` but not the words, so the caller has to change `text`
   * along with it.
   */
  isOpen: boolean;
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Shows the rest of what stands above it, or hides it. */
export default function FoldLink({ isOpen, text, onPress, style, testID }: Props) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={[styles.link, style]} onPress={onPress} aria-expanded={isOpen} testID={testID}>
      <Text style={[Fonts.text14Semi, styles.text]}>{text}</Text>
      <Image
        source={isOpen ? Images.IC_UP_CHEVRON : Images.IC_DOWN_CHEVRON}
        tintColor={Colors.janitor}
        style={styles.arrow}
        resizeMode="contain"
        alt=""
      />
    </Touchable>
  );
}

/**
 * The `minHeight` makes the area to press far higher than the arrow of scale(12).
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scale(8), minHeight: scale(44) },
  text: { color: Colors.janitor },
  arrow: { width: scale(12), height: scale(12) },
});
