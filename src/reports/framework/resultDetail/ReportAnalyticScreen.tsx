import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import EmptyState from '../../../components/loading/EmptyState';
import Loaded, { type LoadedRecord } from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { getTestReportGenDetail, getTestReportGenList } from '../../../core/reports/endpoints';
import type { GeneItem } from '../../../core/reports/records';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ReportBlocks from '../reportPage/ReportBlocks';
import GeneDialog from './GeneDialog';
import GeneTable from './GeneTable';

interface Look {
  /** In the list. */
  value: string;
  bands: readonly [head: string, value: string];
  word?: TextKey;
}

const plain: Look = { value: Colors.textBlack, bands: ['#d8d8d8', '#f4f2f2'] };
const looks: Partial<Record<string, Look>> = {
  '-2': { value: '#e50019', bands: ['#fad2cc', '#ffe2de'], word: 'test_report.risk_value' },
  '-1': { value: '#f77e0b', bands: ['#ffdbb2', '#fff5e6'], word: 'test_report.harmful_value' },
  '1': { value: '#9fc224', bands: ['#cbebc1', '#f5fbf3'], word: 'test_report.beneficial_value' },
};
const lookOf = ({ result }: GeneItem): Look => looks[String(result)] ?? plain;

const NOWHERE = '-';

const given = (content: GeneItem[]): LoadedRecord<GeneItem[]> => ({
  content,
  hasFailed: false,
  hasReloadFailed: false,
  reload: () => undefined,
});

function useGenes(params: RouteParams['ReportAnalyticScreen']) {
  const { id = '', section_id = '', item } = params.fromTraitDetail ? {} : params;
  const itemId = item?.id ?? '';
  const isLoaded = !params.fromTraitDetail;
  const list = useLoaded(
    [id, section_id, itemId],
    async () => {
      const page = bodyOf(await getTestReportGenList(itemId, section_id, id));
      return page && arrayFormat(page.results);
    },
    isLoaded,
  );
  const [chosen, choose] = useState<GeneItem>();
  const geneId = chosen?.id;
  const detail = useLoaded(
    [id, section_id, itemId, geneId],
    async () => bodyOf(await getTestReportGenDetail(itemId, section_id, id, geneId ?? '')),
    isLoaded && geneId !== undefined,
  );
  return {
    list: params.fromTraitDetail ? given(arrayFormat(params.gene_items)) : list,
    // The list tells enough until the rest is there
    chosen: chosen && (detail.content ?? chosen),
    choose,
  };
}

/** The genes behind a result, and what was found in each. */
export default function ReportAnalyticScreen({ route }: NativeStackScreenProps<RouteParams, 'ReportAnalyticScreen'>) {
  const { t } = useTexts();
  const { list, chosen, choose } = useGenes(route.params);
  const [isOpen, open] = useState(false);

  return (
    <Page title={route.params.item?.category?.name ?? t('test_report.genes_analyzed')}>
      <SectionTitle title={t('test_report.affected_genes_analyzed')} style={styles.title} />
      <Loaded page={list} loading={<ReportBlocks isInset blocks={['curve']} />}>
        {(genes) =>
          genes.length ? (
            <GeneTable
              titles={[t('test_report.gene'), t('test_report.location'), t('test_report.result')]}
              widths={[36, 36, 28]}
              headColour={Colors.gray66}
              rows={genes.map((item) => [
                { text: item.gene?.code, colour: Colors.lightBlue },
                { text: item.gene?.location || NOWHERE },
                { text: item.value, colour: lookOf(item).value },
              ])}
              onPress={(row) => {
                choose(genes[row]);
                open(true);
              }}
            />
          ) : (
            <EmptyState text={t('canner_report.level_not_available')} />
          )
        }
      </Loaded>
      {chosen && <ChosenGene item={chosen} isOpen={isOpen} onClose={() => open(false)} />}
    </Page>
  );
}

function ChosenGene({ item, ...dialog }: { item: GeneItem; isOpen: boolean; onClose: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isExplained, explain] = useState(false);
  const { gene, value, ratio_str, impact, description } = item;
  const { bands, word } = lookOf(item);
  const ratio = (
    <Touchable style={styles.ratio} onPress={() => explain(!isExplained)} aria-expanded={isExplained}>
      <Text style={Fonts.text14Semi}>{t('test_report.ratio')}</Text>
      <Image source={Images.IC_INFO} style={styles.info} />
    </Touchable>
  );
  return (
    <GeneDialog
      {...dialog}
      onClose={() => {
        explain(false);
        dialog.onClose();
      }}
      title={`${t('test_report.gene')}: ${gene?.code ?? ''}`}
      place={`${t('test_report.location')}: ${gene?.location || NOWHERE}`}
      colours={bands}
      columns={[
        { title: t('test_report.variant'), value: [value, word && t(word)].filter(Boolean).join(' ') },
        { title: ratio, value: ratio_str },
        { title: t('test_report.effect'), value: impact },
      ]}
      texts={[
        { title: t('test_report.description'), text: gene?.description },
        { title: t('test_report.result'), text: description },
      ]}
    >
      {isExplained && (
        <View style={styles.tip}>
          <Text style={[Fonts.text12, Fonts.textWhite]}>{t('test_report.ratio_tooltip')}</Text>
        </View>
      )}
    </GeneDialog>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(12) },
  ratio: { flexDirection: 'row', alignItems: 'center' },
  info: { width: 14, height: 14, marginLeft: 4 },
  tip: { margin: scale(8), padding: scale(8), borderRadius: 5, backgroundColor: '#434343' },
});
