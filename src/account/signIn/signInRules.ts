import { dialledFault } from '../../components/inputs/phoneFault';
import { normalizePhone } from '../../foundation/formats/phone';
import type { TextKey } from '../../foundation/texts/keys';
import { emailValidation } from '../../foundation/validators';

/** What the user signs in with. Each has its own field, which keeps its text while the other one shows. */
export type Identifier = 'phone' | 'email';
export type SignInValues = Record<Identifier, string>;

/** What is wrong with a field; nothing when its value can be sent. */
export const faultOf: Record<Identifier, (value: string) => TextKey | undefined> = {
  phone: dialledFault,
  email: (value) => {
    if (!value.trim()) return 'please_enter_email';
    return emailValidation(value) ? undefined : 'invalid_email';
  },
};

/** The name under which the service knows the user. */
export const otpKeyOf = (identifier: Identifier, values: SignInValues, dialCode: string): string =>
  identifier === 'phone' ? dialCode + normalizePhone(values.phone) : values.email.trim();
