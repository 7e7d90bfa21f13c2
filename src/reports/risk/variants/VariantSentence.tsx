import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { VariantLine } from '../../../core/reports/findings';
import { useTexts } from '../../../foundation/texts/useTexts';
import { readable } from '../../../foundation/theme/readable';

/** How many variants of a kind were found; the figure stands out. */
export default function VariantSentence({ line }: { line: VariantLine }) {
  const { t } = useTexts();
  const value = `<span class="text20Semi" style="color:${readable(line.colour)}">${line.shown}</span>`;
  return <HtmlParagraph htmlContent={t(line.key, { value })} />;
}
