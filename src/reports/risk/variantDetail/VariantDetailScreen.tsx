import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PageScroll from '../../../components/lists/PageScroll';
import NavBar from '../../../components/navBar/NavBar';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { adviceOf, type VariantClassName } from '../../../core/reports/variants';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Points from './Points';
import { useBackToList } from './useBackToList';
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
  const { item, color, variantSelect, onCallBack } = route.params;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { gene } = item;
  const advice = adviceOf(item);
  useWindowTitle(gene?.code);
  useBackToList(onCallBack);

  return (
    <View style={styles.page}>
      <NavBar subtitle={route.params.person} barTintColor={Colors.white} />
      <PageScroll showsVerticalScrollIndicator={false}>
        <View style={Common.viewContent}>
          <VariantHead
            item={item}
            color={color}
            facts={[
              { value: typeof variantSelect === 'string' ? t(classNames[variantSelect]) : undefined },
              { name: t('test_report.gene'), value: gene?.code },
              { name: t('test_report.location'), value: gene?.location },
            ]}
          />
        </View>
        <View style={styles.band} />
        <View style={Common.viewContent}>
          <Text role="heading" aria-level={2} style={Fonts.text22Bold}>
            {t('canner_report.observed_symtoms')}
          </Text>
          <Text style={[Fonts.text16, styles.text]}>{item.observed_symptoms || t('test_report.not_available')}</Text>
        </View>
        {advice.length > 0 && (
          <>
            <View style={styles.band} />
            <View style={Common.viewContent}>
              <Text role="heading" aria-level={2} style={Fonts.text22Bold}>
                {t('canner_report.recommendation')}
              </Text>
              <Points texts={advice} />
            </View>
          </>
        )}
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  band: { height: scale(10), marginVertical: scale(30), backgroundColor: Colors.azure },
  text: { marginTop: scale(12), lineHeight: scale(24) },
});
