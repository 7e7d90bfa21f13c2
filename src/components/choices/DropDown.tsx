import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

interface Props {
  title?: string;
  /** Whether the section under it is open. */
  isSelect?: boolean;
  handleClick: () => void;
  /** A line under the title; an empty one keeps its place. */
  text?: string;
  /** With a style of its own the title gets the chevrons of a list: right while closed, down while open. */
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

function chevronOf(isOpen: boolean, isInList: boolean) {
  if (isInList) return isOpen ? Images.IC_DOWN_CHEVRON : Images.IC_RIGHT_CHEVRON;
  return isOpen ? Images.IC_UP_CHEVRON : Images.IC_DOWN_CHEVRON;
}

/** The title of a section that a screen opens and closes. */
export default function DropDown(props: Props) {
  const { title, isSelect = false, handleClick, text, titleStyle, textStyle, numberOfLines, style } = props;
  return (
    <Touchable style={[styles.control, style]} onPress={handleClick} aria-expanded={isSelect}>
      <View style={[GlobalStyles.rowBetween, styles.row]}>
        <Text nOfLines={numberOfLines} style={[GlobalStyles.boldFont, styles.title, titleStyle]}>
          {title}
        </Text>
        <Image
          source={chevronOf(isSelect, Boolean(titleStyle))}
          resizeMode="contain"
          tintColor={Colors.black}
          style={styles.chevron}
        />
      </View>
      {text !== undefined && <Text style={textStyle}>{text}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  control: { width: '100%', paddingHorizontal: percentOfWidth(4.27), paddingVertical: 25 },
  row: { alignItems: 'center' },
  title: { flexShrink: 1, marginBottom: 5 },
  chevron: { width: 13, height: 13, marginLeft: 10 },
});
