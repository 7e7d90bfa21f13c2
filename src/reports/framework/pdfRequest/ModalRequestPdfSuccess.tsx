import Dialog from '../../../components/dialog/Dialog';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /** With markup: where and when the report will arrive. */
  content: string;
  packageName: string;
  /** The person's details have just been confirmed as well. */
  hasConfirmed: boolean;
  onClose: () => void;
}

/** The service has taken the request for a report as a file. */
export default function ModalRequestPdfSuccess({ content, packageName, hasConfirmed, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Dialog
      title={t(hasConfirmed ? 'email_pdf_successful' : 'pdf_request_successful')}
      drawing={Images.PDF_REQUEST_SUCCESSFUL}
      onClose={onClose}
      buttons={[{ title: t('back_to') + packageName, onPress: onClose, testID: 'back-to-report' }]}
      testID="pdf-sent"
    >
      <HtmlParagraph htmlContent={content} FontStyle={[Fonts.textCenter, Fonts.textDavyGrey]} />
    </Dialog>
  );
}
