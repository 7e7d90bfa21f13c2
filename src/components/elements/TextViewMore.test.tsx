import { fireEvent, render, screen } from '@testing-library/react-native';
import TextViewMore from './TextViewMore';

const NOTE = 'Long note';

const measure = (clipped: number, full: number) => {
  const [shown, copy] = screen.getAllByText(NOTE, { includeHiddenElements: true });
  fireEvent(shown as never, 'layout', { nativeEvent: { layout: { height: clipped } } });
  fireEvent(copy as never, 'layout', { nativeEvent: { layout: { height: full } } });
};

test('only a text with more lines than shown can be expanded', () => {
  const expanded = jest.fn();
  render(
    <TextViewMore numberOfLines={2} afterExpand={expanded}>
      {NOTE}
    </TextViewMore>,
  );
  measure(44, 44);
  expect(screen.queryByText('Read more')).toBeNull();

  measure(44, 110);
  expect(screen.getByText(NOTE).props.numberOfLines).toBe(2);
  fireEvent.press(screen.getByText('Read more'));
  expect(expanded).toHaveBeenCalledTimes(1);
  expect(screen.getByText(NOTE).props.numberOfLines).toBeUndefined();
  fireEvent.press(screen.getByText('Read less'));
  expect(screen.getByText(NOTE).props.numberOfLines).toBe(2);
});
