import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import Band from '../../../components/page/Band';
import Page from '../../../components/page/Page';
import type { RouteParams } from '../../../core/navigation/routes';
import { adviceOf, type VariantClassName } from '../../../core/reports/variants';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Points from './Points';
import VariantHead from './VariantHead';

const classNames: Readonly<Record<VariantClassName, TextKey>> = {
  pathogenic: 'test_report.pathogenic',
  harmful: 'test_report.harmful_2',
  normal: 'summary_text_report_allergy.normal_risk',
  protective: 'test_report.protective',
  uncertain: 'test_report.uncertain',
};

/** One variant of a cancer report: what people notice of it, and what to do. */
export default function VariantDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'VariantDetailScreen'>) {
  const { item, color, variantSelect } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { gene } = item;
  const advice = adviceOf(item);
  useWindowTitle(gene?.code);

  return (
    <Page bar={{ subtitle: route.params.person }}>
      <VariantHead
        item={item}
        color={color}
        facts={[
          { value: typeof variantSelect === 'string' ? t(classNames[variantSelect]) : undefined },
          { name: t('test_report.gene'), value: gene?.code },
          { name: t('test_report.location'), value: gene?.location },
        ]}
      />
      <Band />
      <Text role="heading" aria-level={2} style={Fonts.text22Bold}>
        {t('canner_report.observed_symtoms')}
      </Text>
      <Text style={[Fonts.text16, styles.text]}>{item.observed_symptoms || t('test_report.not_available')}</Text>
      {advice.length > 0 && (
        <>
          <Band />
          <Text role="heading" aria-level={2} style={Fonts.text22Bold}>
            {t('canner_report.recommendation')}
          </Text>
          <Points texts={advice} />
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: scale(12), lineHeight: scale(24) },
});
