import type { TestReport } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import Bullet from './Bullet';
import StrokeCard from './StrokeCard';

/** What a stroke report has found, in a few sentences. */
export default function ClinicalSummaryView({ dataReport }: { dataReport: TestReport }) {
  const { t } = useTexts();
  const sentences = arrayFormat(dataReport.clinical_summary_items?.[0]?.title);
  if (!sentences.length) return null;
  return (
    <StrokeCard title={t('test_report.clinical_summary')}>
      {sentences.map((sentence) => (
        <Bullet key={sentence}>{sentence}</Bullet>
      ))}
    </StrokeCard>
  );
}
