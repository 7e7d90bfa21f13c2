/*
 * Turns the params of one report item into a page about its result. useFinding yields the finding,
 * its kind, the template and the detail; Loaded draws the placeholder blocks until there is a
 * finding to hand to the branches. An unknown finding is tested first, so that no body speaks of a
 * result nobody has. Flush comes next because one body tells both of its outcomes, while a cancer
 * has one for each.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import Text from '../../../components/elements/Text';
import Loaded from '../../../components/loading/Loaded';
import TryAgain from '../../../components/loading/TryAgain';
import Page from '../../../components/page/Page';
import PageTitle from '../../../components/titles/PageTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTexts } from '../../../foundation/texts/useTexts';
import { useTheme } from '../../../foundation/theme/useTheme';
import ReportBlocks from '../reportPage/ReportBlocks';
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
  const { Fonts } = useTheme();
  const { code, kind, page, detail, template, isIncomplete } = useFinding(route.params);
  // An empty name falls back to the code as well, which ?? would let through as a blank title.
  const title = item.category?.name || code;
  // What both cancer bodies need; FlushFinding takes no sex or ethnicity.
  const told = { item, template, gender: customer?.gender, ethnicity: customer?.ethnicity_type };

  return (
    <Page bar={{ subtitle: customer?.name }}>
      <PageTitle title={title} />
      <Loaded page={page} loading={<ReportBlocks isInset blocks={['text', 'card', 'text']} />}>
        {(finding) => (
          <>
            {finding === 'unknown' ? (
              <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{t('canner_report.level_not_available')}</Text>
            ) : kind === 'flush' ? (
              <FlushFinding template={template} isFound={finding === 'found'} />
            ) : finding === 'found' ? (
              <FoundCancer {...told} kind={kind} detail={detail} product={testReportsID} />
            ) : (
              <NoCancerFound {...told} code={code} title={title} />
            )}
            {isIncomplete && <TryAgain isPart onPress={page.reload} />}
          </>
        )}
      </Loaded>
    </Page>
  );
}
