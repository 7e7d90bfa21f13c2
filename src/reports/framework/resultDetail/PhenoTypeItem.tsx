import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import PopoverTooltip from '../../../components/popover/PopoverTooltip';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { Discovery } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Fonts as Faces } from '../../../foundation/theme/Fonts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { withLoneSigns } from './resultRules';

interface Sign {
  icon: ImageSourcePropType;
  words: TextKey;
  name: TextKey;
}

const signs: Partial<Record<number, () => Sign>> = {
  '-2': () => ({ icon: Images.IC_TEST_RISK, words: 'test_report.risk_tooltip', name: 'test_report.risk' }),
  '-1': () => ({ icon: Images.IC_TEST_HARMFUL, words: 'test_report.harmful_tooltip', name: 'test_report.harmful' }),
  '0': () => ({ icon: Images.IC_TEST_NORMAL, words: 'test_report.normal_tooltip', name: 'test_report.normal' }),
  '1': () => ({
    icon: Images.IC_TEST_BENEFICAIAL,
    words: 'test_report.beneficial_tooltip',
    name: 'test_report.beneficial',
  }),
};

/** One finding behind a result, with what it recommends. What the sign means stands behind a press. */
export default function PhenoTypeItem({ item }: { item: Discovery }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sign = signs[item.status ?? Number.NaN]?.();
  const list = arrayFormat(item.recommendation_list);
  const advice = [Fonts.text14, styles.advice];

  return (
    <Card style={styles.card}>
      <Text style={[Fonts.text18Semi, styles.title]}>{item.result}</Text>
      {Boolean(item.description) && <HtmlParagraph htmlContent={item.description} FontStyle={Fonts.text14} />}
      {list.map((entry, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.dot} />
          <HtmlParagraph htmlContent={withLoneSigns(entry)} FontStyle={advice} containerStyle={styles.entry} />
        </View>
      ))}
      {!list.length && Boolean(item.recommendation) && (
        <HtmlParagraph htmlContent={item.recommendation} FontStyle={advice} containerStyle={styles.paragraph} />
      )}
      {sign && (
        <View style={styles.sign}>
          <PopoverTooltip
            setBelow
            accessibilityLabel={t(sign.name)}
            buttonComponent={
              <View style={styles.press}>
                <Image source={sign.icon} style={styles.icon} />
              </View>
            }
            items={[{ label: t(sign.words), onPress: () => undefined }]}
            tooltipContainerStyle={{ width: percentOfWidth(50) }}
          />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: scale(30) },
  title: { marginRight: 50, marginBottom: scale(8) },
  row: { flexDirection: 'row', marginTop: scale(8) },
  dot: {
    width: 5,
    height: 5,
    marginTop: scale(9),
    marginHorizontal: 6,
    borderRadius: 2.5,
    backgroundColor: Colors.dimGray,
  },
  entry: { flex: 1 },
  paragraph: { marginTop: scale(8) },
  advice: { fontFamily: Faces.LIGHT_ITALIC_FONT, color: Colors.black },
  sign: { position: 'absolute', top: scale(18), right: 6 },
  press: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});
