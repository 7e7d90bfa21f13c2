import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import Page from '../../../components/page/Page';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { impactKey } from '../../../core/reports/variants';
import { Values } from '../../../foundation/constants/reports';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import VariantHead from './VariantHead';

/** One variant that a report tells of, and what its gene does. */
export default function GeneDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'GeneDetailScreen'>) {
  const { item, color, testReportsID } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { gene, impact, variant_interpretation: interpretation } = item;
  const effect = impactKey(item.effect);
  useWindowTitle(gene?.code);

  return (
    <Page bar={{ subtitle: route.params.person }}>
      <VariantHead
        item={item}
        color={color}
        facts={[
          { name: t('test_report.effect1'), value: effect && t(effect) },
          { name: t('test_report.gene'), value: gene?.code },
          { name: t('test_report.location'), value: gene?.location },
        ]}
      />
      <SectionTitle place="report" title={t('test_report.impact')} style={styles.title} />
      <Text style={[Fonts.text16, styles.text]}>{impact || t('test_report.not_available')}</Text>
      {Boolean(interpretation) && (
        <>
          <SectionTitle
            place="report"
            title={t(testReportsID === Values.T_COVI ? 'test_report.interpretation_gen' : 'test_report.interpretation')}
            style={styles.title}
          />
          <HtmlParagraph htmlContent={interpretation} />
        </>
      )}
      <SectionTitle
        place="report"
        title={gene?.code ? t('about_gene', { gen: gene.code }) : t('test_report.gene')}
        style={styles.title}
      />
      {gene?.description ? (
        <HtmlParagraph htmlContent={gene.description} />
      ) : (
        <Text style={[Fonts.text16, styles.text]}>{t('test_report.not_available')}</Text>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: scale(8) },
  text: { lineHeight: scale(24) },
});
