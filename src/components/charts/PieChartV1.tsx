import { arc, type PieArcDatum, pie } from 'd3-shape';
import { Children, cloneElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { G, Path, Text as SvgText } from 'react-native-svg';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { svgPress } from './svgPress';

export interface PieSlice {
  key: string | number;
  /** Its share of the ring follows from the sum of all. */
  value: number;
  svg?: { fill?: string };
  arc?: { cornerRadius?: number };
  /** Only a finger or a mouse can press a slice: the same choices belong into a list beside the chart. */
  onPress?: () => void;
}

interface DrawnSlice<Slice> {
  /** x and y of its middle at `labelRadius`. */
  labelCentroid: [number, number];
  data: Slice;
}

/** What a decorator receives. It draws in the chart's coordinates, whose origin is the centre. */
export interface PieDecoration<Slice> {
  slices: DrawnSlice<Slice>[];
  width: number;
  height: number;
}

type Decorator<Slice> = ReactElement<Partial<PieDecoration<Slice>>> | false | null | undefined;

interface PieChartProps<Slice extends PieSlice> {
  /** Side of the drawing. */
  size: number;
  /** The shares in words, for those who can't see them. */
  label: string;
  /** In the order in which they are drawn, clockwise. */
  data: readonly Slice[];
  /** Shares of half the side, as "97%". */
  outerRadius?: string;
  innerRadius?: string;
  labelRadius?: string;
  /** Degrees from the top at which the first slice begins. */
  startAngle?: number;
  /** Radians between two slices. */
  padAngle?: number;
  /** Writes each slice's share in whole per cent at `labelRadius`. */
  showLabel?: boolean;
  /** Stands in the hole. */
  centerComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: Decorator<Slice> | Decorator<Slice>[];
}

const shareOf = ({ value }: PieSlice) => (value > 0 ? value : 0);

/** Always a full ring: what isn't in the data has no part of it. */
export default function PieChartV1<Slice extends PieSlice>(props: PieChartProps<Slice>) {
  const {
    size,
    label,
    data,
    startAngle = 0,
    padAngle = 0,
    showLabel = false,
    centerComponent,
    style,
    children,
  } = props;
  const radiusOf = (share: string) => (Number.parseFloat(share) / 100) * (size / 2);
  const outer = radiusOf(props.outerRadius ?? '100%');
  const inner = radiusOf(props.innerRadius ?? '50%');
  const middle = props.labelRadius ? radiusOf(props.labelRadius) : (inner + outer) / 2;

  const start = (startAngle * Math.PI) / 180;
  const total = data.reduce((sum, slice) => sum + shareOf(slice), 0);
  const arcs = pie<Slice>()
    .sort(null)
    .value(shareOf)
    .startAngle(start)
    .endAngle(start + 2 * Math.PI)
    .padAngle(data.length > 1 ? padAngle : 0)([...data]);
  const ring = arc<PieArcDatum<Slice>>().innerRadius(inner).outerRadius(outer);
  const labels = arc<PieArcDatum<Slice>>().innerRadius(middle).outerRadius(middle);
  const slices = arcs.map((slice) => ({ labelCentroid: labels.centroid(slice), data: slice.data }));

  return (
    <View style={[{ width: size, height: size }, style]}>
      <View accessible role="img" aria-label={label}>
        <Svg width={size} height={size} viewBox={[-size / 2, -size / 2, size, size].join(' ')}>
          {arcs.map((slice) => (
            <Path
              key={slice.data.key}
              d={ring.cornerRadius(slice.data.arc?.cornerRadius ?? 0)(slice) ?? ''}
              {...slice.data.svg}
              {...svgPress(slice.data.onPress)}
            />
          ))}
          {showLabel &&
            slices.map(({ data: slice, labelCentroid: [x, y] }) => (
              <SvgText
                key={slice.key}
                x={x}
                y={y}
                dy="0.35em"
                textAnchor="middle"
                fontFamily={Fonts.SEMI_BOLD_FONT}
                fontSize={size * 0.07}
                fill={Colors.textBlack}
              >
                {shareOf(slice) > 0 ? `${Math.round((shareOf(slice) / total) * 100)}%` : ''}
              </SvgText>
            ))}
          <G>
            {Children.map(children, (decorator) =>
              decorator ? cloneElement(decorator, { slices, width: size, height: size }) : null,
            )}
          </G>
        </Svg>
      </View>
      {centerComponent && (
        <View style={[StyleSheet.absoluteFill, styles.center]} pointerEvents="box-none">
          {centerComponent}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
});
