import { createElement, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import ChannelChoice from '../../../components/codeInput/ChannelChoice';
import { useForm } from '../../../components/inputs/useForm';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { useSecondsUntil } from '../../../components/useSecondsUntil';
import type { TestedPerson } from '../../../core/profiles/records';
import {
  confirmCustomerInfo,
  requestOtpConfirmCustomer,
  requestOtpPdf,
  requestPDF,
  resendOtpPdf,
} from '../../../core/reports/endpoints';
import type { Answer, Id, RequestError } from '../../../core/request/types';
import { type IsWanted, useOneAtATime } from '../../../core/request/useOneAtATime';
import { writeResult } from '../../../core/request/writeResult';
import { useAppSelector, useCanAccessFeature } from '../../../core/store/hooks';
import { USER_PEMISSION } from '../../../foundation/constants/permissions';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { dismissPopup, showAlert, showFullModal } from '../../../foundation/popup';
import { type Channel, channelOf, codeAddress, detailsOf, faultsOf, type PdfDetails, pdfBody } from './pdfRules';

export interface PdfSubject {
  /** The report's. */
  id: Id;
  packageName: string;
  customer?: TestedPerson;
  /** The address that needs no code. */
  knownEmail: string | null | undefined;
  /** Loads the report anew, whose person may have changed. */
  getReport: () => void;
}

/** One detail at a time is changed. */
export type Editor = 'email' | 'fullname' | 'day' | 'gender';

/** What was asked for, once the service has taken it. */
interface SentRequest {
  email: string;
  name: string;
}

const WAIT_MS = 120_000;
const WRONG_CODE = 'customer_confirm_information_otp_invalid';

/** Asks for a report as a file. A new address, and a person's details, are confirmed by a one-time code first. */
export function usePdfRequest({ id, customer, knownEmail, getReport }: PdfSubject) {
  const sheet = useRef<SheetHandle>(null);
  const user = useAppSelector((state) => state.userprofile.userprofile);
  const mayConfirm = useCanAccessFeature(USER_PEMISSION.ACCESS_CONFIRM_CUSTOMER);
  const confirms = mayConfirm && customer?.is_confirmed !== true;

  const form = useForm(detailsOf(customer, knownEmail), (details) => faultsOf(details, confirms));
  const [editor, openEditor] = useState<Editor>();
  const [hasAgreed, agree] = useState(false);
  const [sent, setSent] = useState<SentRequest>();

  const [asked, setAsked] = useState<{ details: PdfDetails; channel: Channel }>();
  const [isCodeShown, showCode] = useState(false);
  const [code, setCode] = useState('');
  const [mayResendAt, setMayResendAt] = useState(0);
  const secondsToResend = useSecondsUntil(mayResendAt);
  const { isBusy, run } = useOneAtATime();

  const to = (channel: Channel) => ({ otp_key: codeAddress(user), otp_method: channel });

  const send = async (email: string, isWanted: IsWanted, given: { code?: string; name?: string } = {}) => {
    sheet.current?.close();
    const result = await writeResult(requestPDF(pdfBody(id, email, knownEmail, given.code)));
    if (!isWanted() || result.is === 'ended') return;
    if (result.is === 'accepted') setSent({ email, name: given.name || customer?.name || '' });
    else showAlert('', result.text);
    // The person has been confirmed all the same
    if (result.is !== 'accepted' && given.name) getReport();
  };

  const requestCode = (details: PdfDetails, channel: Channel) =>
    run(async (isWanted) => {
      const request = confirms
        ? requestOtpConfirmCustomer({ ...to(channel), user_profile_email: user.email })
        : requestOtpPdf(to(channel));
      const result = await writeResult(request as Answer);
      if (!isWanted() || result.is === 'ended') return;
      if (result.is !== 'accepted') {
        showAlert('', result.text);
        return;
      }
      setAsked({ details, channel });
      setCode('');
      setMayResendAt(Date.now() + WAIT_MS);
      showCode(true);
    });

  const chooseChannel = (details: PdfDetails) => {
    const found = channelOf(user);
    if (found !== 'choice') {
      requestCode(details, found.channel);
      return;
    }
    const onChoose = (channel?: Channel) => {
      dismissPopup();
      requestCode(details, channel);
    };
    showFullModal(createElement(ChannelChoice, { phone: formatPhoneNumber(codeAddress(user)), onChoose }));
  };

  const confirmPerson = async ({ details, channel }: NonNullable<typeof asked>, otp: string, isWanted: IsWanted) => {
    const { fullname, email, gender, day, month, year } = details;
    const result = await writeResult(
      confirmCustomerInfo({
        user_id: user.id ?? '',
        customer_id: customer?.id ?? '',
        user_profile_email: user.email,
        phone: user.phone || user.contact_phone || '',
        name: fullname.trim(),
        email,
        gender,
        dob: [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-'),
        otp,
        otp_method: channel,
      }),
    );
    if (!isWanted()) return;
    setCode('');
    showCode(false);
    if (result.is === 'accepted') await send(email, isWanted, { name: fullname.trim() });
    else if (result.is !== 'ended') {
      const { errors_detail: detail } = (result.error ?? {}) as RequestError;
      const isWrong = (detail as { code?: string } | undefined)?.code === WRONG_CODE;
      showAlert('', result.text, () => isWrong && showCode(true), !isWrong);
    }
  };

  const checkCode = (otp: string) =>
    run(async (isWanted) => {
      if (!asked) return;
      if (confirms) {
        await confirmPerson(asked, otp, isWanted);
        return;
      }
      showCode(false);
      await send(asked.details.email, isWanted, { code: otp });
    });

  const resend = async () => {
    Keyboard.dismiss();
    setMayResendAt(Date.now() + WAIT_MS);
    const result = await writeResult(resendOtpPdf(to(asked?.channel)) as Answer);
    if (result.is === 'accepted' || result.is === 'ended') return;
    setMayResendAt(0);
    showAlert('', result.text);
  };

  const submit = () => {
    if (!form.isValid) {
      // Its message stands at the field
      const faulty = (['email', 'fullname'] as const).find((field) => form.errors[field]) ?? 'day';
      form.setFieldTouched(faulty);
      openEditor(faulty);
    } else if (!confirms && form.values.email === (knownEmail ?? '')) {
      run((isWanted) => send(form.values.email, isWanted));
    } else {
      chooseChannel(form.values);
    }
  };

  /** Leaves the detail as it is stored. */
  const cancelEditor = () => {
    const stored = detailsOf(customer, knownEmail);
    const fields = editor === 'day' ? (['day', 'month', 'year'] as const) : editor ? [editor] : [];
    for (const field of fields) {
      form.setFieldValue(field, stored[field]);
      form.setFieldTouched(field, false);
    }
    openEditor(undefined);
  };

  return {
    sheet,
    user,
    confirms,
    form,
    editor,
    openEditor,
    cancelEditor,
    hasAgreed,
    agree,
    submit,
    isBusy,
    sent,
    closeSent: () => {
      setSent(undefined);
      getReport();
    },
    codeDialog: isCodeShown && {
      channel: asked?.channel,
      code,
      setCode,
      checkCode,
      isLoading: isBusy,
      secondsToResend,
      resend,
      cancelCode: () => {
        showCode(false);
        setCode('');
      },
    },
  };
}
