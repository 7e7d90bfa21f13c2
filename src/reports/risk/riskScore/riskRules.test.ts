import { listed, riskLevelKey, susceptibility } from './riskRules';

it('nobody is called not susceptible before all is known', () => {
  const estimates = (...all: (number | undefined)[]) =>
    susceptibility(
      all.map((risk_estimate, index) => ({ score_mapper_id: ['Influenza', 'SARS', 'ARDS'][index], risk_estimate })),
    );
  expect(estimates(1, 1.3, 2.1)).toEqual(['test_report.SARS', 'test_report.ARDS']);
  expect(estimates(1, 0.8, 1)).toBe('none');
  expect(estimates(1, undefined, 1)).toBeUndefined();
  expect(susceptibility([])).toBeUndefined();
  expect(susceptibility([{ score_mapper_id: 'new', risk_estimate: 2 }])).toBeUndefined();
  expect([listed(['A'], ' and '), listed(['A', 'B', 'C'], ' and ')]).toEqual(['A.', 'A, B and C.']);
});

it('a locked level is not a low one', () => {
  expect([-1, 0, 2, 3, undefined, 9].map(riskLevelKey)).toEqual([
    'test_report.low',
    'test_report.normal',
    'test_report.increased',
    'test_report.risk_high',
    undefined,
    undefined,
  ]);
});
