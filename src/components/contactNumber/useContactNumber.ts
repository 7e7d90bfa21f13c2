/*
 * Takes a person's number from the form through a one-time code to the changed record. `sendCode`
 * requests the code and keeps the future record in `updated`; `checkCode` sends that number with
 * the code, so it does nothing until a request has succeeded. Both go through the same `run`,
 * which gives them one common busy state. After success the sheet closes and `onChanged` follows a
 * little later; after a failure an alert leads back to the dialog.
 */
import { useState } from 'react';
import { contactChanged } from '../../core/profiles/confirmed';
import { requestOtpCustomer, updatePhoneCustomer } from '../../core/profiles/endpoints';
import { loadContacts } from '../../core/profiles/loads';
import type { LiteCustomer } from '../../core/profiles/records';
import { responseSuccess } from '../../core/request/reply';
import { type IsWanted, useOneAtATime } from '../../core/request/useOneAtATime';
import { useSendOnce } from '../../core/request/useSendOnce';
import { codeTrouble } from '../../core/session/codeTrouble';
import { eventLog } from '../../core/session/endpoints';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { normalizePhone } from '../../foundation/formats/phone';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { phoneFault } from '../inputs/phoneFault';
import { HOME_DIAL_CODE } from '../inputs/phoneNumber';
import { type PhoneValues, useDialCode } from '../inputs/useDialCode';
import { type Faults, useForm } from '../inputs/useForm';
import { useCodeEntry } from './useCodeEntry';

/** Sheet and dialog have gone by then. */
const UNTIL_SUCCESS_MS = 500;

/**
 * An empty field gets its own message, so `phoneFault` only sees text.
 */
const check = ({ phone }: PhoneValues): Faults<PhoneValues> => ({
  phone: phone ? phoneFault(phone) : 'please_enter_phone',
});

/**
 * A failed log entry is swallowed, so it cannot disturb a change that is already settled.
 */
const logVerification = (create_time: string) =>
  eventLog({ event_name: AnalyticTracking.profile.SEND_OTP_UPDATE_CONTACT_NUMBER, create_time, params: {} }).catch(
    () => undefined,
  );

/** The person, if the number has been changed. */
async function findChanged({ id, phone }: LiteCustomer): Promise<LiteCustomer | null | undefined> {
  // Tells three cases apart: the person if id and new phone both match, null if the list came
  // without such a match, and an empty result if no list came, which proves nothing either way.
  const persons = await loadContacts();
  return persons && (persons.find((person) => person.id === id && person.phone === phone) ?? null);
}

interface Options {
  customer: LiteCustomer | undefined;
  closeSheet: () => void;
  onChanged: (updated: LiteCustomer) => void;
}

/** Asks for a code for a person's new number, and changes the number with it. */
export function useContactNumber({ customer, closeSheet, onChanged }: Options) {
  // The form's dial codes carry a plus and the records' do not: '84' becomes '+84', and an empty
  // one becomes the home code.
  const stored: PhoneValues = {
    phone: customer?.national_number ?? '',
    dialCode: customer?.country_code ? `+${customer.country_code}` : HOME_DIAL_CODE,
  };
  const form = useForm(stored, check);
  const dialCode = useDialCode(form);
  /** The person as the code will make them. Records hold numbers and dial codes without the plus. */
  const [updated, setUpdated] = useState<LiteCustomer>();
  const newPhone = updated ? `+${updated.phone}` : '';
  const [isAskingForCode, setAskingForCode] = useState(false);
  const entry = useCodeEntry(async () => {
    if (!updated) return undefined;
    try {
      const reply = await requestOtpCustomer(updated.id, { phone: newPhone });
      // No reply at all is not reported as trouble, so the pause before the next code goes on.
      return reply && !responseSuccess(reply) ? t('have_error') : undefined;
    } catch (error) {
      return codeTrouble(error);
    }
  });
  // An answer that comes after the sheet was closed counts for nothing
  const { isBusy, run, giveUp } = useOneAtATime();
  const sendOnce = useSendOnce();

  // `updated` stays, so the dialog can be brought back for the same number.
  const cancelCode = () => {
    setAskingForCode(false);
    entry.setCode('');
  };

  const sendCode = async (typed: PhoneValues, isWanted: IsWanted) => {
    if (!customer) return;
    const national_number = normalizePhone(typed.phone);
    // '+84' and a typed '0912000111' give '+84912000111'.
    const phone = typed.dialCode + national_number;
    try {
      const reply = await requestOtpCustomer(customer.id, { phone });
      // Has to come before any state is set, or a late answer would open the dialog after its
      // sheet has gone.
      if (!isWanted()) return;
      if (responseSuccess(reply)) {
        // Both slices drop the plus, to match the form in which records are stored and compared by
        // `findChanged`.
        setUpdated({ ...customer, phone: phone.slice(1), country_code: typed.dialCode.slice(1), national_number });
        entry.begin();
        setAskingForCode(true);
      } else if (reply) {
        showAlert('', t('have_error'));
      }
    } catch (error) {
      if (isWanted()) showAlert('', codeTrouble(error));
    }
  };

  const checkCode = async (otp: string) => {
    if (!updated) return;
    // Taken before sending, as the log is written only after the answer.
    const startedAt = new Date().toISOString();
    const { is, text, error, earlier } = await sendOnce({
      sent: updated,
      send: () => updatePhoneCustomer(updated.id, { phone: newPhone, otp }),
      look: findChanged,
    });
    if (is === 'ended') return;
    // Even when this attempt fails, an earlier one handed back by `sendOnce` counts as a change
    // and is passed on.
    const changed = is === 'accepted' ? updated : earlier?.sent;
    if (changed) contactChanged(changed);
    if (is === 'accepted') {
      setTimeout(() => onChanged(updated), UNTIL_SUCCESS_MS);
      closeSheet();
    } else showAlert('', is === 'refused' && error ? codeTrouble(error) : text, () => setAskingForCode(true), false);
    // Runs after failures too: the dialog makes way for the alert, whose callback shows it again
    // with an empty field.
    cancelCode();
    logVerification(startedAt);
  };

  return {
    form,
    dialCode,
    isChanged: form.isChanged,
    submit: () => form.submit((values) => run((isWanted) => sendCode(values, isWanted))),
    isLoading: isBusy,
    newPhone,
    isAskingForCode,
    ...entry,
    checkCode: (otp: string) => run(() => checkCode(otp)),
    cancelCode,
    /** Without its sheet the dialog would ask for a code out of nowhere. */
    giveUp: () => {
      // This is the one from `useOneAtATime`, not the method being defined, so nothing calls
      // itself here.
      giveUp();
      cancelCode();
    },
    reset: form.reset,
  };
}
