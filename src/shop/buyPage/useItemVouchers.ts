import { useState } from 'react';
import { buyPrices, chooseVoucher, servedVoucher, voucherSaving } from '../../core/money/buyPrices';
import { amountOf } from '../../core/money/itemPrices';
import type { Voucher } from '../../core/payments/records';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import * as shopByPerson from '../../core/shop/byPerson';
import type { OfferedVouchers } from '../../core/shop/loads';
import type { Price, ShopService } from '../../core/shop/records';
import type { Id } from '../../foundation/id';

type Kind = 'purchase' | 'unlock';

interface Options {
  item?: ShopService;
  offered?: OfferedVouchers;
  /** For whom it is sold; nobody in the classic shop. */
  person?: Id;
  isRefreshed: boolean;
}

/** The vouchers with which an item is bought: chosen by the service, until the user takes another one. */
export function useItemVouchers({ item, offered, person, isRefreshed }: Options) {
  const [picked, setPicked] = useState<{ itemId?: Id; purchase?: Voucher; unlock?: Voucher }>({});
  // The price that the service has reckoned for a voucher holds until it tells the item anew
  const [applied, setApplied] = useState<{ to: ShopService; price: Price; voucher: Voucher }>();
  const [open, setOpen] = useState<Kind>();
  const { isBusy, run } = useOneAtATime();

  const own = picked.itemId === item?.id ? picked : {};
  const chosen = (kind: Kind): Voucher | undefined => {
    if (!item || person !== undefined) return undefined;
    const best = kind === 'purchase' ? item.best_purchase_price : item.best_unlock_price;
    const original = buyPrices(item)[kind].original;
    return chooseVoucher({
      listed: offered?.[kind] ?? [],
      served: servedVoucher(best),
      picked: own[kind],
      isRefreshed,
      savingOf: (voucher) => amountOf(voucherSaving(voucher, item.id, original)) ?? 0,
    });
  };

  const choose = (voucher: Voucher) => {
    const kind = open ?? 'purchase';
    setOpen(undefined);
    if (person === undefined) {
      setPicked({ ...own, itemId: item?.id, [kind]: voucher });
      return;
    }
    void run(async (isWanted) => {
      const to = item;
      const answer = await shopByPerson.shopCategoryApplyVoucher(item?.id ?? '', {
        shopping_profile_id: person,
        voucher_id: voucher.id,
      });
      const price_by_currencies = bodyOf(answer)?.price_by_currencies;
      if (!price_by_currencies || !to || !isWanted()) return;
      setApplied({ to, price: { price: price_by_currencies.VND?.value ?? undefined, price_by_currencies }, voucher });
    });
  };

  return {
    vouchers: { purchase: chosen('purchase'), unlock: chosen('unlock') },
    applied: applied && applied.to === item ? applied : undefined,
    /** The service reckons the price with the one just taken. */
    isApplying: isBusy,
    open,
    setOpen,
    choose,
  };
}
