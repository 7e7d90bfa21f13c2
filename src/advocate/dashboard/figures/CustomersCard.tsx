import type { ComponentProps } from 'react';
import type { LeadTally } from '../../../core/advocate/tallies';
import { useTexts } from '../../../foundation/texts/useTexts';
import FigureCard from './FigureCard';
import FigureRow from './FigureRow';

type Props = Omit<ComponentProps<typeof FigureCard<LeadTally>>, 'title' | 'height' | 'children'>;

/** How many leads have bought a test. */
export default function CustomersCard(card: Props) {
  const { t } = useTexts();
  return (
    <FigureCard {...card} title={t('affiliate.customers')} height={72}>
      {(tally) => (
        <>
          <FigureRow title={t('affiliate.total')} value={tally.numberCustommer} />
          <FigureRow title={t('affiliate.this_month')} value={tally.numberCustommerThisMonth} />
        </>
      )}
    </FigureCard>
  );
}
