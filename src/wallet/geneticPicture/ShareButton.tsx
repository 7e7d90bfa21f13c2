import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable, { type TouchableProps } from '../../components/elements/Touchable';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props extends Omit<TouchableProps, 'children' | 'style'> {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** The main button with the sign of sharing before its words. */
export default function ShareButton({ title, style, ...others }: Props) {
  const { Common, Fonts } = useTheme();
  return (
    <Touchable {...others} style={[Common.button.buttonBottom, styles.button, style]}>
      <Image source={Images.IC_SHARE_2} tintColor={Colors.white} style={styles.icon} resizeMode="contain" alt="" />
      <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row' },
  icon: { width: scale(18), height: scale(18), marginRight: scale(10) },
});
