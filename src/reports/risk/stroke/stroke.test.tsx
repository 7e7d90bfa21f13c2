/*
 * Renders GenericRiskCoreComponent with small made-up reports and checks when the score is shown,
 * locked or left out. The score comes from the chart data unless rsc_risk_score overrides it with
 * a lock.
 */
import { render, screen } from '@testing-library/react-native';
import GenericRiskCoreComponent from './GenericRiskCoreComponent';

const series: [number, number][] = [
  [0, 0],
  [5, 10],
  [10, 0],
];
/**
 * The two levels meet at 5. The score of 8 used below falls between 5 and 10, which is why the
 * tests look for "High".
 */
const template = {
  SHOW_RISK_CORE: true,
  RISK_LEVELS: [
    { start: 0, end: 5, NAME: 'Low', color: '#00ff00' },
    { start: 5, end: 10, NAME: 'High', color: '#ff0000' },
  ],
};

/**
 * Left undefined, rsc_risk_score leaves the 8 of the chart data to be shown as "8/10".
 */
const reportWith = (rsc_risk_score?: number) => ({
  id: 1,
  service: { type: 8 },
  rsc_risk_score,
  rsc_chart_data: { DATA_SERIES: series, RISK_SCORE: 8, RISK_ESTIMATE: 1.4 },
});

test.each([
  ['known', undefined, true],
  // The lock stands beside the curve, which still has the score
  ['locked', -1, false],
])('a %s stroke score is drawn as such', (_, rsc_risk_score, isKnown) => {
  const report = reportWith(rsc_risk_score);
  render(<GenericRiskCoreComponent dataReport={report} staticContent={template} />);
  // A locked score has three texts that begin with a question mark, and a known one has none.
  expect(screen.queryAllByText(/^\?/)).toHaveLength(isKnown ? 0 : 3);
  expect(screen.queryAllByText('High').length > 0).toBe(isKnown);
  expect(screen.queryByLabelText(/8\/10/) !== null).toBe(isKnown);
});

test('a stroke score shows where the service has no texts on it, and not where they leave it out', () => {
  const { rerender } = render(<GenericRiskCoreComponent dataReport={reportWith()} staticContent={{}} />);
  expect(screen.getByLabelText(/8\/10/)).toBeOnTheScreen();
  // Only an explicit false hides the score; the empty template above, with the setting absent,
  // still shows it.
  rerender(<GenericRiskCoreComponent dataReport={reportWith()} staticContent={{ SHOW_RISK_CORE: false }} />);
  expect(screen.queryByLabelText(/8\/10/)).toBeNull();
});
