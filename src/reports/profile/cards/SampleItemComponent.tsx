import { openSampleReport } from '../../../core/navigation/openers';
import type { SampleReport } from '../../../core/reports/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import ProductTile from './ProductTile';

/** A report of nobody, to see what one tells. */
export default function SampleItemComponent({ item }: { item: SampleReport }) {
  const { t } = useTexts();
  return (
    <ProductTile
      service={item.service}
      text={t('homepage.sample_report')}
      width={SAMPLE_WIDTH}
      onPress={() => openSampleReport(item)}
      eventName={AnalyticTracking.OPEN_SAMPLE_REPORT}
      testID={`sample-report-${item.id}`}
    />
  );
}

export const SAMPLE_WIDTH = percentOfWidth(43);
