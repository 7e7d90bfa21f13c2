import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { VariantBand } from './variantBands';

interface Props {
  band: VariantBand;
  /** The ends of the column carry the signs of what it leads from and to. */
  end?: 'first' | 'last';
  onPress?: () => void;
}

/** One class of variants: its colour, what it means, and how many were found. */
export default function VariantItem({ band, end, onPress }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { name, content, count, color, bgColor } = band;
  const figure = { color: readable(Colors.white, color) };
  return (
    <Touchable
      style={[styles.band, end === 'first' && styles.first]}
      onPress={onPress}
      disabled={!onPress}
      testID={`band-${band.group}`}
    >
      <View style={[styles.bar, { backgroundColor: color }]} />
      <View style={[styles.panel, { backgroundColor: bgColor }]}>
        <View style={styles.words}>
          <Text style={[Fonts.text18Bold, { color: readable(color) }]}>{t(name)}</Text>
          {content && <Text style={[Fonts.text12, styles.content]}>{t(content)}</Text>}
        </View>
        <View style={[Common.shadow, styles.count, { backgroundColor: color }]}>
          <Text style={[Fonts.text20Semi, figure]}>{count}</Text>
          <Text style={[Fonts.text12Semi, figure]}>
            {t(count === '1' ? 'canner_report.variant' : 'canner_report.variants')}
          </Text>
        </View>
      </View>
      {end === 'first' && <Image source={Images.icon_pathogenic_canner} style={[styles.sign, styles.top]} />}
      {end === 'last' && <Image source={Images.icon_protective} style={[styles.sign, styles.bottom]} />}
    </Touchable>
  );
}

const BAR = scale(14);
const SIGN = scale(38);

const styles = StyleSheet.create({
  band: { flexDirection: 'row', minHeight: scale(90), marginTop: scale(2) },
  first: { marginTop: scale(10) },
  bar: { width: BAR },
  panel: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scale(10),
    paddingLeft: scale(24),
    paddingRight: scale(12),
    borderTopRightRadius: scale(10),
    borderBottomRightRadius: scale(10),
  },
  words: { flex: 1, marginRight: scale(12) },
  content: { marginTop: scale(2), lineHeight: scale(16), color: 'rgba(51, 51, 51, 0.8)' },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(70),
    height: scale(58),
    borderRadius: scale(10),
  },
  sign: {
    position: 'absolute',
    left: BAR / 2 - SIGN / 2,
    width: SIGN,
    height: SIGN,
    backgroundColor: Colors.transparent,
  },
  top: { top: -scale(10) },
  bottom: { bottom: -scale(10) },
});
