/*
 * Fills a `CardHolder` with a round picture and three lines of growing width; the lines fade with
 * the duration of the nearest `Fading` above them and stand still without one.
 */
import { memo } from 'react';
import { useTheme } from '../../foundation/theme/useTheme';
import { Line } from './blocks';
import CardHolder from './CardHolder';

/** A voucher in a list. */
function VoucherHolder() {
  const { Gutters } = useTheme();
  return (
    <CardHolder picture={[Gutters.size50Diameter, Gutters.size25Radius]} style={Gutters.size15TMargin}>
      <Line width={20} />
      <Line width={40} />
      <Line width={60} />
    </CardHolder>
  );
}

export default memo(VoucherHolder);
