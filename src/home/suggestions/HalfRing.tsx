import { arc, type PieArcDatum, pie } from 'd3-shape';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import type { RingSlice } from './ringSlices';

const RING_SIZE = percentOfWidth(30);

const slicesOf = pie<RingSlice>()
  .sort(null)
  .value(({ value }) => value);

const ring = arc<PieArcDatum<RingSlice>>()
  .innerRadius(Math.max(RING_SIZE / 2 - 40, 0))
  .outerRadius(percentOfWidth(12))
  .cornerRadius(5);

/** Slices of a ring, clockwise from the top. */
export default function HalfRing({ slices }: { slices: RingSlice[] }) {
  return (
    <Svg
      width={RING_SIZE}
      height={RING_SIZE}
      viewBox={[-RING_SIZE / 2, -RING_SIZE / 2, RING_SIZE, RING_SIZE].join(' ')}
    >
      {slicesOf(slices).map((slice) => (
        <Path key={slice.index} d={ring(slice) ?? ''} fill={slice.data.color} stroke={Colors.white} strokeWidth={4} />
      ))}
    </Svg>
  );
}
