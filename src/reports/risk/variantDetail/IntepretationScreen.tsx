import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import PageScroll from '../../../components/lists/PageScroll';
import NavBar from '../../../components/navBar/NavBar';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { useTheme } from '../../../foundation/theme/useTheme';
import Points from './Points';

/** What each variant of a cancer report means. */
export default function IntepretationScreen({ route }: NativeStackScreenProps<RouteParams, 'IntepretationScreen'>) {
  const { t } = useTexts();
  const { Common } = useTheme();
  const texts = route.params.rsc_detail_items.flatMap(({ variant_interpretation: text }) => text || []);
  return (
    <View style={styles.page}>
      <NavBar subtitle={route.params.person} barTintColor={Colors.white} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={Common.viewContent}>
        <PageTitle title={t('canner_report.intepretation')} style={styles.title} />
        <Points texts={texts} />
      </PageScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  title: { marginBottom: 0 },
});
