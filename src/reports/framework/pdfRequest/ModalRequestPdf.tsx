import { type Ref, useImperativeHandle } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import CodeDialog from '../../../components/contactNumber/CodeDialog';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import Sheet from '../../../components/sheet/Sheet';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { sexKey } from '../../../core/reports/persons';
import { useCanAccessFeature } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { USER_PEMISSION } from '../../../foundation/constants/permissions';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import DetailEditor from './DetailEditor';
import DetailRow from './DetailRow';
import ModalRequestPdfSuccess from './ModalRequestPdfSuccess';
import { codeAddress } from './pdfRules';
import { type Editor, type PdfSubject, usePdfRequest } from './usePdfRequest';

interface Props extends PdfSubject {
  /** Opens the sheet. */
  refModalPdf: Ref<SheetHandle>;
}

const titles: Record<Editor, TextKey> = {
  email: 'request_pdf_report',
  fullname: 'profilePage.update_name',
  day: 'profilePage.update_birth',
  gender: 'profilePage.select_gender',
};

/** Asks where a report shall go as a file, sends the request, and tells what has become of it. */
export default function ModalRequestPdf({ refModalPdf, ...subject }: Props) {
  const { packageName, customer, knownEmail } = subject;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const mayConfirm = useCanAccessFeature(USER_PEMISSION.ACCESS_CONFIRM_CUSTOMER);
  const request = usePdfRequest(subject);
  const { sheet, user, confirms, form, editor, openEditor, sent, codeDialog } = request;
  const { email, fullname, gender, day, month, year } = form.values;
  const sex = sexKey(gender);
  const isKnownSex = sex === 'male' || sex === 'female';
  useImperativeHandle(refModalPdf, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  const names = { name: escapeHtml(customer?.name), report: escapeHtml(packageName) };
  const toPhone = user.phone || !user.email;
  const codeText = [
    confirms
      ? t('to_confirm_details', { address: escapeHtml(toPhone ? formatPhoneNumber(codeAddress(user)) : user.email) })
      : toPhone
        ? t('to_confirm_email', { phone: formatPhoneNumber(codeAddress(user)).replaceAll(' ', '\u00a0') })
        : t('to_confirm_email_opt', { phone: escapeHtml(user.email) }),
    codeDialog && codeDialog.channel === 'zalo' && t('via_zalo'),
  ];
  const sentTo = { name: escapeHtml(sent?.name), email: escapeHtml(sent?.email) };

  return (
    <>
      <Sheet
        ref={sheet}
        title={t(editor ? titles[editor] : 'request_pdf_report')}
        onStepBack={editor && request.cancelEditor}
        onClose={() => openEditor(undefined)}
        contentStyle={styles.content}
        testID="pdf-sheet"
      >
        {editor ? (
          <DetailEditor
            editor={editor}
            form={form}
            name={customer?.name}
            close={() => openEditor(undefined)}
            cancel={request.cancelEditor}
          />
        ) : (
          <>
            <HtmlParagraph
              htmlContent={confirms ? t('profilePage.confirm_information') : t('we_will_send_pdf', names)}
              FontStyle={Fonts.textDavyGrey}
            />
            {confirms && (
              <>
                <DetailRow label={t('full_name')} value={fullname} onPress={() => openEditor('fullname')} />
                <DetailRow
                  label={t('birthday')}
                  value={day && month && year && `${day}/${month}/${year}`}
                  onPress={() => openEditor('day')}
                />
                <DetailRow
                  label={t('gender')}
                  value={isKnownSex ? t(sex) : undefined}
                  onPress={() => openEditor('gender')}
                />
              </>
            )}
            <DetailRow label={t('profilePage.email_sent_report')} value={email} onPress={() => openEditor('email')} />
            {confirms && (
              <Touchable
                style={styles.agreement}
                onPress={() => request.agree(!request.hasAgreed)}
                accessibilityRole="checkbox"
                aria-checked={request.hasAgreed}
              >
                <View style={[styles.box, request.hasAgreed && styles.ticked]}>
                  {request.hasAgreed && <Image source={Images.ic_correct} tintColor={Colors.white} />}
                </View>
                <Text style={[Fonts.text14, styles.agreementText]}>{t('profilePage.agree_provide_information')}</Text>
              </Touchable>
            )}
            <Button
              title={t(confirms ? 'homepage.confirm' : 'agree_send')}
              onPress={request.submit}
              disabled={confirms && !request.hasAgreed}
              loading={request.isBusy}
              eventName={confirms ? undefined : AnalyticTracking.report.SUBMIT_REQUEST_PDF_REPORT}
              style={styles.button}
              testID="submit-pdf"
            />
          </>
        )}
      </Sheet>
      {codeDialog && (
        <CodeDialog
          {...codeDialog}
          title={t(confirms ? 'confirm_information' : 'email_update_confirmation')}
          text={codeText.filter(Boolean).join(' ')}
        />
      )}
      {sent && (
        <ModalRequestPdfSuccess
          packageName={packageName}
          hasConfirmed={sent.hasConfirmed || (!mayConfirm && !knownEmail)}
          content={
            knownEmail || mayConfirm
              ? t('report_will_be_sent', { ...sentTo, report: names.report })
              : `${t('email_has_been_changed', sentTo)}<br><br>${t('report_will_be_sent_email', { name: names.report })}`
          }
          onClose={request.closeSent}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: Dimens.tabBarPaddingBottom + 20 },
  agreement: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), marginTop: scale(12) },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.lightBlue,
  },
  ticked: { backgroundColor: Colors.lightBlue },
  agreementText: { flex: 1, marginLeft: scale(14) },
  button: { marginTop: scale(24) },
});
