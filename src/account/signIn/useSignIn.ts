/*
 * Holds the state of the sign-in form and carries a request for a code from the button to the code
 * screen. requestCode checks the connection and the field, then either sends at once or lets the
 * user choose a channel first. Both ways end in requestFor, which keeps what was asked as a draft
 * and navigates on. The same draft fills the form when the user returns.
 */
import { createElement, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { HOME_DIAL_CODE } from '../../components/inputs/phoneNumber';
import { useForm } from '../../components/inputs/useForm';
import { useNamedCountry } from '../../components/inputs/useNamedCountry';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { openFor } from '../../core/navigation/openFor';
import { responseSuccess } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { askedCode, CODE } from '../../core/session/askedCode';
import { codeTrouble } from '../../core/session/codeTrouble';
import { signUp } from '../../core/session/endpoints';
import type { CodeRequest } from '../../core/session/records';
import { draftKept } from '../../core/store/draftsSlice';
import { dispatch, getState } from '../../core/store/storeAccess';
import type { CountryEntry } from '../../foundation/countries';
import { dismissPopup, showAlert, showFullModal } from '../../foundation/popup';
import { tellMissingCode } from '../../foundation/tellMissingCode';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { takeExplanation } from '../../foundation/unsavedInput';
import { emailValidation } from '../../foundation/validators';
import { network } from '../../platform/network';
import { faultOf, type Identifier, otpKeyOf, type SignInValues } from './signInRules';

/** It draws a text with markup, which the first screen must not wait for. */
const loadChannelChoice = () => import('../../components/codeInput/ChannelChoice');

/** Whoever comes back from the code finds what it was sent to, also after the phone has ended the client. */
function firstValues(): SignInValues {
  // Without an earlier request the username is empty and so are both fields. A kept phone number
  // still has its dial code, which useNamedCountry below takes out again.
  const { username = '' } = askedCode(getState()) ?? {};
  return emailValidation(username) ? { phone: '', email: username } : { phone: username, email: '' };
}

export function useSignIn() {
  const { t } = useTexts();
  // Read once at mounting, so a draft kept later does not overwrite what is being typed.
  const [first] = useState(firstValues);
  // Both fields are checked, but requestCode looks only at the one in use, so a faulty text in the
  // hidden field stops nothing.
  const form = useForm(first, ({ phone, email }) => ({ phone: faultOf.phone(phone), email: faultOf.email(email) }));
  const [identifier, setIdentifier] = useState<Identifier>(first.email ? 'email' : 'phone');
  const [country, setCountry] = useState<Pick<CountryEntry, 'dialCode' | 'image'>>({
    dialCode: HOME_DIAL_CODE,
    image: Images.IC_FLAG_VN,
  });
  const { isBusy, run } = useOneAtATime();
  // Taken once and held in state, so the notice stays through later renders.
  const [explanation] = useState(takeExplanation);

  // There by the time that the whole number has been typed
  const isTyping = form.values.phone !== '';
  useEffect(() => {
    // A failed early load is ignored, because chooseChannel loads again and reports a failure
    // itself.
    if (isTyping) loadChannelChoice().catch(() => undefined);
  }, [isTyping]);

  // A number pasted as +65 8123 4567 sets the country to +65 and leaves 81234567 in the field.
  // Leaving the prefix there would put the dial code twice into the key.
  useNamedCountry(form.values.phone, (named, national) => {
    setCountry(named);
    form.setFieldValue('phone', national);
  });

  const chooseCountry = async () => {
    const chosen = await openFor('SelectCountryScreen', {});
    // Leaving the list without a choice keeps the country as it was.
    if (chosen) setCountry(chosen);
  };

  const requestFor = async (otp_method?: CodeRequest['otp_method']) => {
    const username = otpKeyOf(identifier, form.values, country.dialCode);
    try {
      const reply = await signUp({ otp_key: username, otp_method });
      const flow_id = reply?.data?.data?.data?.flow_id;
      if (responseSuccess(reply)) {
        // The queued deep-link actions are noted with the request, as they stand when the reply
        // arrives.
        const link = getState().insist.deeplinks.queueActions;
        const asked = { username, otp_method, flow_id, askedAt: Date.now(), link };
        // Kept before navigating, so the request can be found again even if the client ends while
        // the code screen is open.
        dispatch(draftKept({ name: CODE, content: asked }));
        NavigationHelper.navigate('OTPScreen', asked);
      } else showAlert('', t('have_error'));
    } catch (error) {
      showAlert('', codeTrouble(error));
    }
  };
  const send = (otp_method?: CodeRequest['otp_method']) => run(() => requestFor(otp_method));

  const chooseChannel = async () => {
    try {
      const { default: ChannelChoice } = await loadChannelChoice();
      const onChoose = (otp_method?: CodeRequest['otp_method']) => {
        // The popup goes before the request starts, so the loading cover and a possible alert
        // belong to the sign-in page.
        dismissPopup();
        send(otp_method);
      };
      showFullModal(createElement(ChannelChoice, { phone: `(${country.dialCode}) ${form.values.phone}`, onChoose }));
    } catch {
      tellMissingCode();
    }
  };

  const requestCode = async () => {
    // A press during a running request is dropped, not queued.
    if (isBusy) return;
    if (!(await network.isConnected())) {
      showAlert('', t('no_internet'));
      return;
    }
    // Touching the field makes its fault visible; until then an empty form shows no complaint.
    form.setFieldTouched(identifier);
    if (form.errors[identifier]) return;
    Keyboard.dismiss();
    // Only numbers with the home dial code get a choice of channel. Emails and other countries are
    // sent without a method.
    if (identifier === 'phone' && country.dialCode === HOME_DIAL_CODE) chooseChannel();
    else send();
  };

  return {
    form,
    identifier,
    setIdentifier,
    country,
    chooseCountry,
    requestCode,
    isSending: isBusy,
    explanation,
  };
}
