import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { requestOtpCustomer, updatePhoneCustomer } from '../../core/profiles/endpoints';
import type { LiteCustomer } from '../../core/profiles/records';
import { errorText } from '../../core/request/Request';
import { eventLog } from '../../core/session/endpoints';
import { responseSuccess } from '../../foundation/access';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { normalizePhone } from '../../foundation/formats/phone';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { phoneFault } from '../inputs/phoneFault';
import { useDialCode } from '../inputs/useDialCode';
import { type Faults, useForm } from '../inputs/useForm';
import { useSecondsUntil } from '../useSecondsUntil';
import type { ModalUpdatePhoneProps } from './ModalUpdatePhone';

interface Values {
  phone: string;
}

const WAIT_MS = 120_000;
/** Sheet and dialog have gone by then. */
const UNTIL_SUCCESS_MS = 500;

const check = ({ phone }: Values): Faults<Values> => ({ phone: phone ? phoneFault(phone) : 'please_enter_phone' });

const logVerification = (create_time: string) =>
  eventLog({ event_name: AnalyticTracking.profile.SEND_OTP_UPDATE_CONTACT_NUMBER, create_time, params: {} }).catch(
    () => undefined,
  );

/** Asks for a code for a person's new number, and changes the number with it. */
export function useContactNumber(props: ModalUpdatePhoneProps) {
  const { customer, appointmentId, setModalOtp, hideModalUpdatePhone, setSuccess, setProfileSelect } = props;
  const form = useForm<Values>({ phone: customer?.national_number ?? '' }, check);
  const dialCode = useDialCode(customer?.country_code && `+${customer.country_code}`);
  /** The person as the code will make them. Records hold numbers and dial codes without the plus. */
  const [updated, setUpdated] = useState<LiteCustomer>();
  const newPhone = updated ? `+${updated.phone}` : '';
  const [code, setCode] = useState('');
  const [isLoading, setLoading] = useState(false);
  const [mayResendAt, setMayResendAt] = useState(0);
  /** The one request under way. An answer that comes after the sheet was closed counts for nothing. */
  const underWay = useRef<object>(undefined);

  const begin = () => {
    if (underWay.current) return undefined;
    const request = {};
    underWay.current = request;
    setLoading(true);
    return () => underWay.current === request;
  };
  const end = () => {
    underWay.current = undefined;
    setLoading(false);
  };

  const cancelCode = () => {
    setModalOtp(false);
    setCode('');
  };

  const sendCode = async ({ phone: typed }: Values) => {
    const isWanted = customer && begin();
    if (!isWanted) return;
    const national_number = normalizePhone(typed);
    const phone = dialCode.dialCode + national_number;
    try {
      const reply = await requestOtpCustomer(customer.id, { phone });
      if (!isWanted()) return;
      if (responseSuccess(reply)) {
        setUpdated({ ...customer, phone: phone.slice(1), country_code: dialCode.dialCode.slice(1), national_number });
        setCode('');
        setMayResendAt(Date.now() + WAIT_MS);
        setProfileSelect?.(customer);
        setModalOtp(true);
      } else if (reply) {
        showAlert('', t('unable_send_success'));
      }
    } catch (error) {
      if (!isWanted()) return;
      showAlert('', errorText(error, 'unable_send_success'));
    }
    end();
  };

  /** Whether it was sent isn't told: the user waits for it, or asks again. */
  const resend = () => {
    Keyboard.dismiss();
    setMayResendAt(Date.now() + WAIT_MS);
    if (updated) requestOtpCustomer(updated.id, { phone: newPhone }).catch(() => undefined);
  };

  const checkCode = async (otp: string) => {
    if (!updated || !begin()) return;
    const startedAt = new Date().toISOString();
    Keyboard.dismiss();
    try {
      const reply = await updatePhoneCustomer(updated.id, {
        phone: newPhone,
        otp,
        appointment_id: appointmentId,
      });
      if (responseSuccess(reply)) setTimeout(() => setSuccess(true, updated), UNTIL_SUCCESS_MS);
      else if (reply) showAlert('', t('unable_send_success'));
      hideModalUpdatePhone();
    } catch (error) {
      showAlert('', errorText(error), () => setModalOtp(true), false);
    }
    cancelCode();
    end();
    logVerification(startedAt);
  };

  return {
    form,
    dialCode,
    isChanged: form.isChanged || dialCode.isChanged,
    submit: () => form.submit(sendCode),
    isLoading,
    newPhone,
    code,
    setCode,
    checkCode,
    secondsToResend: useSecondsUntil(mayResendAt),
    resend,
    cancelCode,
    /** Without its sheet the dialog would ask for a code out of nowhere. */
    giveUp: () => {
      end();
      cancelCode();
    },
    reset: () => {
      form.reset();
      dialCode.reset();
    },
  };
}
