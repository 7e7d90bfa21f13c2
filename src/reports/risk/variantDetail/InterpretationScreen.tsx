import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTexts } from '../../../foundation/texts/useTexts';
import Points from './Points';

/** What each variant of a cancer report means. */
export default function InterpretationScreen({ route }: NativeStackScreenProps<RouteParams, 'IntepretationScreen'>) {
  const { t } = useTexts();
  const texts = route.params.rsc_detail_items.flatMap(({ variant_interpretation: text }) => text || []);
  return (
    <Page bar={{ subtitle: route.params.person }}>
      <PageTitle title={t('canner_report.intepretation')} style={styles.title} />
      <Points texts={texts} />
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 0 },
});
