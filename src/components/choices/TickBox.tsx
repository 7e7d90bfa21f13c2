import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  isTicked: boolean;
  style?: StyleProp<ImageStyle>;
}

/** The mark of one of several choices. What is pressed, and tells screen readers about it, is the row around it. */
const TickBox = ({ isTicked, style }: Props) => (
  <Image source={isTicked ? Images.IC_CHECKED_2 : Images.IC_CHECK_2} style={[styles.box, style]} alt="" />
);
export default TickBox;

const styles = StyleSheet.create({ box: { width: scale(20), height: scale(20) } });
