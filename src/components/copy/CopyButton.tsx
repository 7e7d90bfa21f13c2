import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import Touchable, { type TouchableProps } from '../elements/Touchable';
import { copyText } from './copyText';

interface Props extends Omit<TouchableProps, 'onPress' | 'children'> {
  /** What goes to the clipboard, whole, even where the screen shortens it. */
  value: string;
  /** What it is called on the screen, for screen readers: "Copy: Order code". */
  label: string;
  icon?: ImageSourcePropType;
  tintColor?: string;
}

/** Stands beside a code, a number or an address. */
export default function CopyButton(props: Props) {
  const { value, label, icon = Images.COPY_ICON, tintColor, style, ...others } = props;
  const { t } = useTexts();
  return (
    <Touchable
      {...others}
      style={[styles.button, style]}
      onPress={() => copyText(value)}
      accessibilityLabel={`${t('copy')}: ${label}`}
    >
      <Image source={icon} tintColor={tintColor} style={styles.icon} resizeMode="contain" alt="" />
    </Touchable>
  );
}

const SIDE = scale(44);

const styles = StyleSheet.create({
  button: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  icon: { width: scale(20), height: scale(20) },
});
