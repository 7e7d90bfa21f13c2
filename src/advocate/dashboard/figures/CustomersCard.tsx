import type { ComponentProps } from 'react';
import type { LeadTally } from '../../../core/advocate/tallies';
import { useTexts } from '../../../foundation/texts/useTexts';
import FigureCard from './FigureCard';
import FigureRow from './FigureRow';

interface Props extends Omit<ComponentProps<typeof FigureCard>, 'title' | 'height' | 'children'> {
  tally: LeadTally;
}

/** How many leads have bought a test. */
export default function CustomersCard({ tally, ...card }: Props) {
  const { t } = useTexts();
  return (
    <FigureCard {...card} title={t('affiliate.customers')} height={72}>
      {() => (
        <>
          <FigureRow title={t('affiliate.total')} value={tally.numberCustommer} />
          <FigureRow title={t('affiliate.this_month')} value={tally.numberCustommerThisMonth} />
        </>
      )}
    </FigureCard>
  );
}
