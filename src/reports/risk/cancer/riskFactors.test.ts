import { factorSlices } from './riskFactors';

test('a result is laid over its own factor, which names its type or itself; other factors have none', () => {
  const factors = [{ ID: 1, TYPE_ID: 7 }, { ID: 8 }, { ID: 9 }];
  const found = {
    rsc_environmental_risk_detail_items: [
      { type_id: 8, title: 'Meals' },
      { type_id: 1, title: 'Sleep' },
      { type_id: 7, title: 'Smoke' },
    ],
  };
  expect(factorSlices(found, factors).map(({ environmental, disable }) => [environmental.title, disable])).toEqual([
    ['Smoke', false],
    ['Meals', false],
    [undefined, true],
  ]);
});
