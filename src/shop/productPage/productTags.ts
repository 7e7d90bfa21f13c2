import type { MarkupStyles } from '../../components/richText/HtmlParagraphProps';
import { Fonts } from '../../foundation/theme/Fonts';
import { scale } from '../../foundation/theme/sizes';

const semi = { fontFamily: Fonts.SEMI_BOLD_FONT };

/** Headings and paragraphs in the texts of the shop. */
export const productTags: MarkupStyles = {
  h1: { ...semi, fontSize: scale(24), lineHeight: scale(32), marginTop: scale(20) },
  h2: { fontFamily: Fonts.BOLD_FONT, fontSize: scale(22), lineHeight: scale(30), marginTop: scale(25) },
  h3: { ...semi, fontSize: scale(20), lineHeight: scale(28), marginTop: scale(20) },
  big: { fontSize: scale(20), lineHeight: scale(30), marginTop: scale(10) },
  p: { fontSize: scale(16), lineHeight: scale(24), marginTop: scale(10) },
};
