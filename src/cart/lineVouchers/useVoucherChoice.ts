import { useRef, useState } from 'react';
import { actionGetCountData } from '../../core/account/userProfileSlice';
import { actionGetCartInfo, actionGetPenddingOrder } from '../../core/cart/cartSlice';
import { addPromotionVoucherCart, removePromotionVoucherCart, updateVoucherCart } from '../../core/cart/endpoints';
import { loadAnew } from '../../core/cart/loadAnew';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertText } from '../../core/navigation/openers';
import type { VoucherParams } from '../../core/navigation/params/checkout';
import type { Voucher } from '../../core/payments/records';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useAppDispatch } from '../../core/store/hooks';
import { ApplyVoucherType } from '../../foundation/constants/commerce';
import type { Id } from '../../foundation/id';
import { wait } from '../../foundation/wait';
import { isExtra } from './lineVouchers';

/** The service needs a moment until its cart has the new prices. */
const SETTLING = 1000;

const isDiscount = ({ campaign }: Voucher) => campaign?.apply_voucher_type === ApplyVoucherType.ONLY_APPLY_ALONE;
const without = (list: readonly Id[], taken: readonly Id[]) => list.filter((key) => !taken.includes(key));

export function useVoucherChoice(params: VoucherParams, isInFront: () => boolean) {
  const { vouchers, avai_vouchers, cartItemId, takesAll, callBack } = params;
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();
  const keyOf = ({ id, code }: Voucher): Id => (takesAll ? id : (code ?? id));

  const discounts = takesAll ? avai_vouchers.filter(isDiscount) : [];
  const extras = avai_vouchers.filter(isExtra);
  const [discount, setDiscount] = useState(() => (takesAll ? vouchers.find(isDiscount) : undefined));
  const [chosen, setChosen] = useState<readonly Id[]>(() =>
    vouchers.filter((voucher) => !takesAll || !isDiscount(voucher)).map(keyOf),
  );
  /** What the line carries at the service. */
  const applied = useRef(chosen);

  const hasReturned = useRef(false);
  const leave = () => {
    // Another screen may have opened over this one while a change was under way: that one stays
    if (hasReturned.current || !isInFront()) return;
    hasReturned.current = true;
    callBack?.();
    NavigationHelper.goBack();
  };

  /** Tells whether the new total is known. */
  const reload = async (): Promise<boolean> => {
    dispatch(actionGetCountData());
    const answers = await Promise.all([loadAnew(actionGetCartInfo), loadAnew(actionGetPenddingOrder)]);
    return answers.every(Boolean);
  };

  const send = async () => {
    if (takesAll) {
      await updateVoucherCart({
        voucher_ids: [...chosen, ...(discount ? [discount.id] : [])],
        cart_item_id: cartItemId,
      });
      return;
    }
    const removed = without(applied.current, chosen).map(String);
    if (removed.length) await removePromotionVoucherCart({ voucher_codes: removed, cart_item_id: cartItemId });
    // From here on the removal isn't sent again, whatever becomes of the addition
    applied.current = applied.current.filter((key) => chosen.includes(key));
    const added = without(chosen, applied.current).map(String);
    if (added.length) await addPromotionVoucherCart({ voucher_codes: added, cart_item_id: cartItemId });
    applied.current = chosen;
  };

  const finish = async () => {
    const isSame = !without(chosen, applied.current).length && !without(applied.current, chosen).length;
    let isDone = !takesAll && isSame;
    await run(async (isWanted) => {
      if (isDone) return;
      let isRead = false;
      try {
        await send();
        await wait(SETTLING);
      } finally {
        // Also after a failure: a part of it may have happened
        isRead = await reload();
      }
      // The page below would name the former total
      if (!isRead) alertText('have_error');
      isDone = isRead && isWanted();
    });
    if (isDone) leave();
  };

  return {
    discounts,
    extras,
    isBusy,
    isChosen: (voucher: Voucher) => (isExtra(voucher) ? chosen.includes(keyOf(voucher)) : discount?.id === voucher.id),
    choose: (voucher: Voucher) => {
      if (!isExtra(voucher)) setDiscount(voucher);
      else {
        const key = keyOf(voucher);
        setChosen((former) => (former.includes(key) ? without(former, [key]) : [...former, key]));
      }
    },
    finish,
    /** A change under way can't be left. */
    goBack: () => {
      if (!isBusy) leave();
    },
  };
}
