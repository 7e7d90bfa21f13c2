/*
 * Each check stands alone: the address check and `phoneValidation` answer true or false, and the
 * others look up a text only when the value fails. Those with a limit or a value to compare take
 * it first and return the check to run on the input. The length, number and confirmation checks
 * let empty input pass, so a field that must be filled needs `requiredValidation` too.
 */
import { t, tServer } from './texts/i18n';

/* Checks of what was typed. Most give the message to show, or nothing. */

type Message = string | undefined;

/**
 * Either runs joined by single dots, so none leads, trails or doubles, or any text in double
 * quotes.
 */
const LOCAL_PART = /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")$/;
const DOMAIN = /^(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/i;
/**
 * After one to four digits the rest comes in groups of nine or ten characters: `0901234567890` is
 * read as `0901` and `234567890`. The groups may be absent, so `1234` fits.
 */
const LOOSE_PHONE = /^\+*\(?\d{1,4}\)?(?:[\d\s\-./\\]{9,10})*$/;

export function emailValidation(text: string): boolean {
  const address = text.trim();
  const at = address.lastIndexOf('@');
  // Without an @, `at` is -1, and `Math.max` keeps the local part empty so that it is refused. A
  // plain `slice(0, -1)` would turn `example.com` into `example.co` and let the text pass.
  return LOCAL_PART.test(address.slice(0, Math.max(at, 0))) && DOMAIN.test(address.slice(at + 1));
}

const isLoosePhone = (text: string): boolean => LOOSE_PHONE.test(text.trim());

export const phoneValidation = (text: string): boolean => text.trim().length >= 8 && isLoosePhone(text);

export const validatePhoneNumber = (text: string): Message => (isLoosePhone(text) ? undefined : t('invalid_user'));

export const requiredValidation = (value: unknown): Message => (value ? undefined : t('please_enter_email_or_phone'));

export const minValueValidation =
  (minimum: number) =>
  (value: number): Message =>
    value < minimum ? `${tServer('tabbar.validate.minValueValidation')} ${minimum}` : undefined;

export const maxValueValidation =
  (maximum: number) =>
  (value: number): Message =>
    value > maximum ? `${tServer('tabbar.validate.maxValueValidation')} ${maximum}` : undefined;

export const minLengthValidation =
  (length: number) =>
  (text: string): Message =>
    text && text.length < length
      ? `${tServer('tabbar.validate.minLengthValidation')} ${length} ${tServer('tabbar.validate.minLengthValidation_1')}`
      : undefined;

export const maxLengthValidation =
  (length: number) =>
  (text: string): Message =>
    text && text.length > length
      ? `${tServer('tabbar.validate.minLengthValidation')} ${length} ${tServer('tabbar.validate.maxLengthValidation')}`
      : undefined;

/**
 * Whatever `Number` can read passes, such as `1.5`, `-2` or `1e3`.
 */
export const numberValidation = (text: string): Message =>
  text && Number.isNaN(Number(text)) ? tServer('tabbar.validate.numberValidation') : undefined;

export const confirmValidation =
  (_field: string, other: unknown) =>
  (value: unknown): Message =>
    value && value !== other ? tServer('tabbar.validate.confirmValidation') : undefined;
