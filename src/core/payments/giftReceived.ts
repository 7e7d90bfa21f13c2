import type { Voucher } from './records';

export interface GiftReceived {
  /** The redeemed code. */
  rfCode: string;
  /** One entry a kind of voucher. */
  vouchers: (Voucher & { count: number })[];
}

let show: ((gift: GiftReceived) => void) | undefined;
let waiting: GiftReceived | undefined;

/** The dialog is a component, stands far above and loads late: it hands itself in here, and shows what has come before. */
export function provideGiftDialog(dialog: (gift: GiftReceived) => void): void {
  show = dialog;
  if (waiting) dialog(waiting);
  waiting = undefined;
}

export function showGiftReceived(gift: GiftReceived): void {
  if (show) show(gift);
  else waiting = gift;
}
