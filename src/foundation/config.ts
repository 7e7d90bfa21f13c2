/*
 * The build keys: text set when the client is built; a key that isn't set is empty.
 * Each must be written out in full here, because the bundler replaces exactly these expressions.
 */

const BASE_URL: string = process.env.EXPO_PUBLIC_BASE_URL ?? '';

/** An address that begins with "/" lies below BASE_URL, so that one key is enough where one server answers all. */
const address = (key: string | undefined): string => (key?.startsWith('/') ? BASE_URL + key : (key ?? ''));

export const buildKeys = {
  /** The client's own, from package.json. */
  VERSION: process.env.EXPO_PUBLIC_VERSION ?? '',
  /** "DEV" marks a development build. */
  ENV: process.env.EXPO_PUBLIC_ENV ?? '',
  /** The service's REST API. Empty in a browser: the page's own origin. */
  BASE_URL,
  DAO_URL: address(process.env.EXPO_PUBLIC_DAO_URL),
  /** Takes DAO_URL's place when that is empty. */
  DEFAULT_DAO_URL: process.env.EXPO_PUBLIC_DEFAULT_DAO_URL ?? '',
  WEB_API: address(process.env.EXPO_PUBLIC_WEB_API),
  /** Without a slash at its end. */
  WEB_BASE: address(process.env.EXPO_PUBLIC_WEB_BASE).replace(/\/+$/, ''),
  WSS_URL: process.env.EXPO_PUBLIC_WSS_URL ?? '',
  DSN_SENTRY: process.env.EXPO_PUBLIC_DSN_SENTRY ?? '',
  /** Where the QR picture of a bank transfer comes from; ends where the picture's name begins. */
  PAYMENT_QR_URL: address(process.env.EXPO_PUBLIC_PAYMENT_QR_URL),
  /** A page that plays the part of the wallet applications, for browsers and phones without them. */
  WALLET_TEST_PAGE: address(process.env.EXPO_PUBLIC_WALLET_TEST_PAGE),
  QR_CODE_TEMPLATE_ID: process.env.EXPO_PUBLIC_QR_CODE_TEMPLATE_ID ?? '',
  /** The servers among which a development build chooses at run time. */
  NIGHTLY_URL: process.env.EXPO_PUBLIC_NIGHTLY_URL ?? '',
  PRODUCTION_URL: process.env.EXPO_PUBLIC_PRODUCTION_URL ?? '',
  /** Pictures that screens show by address; ends with "/". */
  ASSET_URL: address(process.env.EXPO_PUBLIC_ASSET_URL),
  /** How the e-mail addresses of staff test accounts begin; separated by commas. */
  TEST_ACCOUNT_PREFIXES: String(process.env.EXPO_PUBLIC_TEST_ACCOUNT_PREFIXES ?? 'qa,test')
    .split(',')
    .filter(Boolean),
} as const;
