import { arriving, feeOf, isPayable, isWalletAddress } from './withdrawalRules';

it.each([
  ['98.5', true, '97.5'],
  ['98.51', false, '97.51'],
  ['1', false, '0'],
  ['1.01', true, '0.01'],
  ['5.', true, '4'],
  ['', false, '0'],
  ['0.5', false, '0'],
])('of 98.5, %j can be sent: %s; %s arrives', (amount, canBeSent, rest) => {
  expect([isPayable(amount, 98.5, 1), arriving(amount, 1)]).toEqual([canBeSent, rest]);
});

it('nobody knows what arrives while the fee is unknown', () => {
  const config = {
    transaction_fee: {
      BSC: [
        { currency: 'BNB', amount: 2 },
        { currency: 'DORU', amount: 1 },
      ],
    },
  };
  expect(feeOf(config)?.amount).toBe(1);
  expect([feeOf({ transaction_fee: {} }), arriving('5', undefined), isPayable('5', 98.5, undefined)]).toEqual([
    undefined,
    undefined,
    true,
  ]);
});

it.each([
  [`0x${'7a3E'.repeat(10)}`, true],
  [`0x${'7a3E'.repeat(10)}0`, false],
  [`0x${'7g3e'.repeat(10)}`, false],
  ['', false],
])('%j is an address: %s', (address, isOne) => expect(isWalletAddress(address)).toBe(isOne));
