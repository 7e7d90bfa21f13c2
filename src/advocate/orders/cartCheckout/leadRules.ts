import type { Lead } from '../../../core/advocate/records';
import { ADVOCATE_ORDER_STATE } from '../../../foundation/constants/commerce';
import { arrayFormat } from '../../../foundation/formats/lists';

const { DONE, NEW_PENDING } = ADVOCATE_ORDER_STATE;
const TAKEN: readonly unknown[] = [DONE, NEW_PENDING];

/** Whoever has just ordered, or bought already, gets no order of this kind. */
export const canGetOrder = ({ orders }: Lead): boolean => !TAKEN.includes(arrayFormat(orders)[0]?.state);
