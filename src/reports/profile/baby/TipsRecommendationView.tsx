/*
 * Joins the tips from the first summary of the report's first section into one HTML bullet list.
 */
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { TestReport } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { useTheme } from '../../../foundation/theme/useTheme';
import BabySection from './BabySection';
import { babySection, babySummary } from './babyParts';

/** What helps every day. */
export default function TipsRecommendationView({ dataReport }: { dataReport: TestReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // A report without sections or summaries yields an empty object at either step, so reading the
  // tips from it doesn't throw. Markup inside a tip becomes part of the list.
  const tips = arrayFormat(babySummary(babySection(dataReport)).tips_and_recommendation);
  return (
    <BabySection title={t('nestling.tips_and_recommendation')}>
      <HtmlParagraph
        htmlContent={`<ul>${tips.map((tip) => `<li>${tip}</li>`).join('')}</ul>`}
        FontStyle={Fonts.text14}
      />
    </BabySection>
  );
}
