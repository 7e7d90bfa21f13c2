import type { ResultText } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/values';
import { buildKeys } from '../../../foundation/config';
import { Values } from '../../../foundation/constants/reports';
import { Language } from '../../../foundation/texts/i18n';

const address = (...parts: (string | number)[]) => `${buildKeys.ASSET_URL}report-scoring/${parts.join('.')}.png`;

/** Gauges are drawn in steps: of 2 below 19, of 10 from there. */
function stepOf(value: number): number {
  if (value > 95) return 100;
  if (value > 25) return Math.ceil((value - 5) / 10) * 10;
  if (value > 19) return 20;
  return value > 1 ? Math.ceil((value - 1) / 2) * 2 : 0;
}

/** The gauge beside a genetic score; none without a value, or when nobody knows from which end it counts. */
export function gaugePicture({ VALUE, DIRECTION }: ResultText = {}, language = ''): string | undefined {
  const value = knownValue(VALUE);
  if (value === undefined || DIRECTION === undefined) return undefined;
  return address('gauge', DIRECTION === 1 ? 'higher' : 'lower', stepOf(value), language === Language.VN ? 'vi' : 'en');
}

/** The pyramid of all people, filled from the end at which the person stands. */
export function pyramidPicture({ VALUE, DIRECTION }: ResultText = {}): string | undefined {
  const value = knownValue(VALUE);
  if (value === undefined || DIRECTION === undefined) return undefined;
  return address('pyramid', DIRECTION === 1 ? 'top' : 'bottom', Math.min(Math.round(value), 50));
}

const forChildren: readonly (number | undefined)[] = [
  Values.T_K_FIT,
  Values.T_K_EDU,
  Values.V_K_FIT,
  Values.V_K_NUTRI,
  Values.V_K_WEIGHT_MANAGEMENT,
  Values.V_K_VITA,
  Values.V_K_DETOX,
  Values.V_K_SLEEP,
  Values.T_KID_CLEVER,
  Values.V_K_MENTAL,
  Values.T_KID_INSIGHT,
  Values.T_KID_PRIME,
];
const forAdults: readonly (number | undefined)[] = [
  Values.T_GUARD,
  Values.T_MIND,
  Values.T_FIT,
  Values.T_NUTRI,
  Values.T_PRIME,
  Values.T_INSIGHT,
  Values.T_CLEVER,
  Values.V_FIT,
  Values.V_NUTRI,
  Values.V_WEIGHT_MANAGEMENT,
  Values.V_VITA,
  Values.V_DETOX,
  Values.V_SLEEP,
  Values.V_MENTAL,
];
const withoutCodes: readonly (number | undefined)[] = [Values.T_K_FIT, Values.T_K_EDU];

/** Names the definition of a result, which children and adults have of their own. */
export function definitionCode(code: string, product: number | undefined, isKidService = false): string {
  const isChilds = forChildren.includes(product) || (isKidService && !forAdults.includes(product));
  const known = code || (withoutCodes.includes(product) ? 'VitA' : '');
  return `${known}${isChilds ? '' : 'Adult'}`;
}

/** The service writes "<5 mg" into its texts with markup: such a sign begins no tag. */
export const withLoneSigns = (text = ''): string =>
  text
    .split(' ')
    .map((piece) => (piece.startsWith('<') && !piece.endsWith('>') ? `&lt;${piece.slice(1)}` : piece))
    .join(' ');
