import type { Id } from '../id';

interface Product {
  id?: Id;
  name?: string | null;
  limited_sale?: unknown;
  best_unlock_price?: unknown;
  best_purchase_price?: unknown;
  price?: unknown;
  promotion_price?: unknown;
  is_promotion_valid?: unknown;
  unlock_price?: unknown;
}

interface CartLine {
  amount?: unknown;
  original_amount?: unknown;
  voucher?: unknown;
  test_category?: { id?: Id; name?: string | null } | null;
}

interface Named {
  id?: Id;
  name?: string | null;
}

const productParams = (product?: Product) => ({
  id: product?.id,
  name: product?.name,
  limited_sale: product?.limited_sale,
  best_unlock_price: product?.best_unlock_price,
  best_purchase_price: product?.best_purchase_price,
  price: product?.price,
  promotion_price: product?.promotion_price,
  is_promotion_valid: product?.is_promotion_valid,
  unlock_price: product?.unlock_price,
});

const cartLineParams = (line?: CartLine) => ({
  amount: line?.amount,
  original_amount: line?.original_amount,
  voucher: line?.voucher,
  test_category_id: line?.test_category?.id,
  test_category_name: line?.test_category?.name,
});

const totalParams = (cart?: { total?: number }) => ({ total_price: cart?.total });

/** The parameters of analytics events, so that one event always carries the same keys. */
export const AnalyticTrackingParams = {
  ShopScreen: {
    onClickBanner: (banner?: Named) => ({ id: banner?.id, name: banner?.name }),
    onClickCategoryDetail: (category?: Named & { number_of_starred_services_to_show?: number | null }) => ({
      id: category?.id,
      name: category?.name,
      number_of_starred_services_to_show: category?.number_of_starred_services_to_show,
    }),
    onClickProductDetail: productParams,
  },
  ShopDetail: {
    onClickShowCart: (_product?: unknown) => ({}),
    onClickAddToCart: productParams,
    onClickShowOptionUnlock: productParams,
  },
  ModalCart: {
    onClickSubtractCart: cartLineParams,
    onClickAddCart: cartLineParams,
    onClickRemoveItemCart: cartLineParams,
    onClickConfirmInformation: totalParams,
  },
  Payment: {
    onClickSelectPayment: totalParams,
    onClickPaymentMethod: (method?: { name?: string | null }) => ({ method_name: method?.name }),
    paymentStatus: <T extends object>(params?: T) => ({ ...params }),
  },
  geneWallet: {
    onClickViewWallet: (wallet?: { name?: string | null; tessaron_id?: string | null }) => ({
      name: wallet?.name,
      tessaron_id: wallet?.tessaron_id,
    }),
  },
} as const;
