import { G, Text as SvgText } from 'react-native-svg';
import type { PieDecoration, PieSlice } from '../../../components/charts/PieChartV1';
import { Colors } from '../../../foundation/theme/Colors';
import { Fonts } from '../../../foundation/theme/Fonts';
import { scale } from '../../../foundation/theme/sizes';
import { wholeShares } from './wholeShares';

/** Per cent: the labels of smaller slices would lie on each other. The list beside the ring has them all. */
const SMALLEST = 4;

/** The share of each slice in whole per cent, with a white edge where it lies on the ring. */
export default function ShareLabels({ slices = [] }: Partial<PieDecoration<PieSlice>>) {
  const shares = wholeShares(slices.map(({ data }) => data.value));
  return slices.map(({ data, labelCentroid: [x, y] }, index) => {
    if (data.value < SMALLEST) return null;
    const look = {
      x,
      y,
      dy: '0.35em',
      textAnchor: 'middle',
      fontFamily: Fonts.SEMI_BOLD_FONT,
      fontSize: scale(12),
    } as const;
    const text = `${shares[index]}%`;
    return (
      <G key={data.key}>
        <SvgText {...look} fill={Colors.white} stroke={Colors.white} strokeWidth={4} strokeLinejoin="round">
          {text}
        </SvgText>
        <SvgText {...look} fill={Colors.textBlack}>
          {text}
        </SvgText>
      </G>
    );
  });
}
