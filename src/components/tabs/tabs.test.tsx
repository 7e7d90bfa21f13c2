/*
 * Checks the bar by itself and then together with the pages of `SwipeTabs`. Nothing is really laid
 * out or scrolled: the tests send scroll events whose offset is a share of the screen's width,
 * which is also the page width that `SwipeTabs` starts with. What counts is the list of pages told
 * to `change`, in order and without repeats.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { provideLogEvent } from '../../foundation/logEvent';
import { Dimens } from '../../foundation/theme/Dimens';
import ScrollableTab from './ScrollableTab';
import SwipeTabs from './SwipeTabs';

const log = jest.fn();
const change = jest.fn();
// The mocks are shared by all tests, so their calls are wiped before each one.
beforeEach(() => {
  jest.clearAllMocks();
  provideLogEvent(log);
});

const pressTab = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a press on any tab goes to its page, the active one too, and logs the event that stands at its place', () => {
  render(
    <ScrollableTab
      tabs={['One', 'Two']}
      activeTab={1}
      goToPage={change}
      eventNames={['OPEN_ONE']}
      eventParams={{ id: 4 }}
    />,
  );
  pressTab('One');
  pressTab('Two');
  expect(change.mock.calls).toEqual([[0], [1]]);
  // Only the first place has an event name, so the press on Two logs nothing. The bar passes the
  // name on as it is; the prefix is added behind it.
  expect(log.mock.calls).toEqual([['V1_OPEN_ONE', { id: 4 }]]);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Two');
});

test('the bar follows pages that are swiped and pages that are pressed', () => {
  const pages = ['One', 'Two'].map((label) => ({ label, content: <Text>{`Page ${label}`}</Text> }));
  render(<SwipeTabs pages={pages} onChangePage={change} />);
  const swipeTo = (page: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: page * Dimens.screenWidth, y: 0 } },
    });

  // 0.4 of a page is still nearest to the first one, while 0.6 is nearer to the second and opens
  // it.
  swipeTo(0.4);
  expect(change).not.toHaveBeenCalled();
  swipeTo(0.6);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Two');
  // The press opens the first page at once. At 0.8 the row is still nearest to the second, but on
  // the way to a pressed page that must not open it again.
  pressTab('One');
  swipeTo(0.8);
  swipeTo(0);
  expect(change.mock.calls).toEqual([[1], [0]]);
});

test('a pause on the way to a pressed page is not its end', () => {
  const pages = ['One', 'Two', 'Three'].map((label) => ({ label, content: null }));
  render(<SwipeTabs pages={pages} onChangePage={change} />);
  const row = screen.UNSAFE_getByType(ScrollView);
  const at = (page: number) => ({ nativeEvent: { contentOffset: { x: page * Dimens.screenWidth, y: 0 } } });

  // The row halts at 0.3, nearest to the first page, before it reaches the third; only the pressed
  // page may be told.
  pressTab('Three');
  fireEvent(row, 'momentumScrollEnd', at(0.3));
  fireEvent.scroll(row, at(2));
  fireEvent(row, 'momentumScrollEnd', at(2));
  expect(change.mock.calls).toEqual([[2]]);

  pressTab('One');
  // A touch ends the way to the pressed page: the row now follows the finger, so coming to rest at
  // the third page counts as opening it, although One was pressed last.
  fireEvent(row, 'touchStart');
  fireEvent(row, 'momentumScrollEnd', at(2));
  expect(change.mock.calls).toEqual([[2], [0], [2]]);
});
