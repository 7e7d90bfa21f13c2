/*
 * Takes a request for a report file from the filled-in form to the accepted request. `submit`
 * either opens the editor of a faulty field, sends at once, or goes on to a one-time code through
 * `chooseChannel` and `requestCode`. Once a code is on its way, `asked` holds the details and the
 * channel, and the code dialog exists for as long as it is set. `checkCode` then leads to `send`,
 * by way of `confirmPerson` when the person's details are to be confirmed as well. The requests
 * for a code and for the file run through the one `run`, whose `isWanted` is asked again after
 * each wait before the screen changes.
 */
import { createElement, useRef, useState } from 'react';
import ChannelChoice from '../../../components/codeInput/ChannelChoice';
import { useCodeEntry } from '../../../components/contactNumber/useCodeEntry';
import { useForm } from '../../../components/inputs/useForm';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import type { TestedPerson } from '../../../core/profiles/records';
import { pdfRequested, personConfirmed } from '../../../core/reports/confirmed';
import {
  confirmCustomerInfo,
  getTestReportDetail,
  requestOtpConfirmCustomer,
  requestOtpPdf,
  requestPDF,
  resendOtpPdf,
} from '../../../core/reports/endpoints';
import { errorCode } from '../../../core/request/Request';
import { bodyOf } from '../../../core/request/reply';
import type { Answer } from '../../../core/request/types';
import { type IsWanted, useOneAtATime } from '../../../core/request/useOneAtATime';
import { writeResult } from '../../../core/request/writeResult';
import { useAppSelector, useCanAccessFeature } from '../../../core/store/hooks';
import { USER_PEMISSION } from '../../../foundation/constants/permissions';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import type { Id } from '../../../foundation/id';
import { dismissPopup, showAlert, showFullModal } from '../../../foundation/popup';
import { t } from '../../../foundation/texts/i18n';
import {
  type Channel,
  channelOf,
  codeAddress,
  confirmationBody,
  detailsOf,
  faultsOf,
  type PdfDetails,
  pdfBody,
} from './pdfRules';

export interface PdfSubject {
  /** The report's. */
  id: Id;
  packageName: string;
  customer?: TestedPerson;
  /** The address that needs no code. */
  knownEmail: string | null | undefined;
}

/** One detail at a time is changed. */
export type Editor = 'email' | 'fullname' | 'day' | 'gender';

/** What was asked for, once the service has taken it. */
interface SentRequest {
  email: string;
  name: string;
  /** The person's details with it. */
  hasConfirmed: boolean;
}

/** The details for which a code has been sent, and how. */
interface Confirmation {
  details: PdfDetails;
  channel: Channel;
}

/** Nobody knows whether a code was taken whose answer got lost: the report tells. */
const isPersonConfirmed = async (report: Id): Promise<boolean> =>
  bodyOf(await getTestReportDetail(report).catch(() => undefined))?.customer?.is_confirmed === true;

/**
 * The one error after which the same code dialog comes back for another try.
 */
const WRONG_CODE = 'customer_confirm_information_otp_invalid';

