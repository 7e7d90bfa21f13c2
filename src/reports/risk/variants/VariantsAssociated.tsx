import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { pathogenicCount } from '../../../core/reports/findings';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { templateList } from '../../../core/reports/templates';
import { plainText } from '../../../foundation/html/parseHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useVariantList } from './useVariantList';
import VariantItem from './VariantItem';
import VariantList from './VariantList';
import { variantBands } from './variantBands';

interface Props {
  dataReport: TestReport;
  overViewContent?: OverviewTemplate;
}

function SeeMore({ text, onPress, testID }: { text: string; onPress: () => void; testID: string }) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.link} onPress={onPress} testID={testID}>
      <Text style={[Fonts.text16, styles.linkText]}>{text}</Text>
      <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} tintColor={Colors.janitor} resizeMode="contain" />
    </Touchable>
  );
}

/** The variants of a cancer report, class by class, and what they mean. */
export default function VariantsAssociated({ dataReport: report, overViewContent }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const list = useVariantList();
  const bands = variantBands(report);
  const genes = templateList(overViewContent, 'LIST_GENE_ANALYZED').length;
  const items = report.rsc_detail_items ?? [];
  const person = report.customer?.name;
  const isLocked = pathogenicCount(report) === -1;
  const meanings = isLocked ? [] : items.map((item) => plainText(item.variant_interpretation));
  const interpretation = meanings.find((meaning) => meaning !== '') ?? '';

  return (
    <View>
      <Text role="heading" aria-level={2} style={Fonts.text24Bold}>
        {t('canner_report.variants_associated')}
      </Text>
      {overViewContent && genes > 0 && (
        <SeeMore
          text={
            genes === 1
              ? `${t('test_report.genes_analyzed_2')}: 1`
              : t('report_teaser.genes_analyzed', { value: genes })
          }
          onPress={() => NavigationHelper.navigate('GenesAnalyzedScreen', { overViewContent })}
          testID="genes-analyzed"
        />
      )}
      {bands.map((band, index) => (
        <VariantItem
          key={band.group}
          band={band}
          end={index === 0 ? 'first' : index === bands.length - 1 ? 'last' : undefined}
          onPress={
            band.canOpen
              ? () => list.open({ title: t(band.title, { value: band.count }), group: band.group })
              : undefined
          }
        />
      ))}
      {interpretation !== '' && (
        <View style={styles.meaning}>
          <Image source={Images.icon_intepretation} style={styles.picture} resizeMode="contain" />
          <View style={styles.words}>
            <Text role="heading" aria-level={3} style={Fonts.text18Semi}>
              {t('canner_report.intepretation')}
            </Text>
            <Text nOfLines={4} style={[Fonts.text16, styles.text]}>
              {interpretation}
            </Text>
            <SeeMore
              text={t('test_report.see_more')}
              onPress={() => NavigationHelper.navigate('IntepretationScreen', { rsc_detail_items: items, person })}
              testID="see-interpretation"
            />
          </View>
        </View>
      )}
      <VariantList list={list} items={items} person={person} isCancer />
    </View>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: scale(44) },
  linkText: { color: Colors.janitor },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(8) },
  meaning: { flexDirection: 'row', marginTop: scale(36) },
  picture: { width: scale(55), height: scale(55) },
  words: { flex: 1, marginLeft: scale(16) },
  text: { marginTop: scale(4), lineHeight: scale(24) },
});
