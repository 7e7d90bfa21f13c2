/*
 * Explains to somebody what their result means for the family, inside the frame of `CancerPage`. A
 * picture comes first, then a legend for its two colourings, the family text and an optional note.
 * The legend is drawn with plain views whose sizes hang on one constant.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CancerPage from './CancerPage';

/** What somebody's result means for their relatives. */
export default function FamilialRiskScreen({ route }: NativeStackScreenProps<RouteParams, 'FamilialRiskScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(route.params.content);
  // When empty, the box is left out together with its sign, which would otherwise stand alone on a
  // coloured ground.
  const info = text('INFO_');
  return (
    <CancerPage content={route.params.content}>
      <Image source={Images.Familial_Risk} style={styles.picture} resizeMode="contain" alt="" />
      <View style={styles.legend}>
        <View style={styles.carrier} />
        <Text style={Fonts.text16Semi}>{t('canner_report.has_variant')}</Text>
      </View>
      <View style={[styles.legend, styles.second]}>
        <View style={styles.swatch} />
        <Text style={Fonts.text16Semi}>{t('canner_report.does_not_have_variant')}</Text>
      </View>
      <HtmlParagraph htmlContent={text('FAMILY_RISK_')} containerStyle={styles.family} />
      {info !== '' && (
        <View style={styles.info}>
          <Image source={Images.IC_INFO} style={styles.sign} alt="" />
          <Text style={[Fonts.text16, styles.text]}>{info}</Text>
        </View>
      )}
    </CancerPage>
  );
}

/**
 * One size for both squares of the legend; the dark half of `carrier` is derived from it, so the
 * halves stay equal when it changes.
 */
const SWATCH = scale(20);

/**
 * React Native counts borders within the width. If `SWATCH` is 20, the left border of `carrier`
 * takes 10 and the light background fills the other 10, so the square is no wider than `swatch`.
 * `second` must come after `legend` in the style array, since its top margin of 12 replaces the
 * 20. In the note, `flex: 1` makes long text wrap beside the sign instead of running out of the
 * box.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined, marginTop: scale(20), aspectRatio: 338 / 260 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginTop: scale(20), marginLeft: scale(70) },
  second: { marginTop: scale(12) },
  swatch: { width: SWATCH, height: SWATCH, backgroundColor: Colors.jordyBlue },
  // Dark on the left, light on the right
  carrier: {
    width: SWATCH,
    height: SWATCH,
    borderLeftWidth: SWATCH / 2,
    borderLeftColor: Colors.darkCornflowerBlue,
    backgroundColor: Colors.jordyBlue,
  },
  family: { marginTop: scale(12) },
  info: {
    flexDirection: 'row',
    marginTop: scale(24),
    padding: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.aliceBlue,
  },
  sign: { width: scale(16), height: scale(16), marginTop: scale(4) },
  text: { flex: 1, marginLeft: scale(12), lineHeight: scale(24) },
});
