import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { SessionNames } from '../../core/booking/sessionNames';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props extends SessionNames {
  time: string;
}

/** For whom a session is, and how long it takes. */
export default function PersonLine({ name, others, time }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const known = { name: escapeHtml(name), time };
  const text = others
    ? t('session_time_customer_2', { ...known, other: t('booking.others', { value: others }) })
    : t('session_time_customer', known);
  return <HtmlParagraph htmlContent={text} FontStyle={[Fonts.text12, Fonts.textItalic, Fonts.textDavyGrey]} />;
}
