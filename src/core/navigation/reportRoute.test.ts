import { reportRoute } from './reportRoute';

const [generic, combo, sample] = [{ generic: true }, { combo: true }, { sample: true }];

it.each([
  [5, 69, generic, 'CancerReportDetail'],
  [8, 35, generic, 'TVasoReportDetail'],
  [3, 69, generic, 'NewReportDetailScreen'],
  [1, 69, generic, 'GenericReportDetail'],
  [7, 39, generic, 'ReportDetailScreen'],
  [2, 69, generic, 'NestlingReportDetail'],
  [1, 70, {}, 'NestlingPlusReportDetail'],
  [1, 63, {}, 'TMammoReportDetail'],
  [2, 58, {}, 'TMindReportDetail'],
  [2, 68, {}, 'TMindReportDetail'],
  [7, 69, combo, 'NestlingReportDetail'],
  [7, 39, combo, 'ComboReportDetail'],
  [7, 39, {}, 'ReportDetailScreen'],
  [2, 4, generic, 'ReportDetailScreen'],
  [3, 69, sample, 'NestlingReportDetail'],
  [3, 58, sample, 'NewReportDetailScreen'],
  [5, 70, sample, 'CancerReportDetail'],
  [7, 39, sample, 'ReportDetailScreen'],
])('class %i, product %i, %j: %s', (reportClass, product, choice, route) => {
  expect(reportRoute(reportClass, product, choice)).toBe(route);
});
