/*
 * Draws a table with a row for each gene in the route's `gene_items`: its code, then its result in
 * a colour that follows from `has_mutation`. A press on a row stores the gene and opens a dialog
 * about it, with bands of the same state as the row. Everything shown comes with the route or from
 * the texts; this page asks for nothing itself.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import Page from '../../../components/page/Page';
import type { RouteParams } from '../../../core/navigation/routes';
import type { GeneItem } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import GeneDialog from './GeneDialog';
import GeneTable from './GeneTable';

const bands = { found: ['#fcd2ca', '#ffe2de'], none: ['#cbebc1', '#f5fbf3'], unknown: ['#d8d8d8', '#f4f2f2'] } as const;
const colours = { found: Colors.pathogenicColor, none: Colors.greenApple, unknown: Colors.darkGray };

/**
 * Undefined has to be sorted out before the truth test, or a gene without a verdict would read as
 * `none`.
 */
const stateOf = ({ has_mutation }: GeneItem): keyof typeof bands =>
  has_mutation === undefined ? 'unknown' : has_mutation ? 'found' : 'none';

/** The genes behind a finding, and the result of each. */
export default function ReportListOfGenHealth({ route }: NativeStackScreenProps<RouteParams, 'ReportListOfGenHealth'>) {
  const { t, tServer } = useTexts();
  const [chosen, choose] = useState<GeneItem>();
  // Held apart from `chosen`, so that closing keeps the gene and the dialog stays mounted with its
  // content while `isOpen` turns false.
  const [isOpen, open] = useState(false);
  const genes = arrayFormat(route.params.gene_items);
  // Checked first, since `String(undefined)` would hand the word "undefined" to the translation.
  const resultOf = ({ result }: GeneItem) => (result === undefined ? undefined : tServer(String(result)));
  const titles = [t('test_report.gene'), t('test_report.result')];

  return (
    <Page title={t('test_report.genes_analyzed')}>
      <GeneTable
        titles={titles}
        widths={[33, 67]}
        headColour="#cccccc"
        rows={genes.map((item) => [
          { text: item.gene?.code },
          { text: resultOf(item), colour: colours[stateOf(item)] },
        ])}
        onPress={(row) => {
          // `rows` is mapped from `genes` without sorting or filtering, so a row's index is also
          // the gene's.
          choose(genes[row]);
          open(true);
        }}
      />
      {chosen && (
        <GeneDialog
          isOpen={isOpen}
          onClose={() => open(false)}
          title={`${titles[0]}: ${chosen.gene?.code ?? ''}`}
          colours={bands[stateOf(chosen)]}
          columns={[
            { title: titles[0], value: chosen.gene?.code },
            { title: titles[1], value: resultOf(chosen) },
          ]}
          texts={[
            { title: t('test_report.description'), text: chosen.gene?.description },
            { title: t('test_report.result'), text: resultOf(chosen) },
          ]}
        />
      )}
    </Page>
  );
}
