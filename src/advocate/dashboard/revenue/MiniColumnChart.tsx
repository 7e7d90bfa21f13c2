import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import DashedLine from '../../../components/charts/DashedLine';
import type { RevenueRow } from '../../../core/advocate/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useFormats } from '../../../foundation/formats/useFormats';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';

interface Props {
  history?: RevenueRow['revenue_history_data'];
}

/** The last twelve months of a row, the newest at the right. */
function MiniColumnChart({ history }: Props) {
  const { getDataMiniChartAdvocate } = useFormats();
  const months = getDataMiniChartAdvocate(
    arrayFormat(history).flatMap(({ month, value }) => (month ? [{ month, value }] : [])),
  );
  const largest = Math.max(0, ...months.map(({ value }) => value ?? 0));
  return (
    <View style={styles.box}>
      <View style={styles.columns}>
        {months.map(({ month, value }) => (
          <View
            key={month}
            style={[styles.column, { height: largest > 0 ? Math.max(((value ?? 0) * HEIGHT) / largest, 0) : 0 }]}
          />
        ))}
      </View>
      <View style={styles.line}>
        <DashedLine color={Colors.disable} />
      </View>
    </View>
  );
}

export default memo(MiniColumnChart);

const HEIGHT = scale(18);

const styles = StyleSheet.create({
  box: { width: scale(70), marginTop: scale(7) },
  columns: { flexDirection: 'row-reverse', alignItems: 'flex-end', height: HEIGHT },
  column: { width: scale(3), marginLeft: scale(3), backgroundColor: Colors.lightBlue },
  line: { flexDirection: 'row' },
});
