/*
 * Builds one sentence from a name, a count of further persons and an optional time, and shows it
 * as small italic HTML.
 */
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { SessionNames } from '../../core/booking/sessionNames';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props extends SessionNames {
  /** Missing where it isn't known. */
  time?: string;
}

/** For whom a session is, and how long it takes. */
export default function PersonLine({ name, others, time }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Without a name the whole line is left out, whatever `others` and `time` hold.
  if (!name) return null;
  const people = { name: escapeHtml(name), other: t('booking.others', { value: others }) };
  // With `others` at 2 and a time it is `session_time_customer_2`; at 0 the text without the
  // suffix.
  const text = time
    ? t(others ? 'session_time_customer_2' : 'session_time_customer', { ...people, time })
    : t(others ? 'session_customer_2' : 'session_customer', people);
  return <HtmlParagraph htmlContent={text} FontStyle={[Fonts.text12, Fonts.textItalic, Fonts.textDavyGrey]} />;
}
