import { type RefObject, useState } from 'react';
import Dialog from '../../../components/dialog/Dialog';
import LoadingModal from '../../../components/loading/LoadingModal';
import Sheet from '../../../components/sheet/Sheet';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import type { Id } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { useTheme } from '../../../foundation/theme/useTheme';
import { openMailInbox } from '../../../platform/mailInbox';
import ExportChoice from './ExportChoice';
import { useExport } from './useExport';

interface Props {
  refExport: RefObject<SheetHandle | null>;
  /** Of the advocate, or of the branch. */
  id?: Id;
  isBranch?: boolean;
  group_code?: string;
}

const events = AnalyticTracking.advocate;
const DAYS = 1;

/** Sends the figures of an advocate or a branch to the user's e-mail address. */
export default function ModalExportAdvocateData({ refExport, id, isBranch = false, group_code }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [tab, setTab] = useState(DAYS);
  const { isBusy, sentTo, send, forget } = useExport(id, isBranch);

  return (
    <>
      <Sheet
        ref={refExport}
        title={t('affiliate.export')}
        titleStyle={Fonts.text20Bold}
        scrolls={false}
        testID="export"
      >
        <ExportChoice
          tab={tab}
          setTab={setTab}
          group={group_code}
          onExport={(period) => {
            refExport.current?.close();
            send(period);
          }}
        />
      </Sheet>
      {isBusy && <LoadingModal />}
      <Dialog
        isOpen={sentTo !== undefined}
        drawing={Images.IC_CREATE_SUCCESSFUL}
        title={t('affiliate.sent_email', { email: sentTo })}
        buttons={[
          {
            title: t('cancel'),
            kind: 'outline',
            onPress: forget,
            eventName: events.CANCEL_CHECK_EMAIL_EXPORT,
            testID: 'cancel-check-email',
          },
          {
            title: t('affiliate.check_email'),
            onPress: () => void openMailInbox(),
            eventName: events.SELECT_CHECK_EMAIL_EXPORT,
            testID: 'check-email',
          },
        ]}
        testID="export-sent"
      />
    </>
  );
}
