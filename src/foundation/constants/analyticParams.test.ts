import { AnalyticTrackingParams } from './analyticParams';

test('an event carries all its keys, also for a record that lacks them', () => {
  const { ModalCart, Payment, ShopScreen } = AnalyticTrackingParams;
  const line = ModalCart.onClickAddCart({ amount: 5, original_amount: 7 });
  expect(Object.keys(line)).toEqual(['amount', 'original_amount', 'voucher', 'test_category_id', 'test_category_name']);
  expect(line).toMatchObject({ amount: 5, original_amount: 7 });
  expect(Object.keys(ShopScreen.onClickProductDetail())).toHaveLength(9);
  expect(Payment.paymentStatus()).toEqual({});
});
