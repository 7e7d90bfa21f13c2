import type { Voucher } from './records';

export interface GiftReceived {
  /** The redeemed code. */
  rfCode: string;
  /** One entry a kind of voucher. */
  vouchers: (Voucher & { count: number })[];
}

let show: ((gift: GiftReceived) => void) | undefined;

/** The dialog is a component and stands far above: it hands itself in here. */
export function provideGiftDialog(dialog: (gift: GiftReceived) => void): void {
  show = dialog;
}

export const showGiftReceived = (gift: GiftReceived): void => show?.(gift);
