/*
 * Shows one environmental risk from the route: picture, name, explanation and, if there is one, a
 * recommendation in a box. It builds on `Page` directly instead of `CancerPage`, as its title is a
 * fixed text and the entry's own name stands below the picture. The entry's words pass through
 * `tServer`, the fixed labels through `t`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import Text from '../../../components/elements/Text';
import Page from '../../../components/page/Page';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { namedImage } from '../../../foundation/theme/namedImage';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * A white star on a blue disc. The colours are part of the markup, so a change of theme colours
 * does not reach it. Its 20 by 20 view box is stretched to the size given to `SvgXml`.
 */
const star =
  '<svg viewBox="0 0 20 20"><circle cx="10" cy="10" r="10" fill="#5086f2"/><path fill="#fff" d="M10 4.200l1.750 3.550 3.920.570-2.840 2.760.670 3.900L10 13.140l-3.500 1.840.670-3.900-2.840-2.760 3.920-.570z"/></svg>';

/** One thing in somebody's life that raises the risk of a cancer, and what to do about it. */
export default function EnvironmentalRiskScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'EnvironmentalRiskScreen'>) {
  const { environmental } = route.params;
  const { t, tServer } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(environmental);
  // The defaults give `tServer` a string even when a field is undefined. For `description` the
  // empty string also means that the box is left out with its star and label, so no heading stands
  // over nothing.
  const { title = '', description = '' } = environmental;
  return (
    <Page title={t('canner_report.environmental_risk')} contentStyle={styles.content}>
      <Image source={namedImage(environmental.IMAGE)} style={styles.picture} alt="" />
      <Text role="heading" aria-level={2} style={Fonts.text24Bold}>
        {tServer(text('NAME_'))}
      </Text>
      <Text style={[Fonts.text16, styles.text]}>{tServer(title)}</Text>
      {description !== '' && (
        <View style={styles.box}>
          <View style={styles.head}>
            <SvgXml xml={star} width={scale(20)} height={scale(20)} />
            <Text style={Fonts.text16Semi}>{`${t('canner_report.recommendation')}:`}</Text>
          </View>
          <Text style={[Fonts.text16, styles.text]}>{tServer(description)}</Text>
        </View>
      )}
    </Page>
  );
}

/**
 * The picture is a fixed square centred by `alignSelf`, unlike the full-width pictures of the
 * neighbouring pages.
 */
const styles = StyleSheet.create({
  content: { paddingTop: scale(12) },
  picture: { alignSelf: 'center', width: scale(160), height: scale(160), marginBottom: scale(24) },
  text: { marginTop: scale(4), lineHeight: scale(24) },
  box: { marginTop: scale(24), padding: scale(16), borderRadius: scale(10), backgroundColor: Colors.aliceBlue },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
});
