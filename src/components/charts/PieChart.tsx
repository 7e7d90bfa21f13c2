import { arc, type PieArcDatum, pie } from 'd3-shape';
import { View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { Defs, LinearGradient, Path, Stop, Svg } from '../shadow/svgShapes';
import { useSvgId } from '../shadow/useSvgId';

interface PieShare {
  key?: string;
  value: number;
  /** At the lower end of the slice. */
  startColor: string;
  endColor: string;
}

interface Props {
  /** The surface; the ring keeps clear of its edges. */
  size?: { width: number; height: number };
  /** The shares in words, for those who can't see them. */
  label?: string;
  /** Clockwise from the top. */
  data?: readonly PieShare[];
  innerRadius?: number;
  /** Radians between two slices. */
  padAngle?: number;
  /** Of the white line around each slice. */
  strokeWidth?: number;
}

const EDGE = 40;
const same = (value: number, colour: string): PieShare => ({ value, startColor: colour, endColor: colour });
const NONE = [same(1, '#eaeef6')];
const sample = [same(45, '#90ED7D'), same(25, '#F7A25D'), same(30, '#8085E9')];

/** Shares as a ring, or as a disc without a hole. Whoever draws it puts a legend beside it. */
export default function PieChart(props: Props) {
  const { size = { width: percentOfWidth(100), height: 320 }, label, data = sample } = props;
  const { innerRadius = 20, padAngle = 0.04, strokeWidth = 0 } = props;
  const { width, height } = size;
  const known = data.filter(({ value }) => value > 0);
  const shown = known.length ? known : NONE;
  const radius = Math.min(width, height) / 2 - EDGE;
  const slices = pie<PieShare>()
    .sort(null)
    .value(({ value }) => value)
    .padAngle(shown.length > 1 ? padAngle : 0)([...shown]);
  const ring = arc<PieArcDatum<PieShare>>().innerRadius(innerRadius).outerRadius(radius);
  const id = useSvgId();

  return (
    // Its blank rim may lie over its neighbours
    <View accessible role="img" aria-label={label} style={size} pointerEvents="none" testID="pie-chart">
      <Svg width={width} height={height} viewBox={[-width / 2, -height / 2, width, height].join(' ')}>
        <Defs>
          {shown.map((share, index) => (
            <LinearGradient key={index} id={`${id}${index}`} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0%" stopColor={share.endColor} />
              <Stop offset="100%" stopColor={share.startColor} />
            </LinearGradient>
          ))}
        </Defs>
        {slices.map((slice) => (
          <Path
            key={slice.index}
            d={ring(slice) ?? ''}
            fill={`url(#${id}${slice.index})`}
            stroke={Colors.white}
            strokeWidth={strokeWidth}
          />
        ))}
      </Svg>
    </View>
  );
}
