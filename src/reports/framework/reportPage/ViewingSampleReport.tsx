import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Reminds whoever reads on that these are nobody's own results. */
export default function ViewingSampleReport({ color = Colors.protectiveColor as string }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const words = readable(Colors.white, color);
  return (
    <View style={[styles.strip, { backgroundColor: color }]} testID="sample-strip">
      <Image source={Images.IC_INFO} style={styles.icon} tintColor={words} />
      <Text style={[Fonts.text12Semi, styles.text, { color: words }]}>{t('viewing_sample_report')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(50),
    paddingHorizontal: percentOfWidth(5),
  },
  icon: { width: scale(18), height: scale(18) },
  text: { flex: 1, marginLeft: scale(10) },
});
