import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScrollRest } from '../../../components/lists/useScrollRest';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { scale } from '../../../foundation/theme/sizes';
import MonthColumns from './MonthColumns';
import MonthGrid from './MonthGrid';
import { largestOf, type Point, pointsInView, stepOf } from './monthScale';
import type { MonthLabel } from './months';

interface Props {
  /** Of the columns' area. */
  height: number;
  /** Revenue, then earnings for whoever may see them. */
  SampleData: readonly (readonly Point[])[];
  labels: readonly MonthLabel[];
  /** From one month to the next. */
  cellW: number;
  /** Steps of the grid. */
  nLine: number;
  monthSelect?: MonthLabel;
  setMonthSeclect: (month: MonthLabel) => void;
}

const noPoints: readonly Point[] = [];

/**
 * Columns of revenue and earnings, month by month. It opens at the newest; when it has come to rest somewhere else, the
 * grid fits the months that can be seen.
 */
export default function LineChartAdvocate(props: Props) {
  const { height, SampleData, labels, cellW, nLine, monthSelect, setMonthSeclect } = props;
  const revenue = SampleData[0] ?? noPoints;
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useRef<number>(Dimens.screenWidth);

  // By value: the same figures may come in a new list at each drawing
  const figures = JSON.stringify(SampleData);
  const [view, setView] = useState({ figures, largest: largestOf(revenue) });
  if (view.figures !== figures) setView({ figures, largest: largestOf(revenue) });
  const shownFigures = useRef<string>(undefined);
  const hasMoved = useRef(false);
  const showNewest = () => {
    if (shownFigures.current === figures) return;
    shownFigures.current = figures;
    hasMoved.current = false;
    row.current?.scrollToEnd({ animated: false });
  };

  const contentWidth = labels.length > 0 ? cellW * (labels.length - 1) + 5 : Dimens.screenWidth;
  const rest = useScrollRest(({ x }) => {
    // Browsers tell of the chart's own way to its end as well
    hasMoved.current ||= x < contentWidth - width.current - cellW / 2;
    if (!hasMoved.current) return;
    const inView = pointsInView(revenue, { offset: x, width: width.current, cell: cellW });
    if (inView.length > 0) setView({ figures, largest: largestOf(inView) });
  });

  const step = stepOf(view.largest, nLine);
  const top = step * nLine;
  const grid = revenue.length > 0 ? Array.from({ length: nLine + 1 }, (_, index) => index * step) : [];
  const newest = labels.length - 2;
  const chosen = monthSelect?.data.month ?? labels[newest]?.data.month;

  return (
    <View style={styles.chart}>
      <View style={[styles.plot, { height }]} pointerEvents="none">
        <MonthGrid height={height} values={grid} />
        <View style={[styles.baseline, { top: height + 1 }]} />
      </View>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.months}
        contentContainerStyle={{
          width: contentWidth,
          height: height + scale(50),
          overflow: 'hidden',
        }}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
          showNewest();
        }}
        onContentSizeChange={showNewest}
        accessibilityRole="radiogroup"
        {...rest}
      >
        {labels.map((month, place) => (
          <MonthColumns
            key={month.data.month}
            month={month}
            place={place}
            width={cellW}
            plotHeight={height}
            columns={SampleData.map((series) => ((series.find(([at]) => at === place)?.[1] ?? 0) * height) / top)}
            isHighlighted={month.data.month === chosen}
            isGrey={monthSelect !== undefined && month.data.month !== chosen}
            isAhead={place === labels.length - 1}
            onChoose={setMonthSeclect}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** Above the plot, for the topmost value. */
const ABOVE = scale(22);

const styles = StyleSheet.create({
  chart: { paddingTop: ABOVE },
  plot: { position: 'absolute', top: ABOVE, left: 0, right: 0 },
  baseline: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: Colors.disable },
  // No column runs under the values of the grid
  months: { marginLeft: scale(26) },
});
