/*
 * Renders the trait card in its various states and checks what a user may see and where a press
 * leads. One table covers results that are locked, to be unlocked or missing, another the route
 * that each kind of trait opens, and a last test the unlock button. Navigation is replaced by a
 * spy for the whole file, so a press only records its arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { Trait } from '../../../core/reports/records';
import { ReportClass, traitsType } from '../../../foundation/constants/reports';
import TraitItemComponent from './TraitItemComponent';
import { tintOf } from './traitCard';

const navigate = jest.spyOn(NavigationHelper, 'navigate').mockImplementation(() => undefined);
// Forgets the recorded calls but keeps the mocked implementation. Without it, calls[0] in the
// table of routes would still be the press of an earlier row.
beforeEach(() => navigate.mockClear());

const { GENERIC, CANCER } = traitsType;
const bell = {
  DATA_SERIES: [
    [0, 0],
    [5, 10],
    [10, 0],
  ] as [number, number][],
  DATA_POINT: 9.1,
};
const scored: Trait = {
  id: 1,
  category: { name: 'Fat', trait_type: GENERIC },
  result_score: 9.1,
  bell_curve_data: bell,
};
/**
 * Puts the first number into the chart data and the second into the report itself, so risk(9.1,
 * -1) has a score of 9.1 in its chart that the card must still keep to itself.
 */
const risk = (RISK_SCORE?: number, rsc_risk_score?: number): Trait => ({
  id: 1,
  name: 'Stroke',
  test_report: { id: 506, rsc_risk_score, rsc_chart_data: { ...bell, RISK_SCORE } },
});

// The last row removes result_score but leaves DATA_POINT at 9.1, so the chart's own point must
// not stand in for the missing score.
it.each<[string, Parameters<typeof TraitItemComponent>[0]]>([
  ['locked', { trait: scored, isLock: true }],
  ['to unlock', { trait: scored, isUnlock: true }],
  ['a locked risk', { trait: risk(9.1, -1), category: true }],
  ['a risk without a report', { trait: { id: 1, name: 'Stroke' }, category: true }],
  ['without a score', { trait: { ...scored, result_score: undefined } }],
])('tells nothing of a result that is %s', (_, props) => {
  render(<TraitItemComponent {...props} />);
  expect(screen.queryByTestId('score')).toBeNull();
  expect(screen.queryByText(/9\.1|risk$/)).toBeNull();
  expect(tintOf(props).colour).toBe('#ededed');
});

const stroke: Trait = {
  id: 1,
  test_report: { ...risk(5).test_report, id: 506, service: { type: ReportClass.NEW_STROKE } },
};

it.each<[string, Parameters<typeof TraitItemComponent>[0], string | undefined]>([
  ['a trait', { trait: scored }, 'TraitDetailScreen'],
  ['a cancer', { trait: { id: 1, category: { trait_type: CANCER } } }, 'CancerHealthCareDetail'],
  ['a risk', { trait: risk(5), category: true }, 'NewReportDetailScreen'],
  ['a risk with a page of its own', { trait: stroke, category: true }, 'TVasoReportDetail'],
  ['what is locked', { trait: scored, isLock: true }, undefined],
])('a press on %s opens its page', (_, props, route) => {
  render(<TraitItemComponent {...props} />);
  fireEvent.press(screen.getByTestId('trait-1'));
  // With no recorded call the optional chain gives undefined, which is how the locked row proves
  // that nothing was opened.
  expect(navigate.mock.calls[0]?.[0]).toBe(route);
});

it('what can be unlocked offers it, though the service calls the trait locked', () => {
  const unlock = jest.fn();
  render(<TraitItemComponent trait={{ ...scored, isLocked: true }} isUnlock onPressUnlock={unlock} />);
  fireEvent.press(screen.getByText('Unlock'));
  expect(unlock).toHaveBeenCalledTimes(1);
});
