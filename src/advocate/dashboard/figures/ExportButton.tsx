import { Image, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable, { type TouchableProps } from '../../../components/elements/Touchable';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Opens the sheet that sends the figures by e-mail. */
export default function ExportButton({ style, ...others }: Omit<TouchableProps, 'children'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={[styles.button, style]} {...others}>
      <Image source={Images.icon_export} style={styles.icon} resizeMode="contain" alt="" />
      <Text nOfLines={1} style={[Fonts.text10Semi, styles.text]}>
        {t('affiliate.export')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', minWidth: scale(44), minHeight: scale(44) },
  icon: { width: scale(20), height: scale(20) },
  text: { color: themeColors.janitor },
});
