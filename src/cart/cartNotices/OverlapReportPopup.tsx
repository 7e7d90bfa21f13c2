import { errorText } from '../../core/request/Request';
import type { RequestError } from '../../core/request/types';
import { useTexts } from '../../foundation/texts/useTexts';
import NoticeCard from './NoticeCard';

interface Props {
  /** What the service refused with; it names the reports. */
  overlapText: RequestError | undefined;
  /** Adds once more in their place, and closes the popup. */
  replaceReport: () => void;
}

const namesOf = ({ errors_detail }: RequestError): string[] | undefined =>
  (errors_detail as { detail?: { overlapped_service_name?: string[] } } | undefined)?.detail?.overlapped_service_name;

/** A person has a report already that tells the same: the content of a popup. */
export default function OverlapReportPopup({ overlapText, replaceReport }: Props) {
  const { t } = useTexts();
  const [report = ''] = (overlapText && namesOf(overlapText)) ?? [];
  return (
    <NoticeCard
      title={t('cart_and_shop.report_found', { report })}
      text={errorText(overlapText)}
      action={t('cart_and_shop.accept')}
      onAction={replaceReport}
      wayOut={t('cancel')}
    />
  );
}
