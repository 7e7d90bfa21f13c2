import { arrangeServiceInCart } from './cartArithmetic';

const line = (name: string, service?: number, voucher_amount?: number, is_unlock?: boolean) => ({
  name,
  is_unlock,
  test_category: service ? { id: service } : null,
  voucher_extra_data: { voucher_amount },
});
const names = (groups: { name: string }[][]) => groups.map((group) => group.map(({ name }) => name).join(' '));

test('a cart shows one group a service, and each unlock by itself', () => {
  const lines = [
    line('g'),
    line('h'),
    line('a', 70),
    line('b', 9, 5),
    line('c', 9, 5, true),
    line('d', 70, 10),
    line('e', 70, 20),
    line('f', 9, 0, true),
  ];
  expect(names(arrangeServiceInCart(lines))).toEqual(['b', 'e d a', 'g', 'h']);
  expect(names(arrangeServiceInCart(lines, true))).toEqual(['c', 'f']);
});
