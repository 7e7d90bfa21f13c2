import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { percentOf, ringSlices } from './ringSlices';
import SuggestionForYou from './SuggestionForYou';
import SuggestionForYouItem from './SuggestionForYouItem';

test('three shares fill one half of the ring, and the other half is white', () => {
  const values = (shares: number[]) => ringSlices(shares.map((value) => ({ value }))).map(({ value }) => value);
  expect(values([0.5, 0.3, 0.2])).toEqual([25, 15, 10, 50]);
  expect(values([0.5])).toEqual([25, 0, 0, 50]);
  expect(ringSlices(undefined).at(-1)).toEqual({ value: 50, color: '#fff' });
  expect([0.28, 0.333, undefined].map(percentOf)).toEqual(['28%', '33.3%', '–']);
});

it.each([
  ['fresh', 'ProductDetail', { serviceItem: { id: 211 } }],
  ['two-later', 'ShopDetailScreen', { idItem: 211 }],
])('offers tests to a user without a report: %s buys them in the own shop', async (name, ...page) => {
  const { opened } = await showCard(SuggestionForYou, name);
  expect(screen.getByText('Suggestions for you')).toBeTruthy();
  expect(screen.queryByText('View all')).toBeNull();
  expect(screen.getAllByText('55% Starch')).toHaveLength(2);
  fireEvent.press(screen.getAllByText('Buy now Nutrition')[0] ?? screen.root);
  expect(opened).toEqual([page]);
});

it('tells what the reports say, and opens the report behind it', async () => {
  const { opened, service } = await showCard(SuggestionForYou, 'full');
  fireEvent.press(screen.getByText('View all'));
  fireEvent.press(screen.getAllByText('Learn more')[0] ?? screen.root);
  const ids = { testReportsID: expect.any(Number), report_class: 1, id: expect.any(Number) };
  expect(opened).toEqual([['PersonalizedFindingsScreen'], ['GenericReportDetail', ids]]);
  const [, [, { id }]] = opened as [unknown, [string, { id: number }]];
  expect(service.world.find('full')?.people.flatMap(({ tests }) => tests.map((test) => test.id))).toContain(id);
});

it.each([
  [{ name: 'An' }, 1],
  [{ name: '' }, 0],
  [undefined, 0],
])('says whom a finding is for where that is known: %j', (customer, shown) => {
  render(<SuggestionForYouItem item={{ statement: 'Breakfast does you good', customer }} userIssuedReport />);
  expect(screen.getByText('Breakfast does you good')).toBeTruthy();
  expect(screen.queryAllByText(/^For/)).toHaveLength(shown);
});

it('has no button where nobody knows what would open', () => {
  render(<SuggestionForYouItem item={{ statement: 'Breakfast does you good' }} userIssuedReport />);
  render(<SuggestionForYouItem item={{ statement: 'Breakfast does you good' }} userIssuedReport={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});

it('asks for a further page once, and keeps what it has when there is none', async () => {
  const { sent } = await showCard(SuggestionForYou, 'full');
  const last = 'Breakfast does you good';
  const row = screen.getByTestId('suggestions');
  const scroll = () => fireEvent.scroll(row, { nativeEvent: { contentOffset: { x: 2000, y: 0 } } });
  expect(screen.queryByText(last)).toBeNull();
  scroll();
  scroll();
  await screen.findByText(last);
  await act(async () => scroll());
  expect(screen.getByText(last)).toBeTruthy();
  expect(sent()).toEqual(['GET /api/v1/personalized-finding/']);
});
