import { useNow } from '../../components/useNow';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { openReport } from '../../core/navigation/openers';
import { isIssued } from '../../core/reports/issue';
import type { TestReport } from '../../core/reports/records';
import { ReportClass } from '../../foundation/constants/reports';
import { daysLeft } from '../../foundation/formats/daysLeft';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import ReportCard from './ReportCard';
import ReportRow from './ReportRow';

function open(report: TestReport): void {
  if (!isIssued(report)) {
    NavigationHelper.navigate('TabProfiles');
    return;
  }
  const { type = ReportClass.WELLNESS_CASS, score_mapper_id: testReportsID = 0, name } = report.service ?? {};
  openReport(type, testReportsID, {
    record: { report },
    ids: { testReportsID, report_class: type, id: report.id, name },
  });
}

interface Props {
  report: TestReport;
  /** As one of two columns, where the gift holds reports alone. */
  isCard: boolean;
  /** Closes the gift. */
  onOpened: () => void;
}

/** A gifted report. */
export default function ReportItemCart({ report, isCard, onOpened }: Props) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const days = daysLeft(report.send_to_customer_planned_at, useNow(report.send_to_customer_planned_at));
  const availability = isIssued(report)
    ? t('gift_receive.available')
    : days === undefined
      ? ''
      : pluralizeString(days, 'gift_voucher.day_left', 'gift_voucher.days_left');
  const { customer, service } = report;

  const Look = isCard ? ReportCard : ReportRow;
  return (
    <Look
      person={customer?.name ? `${t('for')} ${customer.name}` : ''}
      name={service?.name}
      genes={service?.no_of_gene_analyzed}
      picture={service?.images?.[0]?.thumbnail}
      availability={availability}
      onPress={() => {
        open(report);
        onOpened();
      }}
    />
  );
}