/** Asks for a report as a file. A new address, and a person's details, are confirmed by a one-time code first. */
export function usePdfRequest({ id, customer, knownEmail }: PdfSubject) {
  const sheet = useRef<SheetHandle>(null);
  const user = useAppSelector((state) => state.userprofile.userprofile);
  const mayConfirm = useCanAccessFeature(USER_PEMISSION.ACCESS_CONFIRM_CUSTOMER);
  // A customer who is absent or has no `is_confirmed` counts as unconfirmed. This one flag decides
  // which fields are required, which endpoint sends the code and what `checkCode` does with it, so
  // the three must keep reading the same value.
  const confirms = mayConfirm && customer?.is_confirmed !== true;

  const form = useForm(detailsOf(customer, knownEmail), (details) => faultsOf(details, confirms));
  const [editor, openEditor] = useState<Editor>();
  const [hasAgreed, agree] = useState(false);
  const [sent, setSent] = useState<SentRequest>();

  // Holds a copy of the details as they were when the code was asked for. What is confirmed and
  // sent later comes from here and not from the form.
  const [asked, setAsked] = useState<Confirmation>();
  const { isBusy, run } = useOneAtATime();

  // Sending and resending share this, so a repeated code goes to the same address by the same
  // channel.
  const to = (channel: Channel) => ({ otp_key: codeAddress(user), otp_method: channel });
  // The callback resends the code and returns the text to show, or undefined when there is nothing
  // to say. `begin` is kept apart because `requestCode` calls it, while the rest of the entry is
  // handed to the dialog.
  const { begin, ...entry } = useCodeEntry(async () => {
    const { is, text } = await writeResult(resendOtpPdf(to(asked?.channel)) as Answer);
    return is === 'accepted' || is === 'ended' ? undefined : text;
  });

  // Runs inside a `run` of the caller, which passes its `isWanted` on. A caller gives a code or a
  // name, not both: `checkCode` gives the code for a new address, `confirmPerson` the name it has
  // just confirmed. In the second case a new address goes out marked as new but without a code.
  const send = async (email: string, isWanted: IsWanted, given: { code?: string; name?: string } = {}) => {
    sheet.current?.close();
    const result = await writeResult(requestPDF(pdfBody(id, email, knownEmail, given.code)));
    if (!isWanted() || result.is === 'ended') return;
    if (result.is === 'accepted') {
      // The presence of a name, not its content, tells that the details were confirmed. Without
      // one, the customer's stored name is shown and `hasConfirmed` is false.
      setSent({ email, name: given.name || customer?.name || '', hasConfirmed: given.name !== undefined });
      if (email !== knownEmail) pdfRequested();
    } else showAlert('', result.is === 'unclear' ? t('affiliate.export_may_come') : result.text);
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
      // Reached only after the service has accepted the request, so a failed one leaves no dialog
      // waiting for a code that was not sent.
      begin();
      setAsked({ details, channel });
    });

  // A user with an email and no phone gets the code by 'email' at once, and a phone with another
  // country code than +84 goes ahead with an undefined channel. A +84 phone brings up the choice
  // first.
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

  // An unclear answer is settled by reading the report again, so a confirmation that did arrive
  // still leads on to the file.
  const confirmPerson = async (confirmation: Confirmation, otp: string, isWanted: IsWanted) => {
    const { details, channel } = confirmation;
    const body = confirmationBody(user, customer, details);
    const result = await writeResult(confirmCustomerInfo({ ...body, otp, otp_method: channel }));
    const hasConfirmed = result.is === 'accepted' || (result.is === 'unclear' && (await isPersonConfirmed(id)));
    // Comes before the check of `isWanted`, since the person is confirmed at the service even if
    // the user has left meanwhile.
    if (hasConfirmed) personConfirmed(body);
    if (!isWanted()) return;
    // The digits and the dialog go before the file is requested or an alert is shown, so a second
    // try starts with an empty field.
    entry.setCode('');
    setAsked(undefined);
    if (hasConfirmed) await send(details.email, isWanted, { name: body.name });
    else if (result.is !== 'ended') {
      const isWrong = errorCode(result.error) === WRONG_CODE;
      // After a wrong code, closing the alert restores the same confirmation, so details and
      // channel need not be given again. After other errors the dialog stays closed.
      showAlert('', result.text, () => isWrong && setAsked(confirmation), !isWrong);
    }
  };

  const checkCode = (otp: string) =>
    run(async (isWanted) => {
      if (!asked) return;
      if (confirms) {
        await confirmPerson(asked, otp, isWanted);
        return;
      }
      // The code is not checked by itself here: it travels with the request for the file, so the
      // dialog can close first.
      setAsked(undefined);
      await send(asked.details.email, isWanted, { code: otp });
    });

  const submit = () => {
    if (!form.isValid) {
      // Its message stands at the field
      const faulty = (['email', 'fullname'] as const).find((field) => form.errors[field]) ?? 'day';
      form.setFieldTouched(faulty);
      openEditor(faulty);
    } else if (!confirms && form.values.email === (knownEmail ?? '')) {
      // The same comparison as in `pdfBody`, so a request sent without a code is not marked as
      // having a new address.
      run((isWanted) => send(form.values.email, isWanted));
    } else {
      chooseChannel(form.values);
    }
  };

  /** Leaves the detail as it is stored. */
  const cancelEditor = () => {
    const stored = detailsOf(customer, knownEmail);
    // Day, month and year share one editor and are restored together. With no editor open the list
    // is empty and the form stays as it is.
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
    closeSent: () => setSent(undefined),
    codeDialog: asked && {
      ...entry,
      channel: asked.channel,
      checkCode,
      isLoading: isBusy,
      cancelCode: () => {
        setAsked(undefined);
        entry.setCode('');
      },
    },
  };
}
