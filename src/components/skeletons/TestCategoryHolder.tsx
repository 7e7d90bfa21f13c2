/*
 * Fills a CardHolder with four lines, the last higher and set apart like a button. CardHolder does
 * the fading, so the lines need no Fading here.
 */
import { memo } from 'react';
import { useTheme } from '../../foundation/theme/useTheme';
import { Line } from './blocks';
import CardHolder from './CardHolder';

/** A category of tests in the shop. */
function TestCategoryHolder() {
  const { Gutters } = useTheme();
  return (
    <CardHolder picture={[Gutters.size85Diameter, Gutters.size4Radius]} style={Gutters.size12BMargin}>
      <Line width={20} />
      <Line width={40} />
      <Line width={60} />
      <Line width={65} height={30} style={Gutters.size10TMargin} />
    </CardHolder>
  );
}

export default memo(TestCategoryHolder);
