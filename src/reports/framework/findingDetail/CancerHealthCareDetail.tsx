import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import PageScroll from '../../../components/lists/PageScroll';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import Wrapper from '../../../components/loading/Wrapper';
import NavBar from '../../../components/navBar/NavBar';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import FlushFinding from './FlushFinding';
import FoundCancer from './FoundCancer';
import NoCancerFound from './NoCancerFound';
import { useFinding } from './useFinding';

/** Whether one cancer, or Asian flush, runs in the genes, and what follows from that. */
export default function CancerHealthCareDetail({
  route,
}: NativeStackScreenProps<RouteParams, 'CancerHealthCareDetail'>) {
  const { item, customer, testReportsID } = route.params;
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { code, kind, finding, detail, template, isLoading, hasFailed, reload } = useFinding(route.params);
  const title = item.category?.name || code;
  useWindowTitle(title);
  const told = { item, template, ethnicity: customer?.ethnicity_type };

  return (
    <Wrapper paddingHeader>
      <NavBar subtitle={customer?.name} />
      <PageScroll contentContainerStyle={Common.viewContent}>
        <Text role="heading" aria-level={1} style={[Fonts.text22Semi, styles.title]}>
          {title}
        </Text>
        {!isLoading && !hasFailed && finding === 'unknown' && (
          <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{t('canner_report.level_not_available')}</Text>
        )}
        {!isLoading && finding !== 'unknown' && kind === 'flush' && (
          <FlushFinding template={template} isFound={finding === 'found'} />
        )}
        {!isLoading && finding === 'found' && kind !== 'flush' && (
          <FoundCancer {...told} kind={kind} detail={detail} gender={customer?.gender} product={testReportsID} />
        )}
        {!isLoading && finding === 'none' && kind !== 'flush' && <NoCancerFound {...told} code={code} title={title} />}
        {hasFailed && <TryAgain onPress={reload} />}
      </PageScroll>
      {isLoading && <LoadingComponent paddingHeader style={styles.loading} />}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(8), marginBottom: scale(12) },
  loading: { backgroundColor: Colors.transparent },
});
