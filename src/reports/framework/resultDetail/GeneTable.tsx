import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Cell {
  text: string | undefined;
  colour?: string;
}

interface Props {
  titles: readonly string[];
  /** Each one's share of the width. */
  widths: readonly number[];
  headColour: string;
  rows: readonly (readonly Cell[])[];
  onPress: (row: number) => void;
}

/** Genes with what was found in them; each opens with a press. */
export default function GeneTable({ titles, widths, headColour, rows, onPress }: Props) {
  const { Fonts } = useTheme();
  const cell = (column: number) => [styles.cell, { width: `${widths[column] ?? 0}%` as const }];
  return (
    <View style={styles.table}>
      <View style={[styles.head, { backgroundColor: headColour }]}>
        {titles.map((title, column) => (
          <Text key={column} style={[Fonts.text14Semi, ...cell(column)]}>
            {title}
          </Text>
        ))}
      </View>
      {rows.map((cells, row) => {
        const ground = row % 2 ? Colors.whiteSmokeF2 : Colors.white;
        return (
          <Touchable
            key={row}
            style={[styles.row, { backgroundColor: ground }]}
            onPress={() => onPress(row)}
            eventName={AnalyticTracking.report.SHOW_MODAL_GENE_INFO}
          >
            {cells.map(({ text, colour }, column) => (
              <Text
                key={column}
                style={[Fonts.text16Semi, ...cell(column), colour !== undefined && { color: readable(colour, ground) }]}
              >
                {text}
              </Text>
            ))}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { borderRadius: 8, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: scale(40) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), paddingVertical: scale(6) },
  cell: { paddingHorizontal: scale(8) },
});
