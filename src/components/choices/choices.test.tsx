/*
 * Checks what these components show and what they report to their callbacks. Chevrons and marks
 * are recognised by the source of their image. Tests of OptionModal render it inside a LayerHost
 * and open it through its ref before they look for its options.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import LayerHost from '../layers/LayerHost';
import type { SheetHandle } from '../sheet/SheetProps';
import DropDown from './DropDown';
import FoldingBox from './FoldingBox';
import OptionModal, { FREE_TEXT } from './OptionModal';
import ViewCollapse from './ViewCollapse';

/**
 * In the order of rendering. The query gives an empty list when there is no image, where a
 * `getAll` query would throw.
 */
const pictures = () => screen.UNSAFE_queryAllByType(Image).map((image) => image.props.source);

// An empty style is enough for the chevrons of a list, since `Boolean({})` is true.
test.each([
  [true, undefined, Images.IC_UP_CHEVRON],
  [false, undefined, Images.IC_DOWN_CHEVRON],
  [true, {}, Images.IC_DOWN_CHEVRON],
  [false, {}, Images.IC_RIGHT_CHEVRON],
])('the chevron of a title that is open: %p, with a style %p', (isSelect, titleStyle, chevron) => {
  render(<DropDown title="Title" isSelect={isSelect} titleStyle={titleStyle} handleClick={() => undefined} />);
  expect(pictures()).toEqual([chevron]);
});

test('an option is marked when its id is the same, not when it only reads the same', () => {
  const sheet = createRef<SheetHandle>();
  const onSelectOption = jest.fn();
  const options = [
    { id: 1, name: 'Hà Nội' },
    { id: '2', name: 'Huế' },
  ];
  const show = (id: number) => (
    <LayerHost>
      <OptionModal refOption={sheet} listOption={options} optionSelect={{ id }} onSelectOption={onSelectOption} />
    </LayerHost>
  );
  // The number 2 doesn't match the id '2', so no row has a mark; the number 1 then matches the
  // first option.
  const { rerender } = render(show(2));
  act(() => sheet.current?.open());
  expect(pictures()).toEqual([]);
  rerender(show(1));
  expect(pictures()).toEqual([Images.icon_select]);

  fireEvent.press(screen.getByText('Huế'));
  expect(onSelectOption).toHaveBeenCalledWith(options[1]);
  // The sheet is still open after the choice, as closing it is up to the screen.
  expect(screen.getByText('Huế')).toBeVisible();
});

test('a text of the user is chosen in place of the option that asks for it', () => {
  const sheet = createRef<SheetHandle>();
  const onSelectOption = jest.fn();
  const onPressCancel = jest.fn();
  const options = [
    { id: 1, name: 'Gold' },
    { id: 8, name: 'Other', value: FREE_TEXT },
  ];
  // Takes the options as a parameter so that `rerender` can swap them while the modal keeps its
  // state.
  const show = (listOption: typeof options) => (
    <LayerHost>
      <OptionModal
        refOption={sheet}
        title="Customer type"
        listOption={listOption}
        onSelectOption={onSelectOption}
        onPressCancel={onPressCancel}
      />
    </LayerHost>
  );
  const { rerender } = render(show(options));
  act(() => sheet.current?.open());
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  // Cancelling leads back to the list, which is why 'Other' can be pressed again below.
  press('Other');
  press('Cancel');
  expect(onPressCancel).toHaveBeenCalledTimes(1);
  expect(onSelectOption).not.toHaveBeenCalled();

  press('Other');
  fireEvent.changeText(screen.getByTestId('input-other-option'), ' Friend');
  press('Confirm');
  // The second round types nothing. The field is new, so ' Friend' is gone and the fallback
  // 'Other' is confirmed.
  press('Other');
  press('Confirm');
  // The options also carry `value: undefined`, which `toEqual` ignores.
  expect(onSelectOption.mock.calls.flat()).toEqual([
    { id: 8, name: ' Friend' },
    { id: 8, name: 'Other' },
  ]);

  // The same sheet may go on to other options, which ask for no text
  press('Other');
  // The modal is still in its writing state here, but the new list has no option with `FREE_TEXT`,
  // so the options are shown.
  rerender(show([{ id: 1, name: 'Mother' }]));
  expect(screen.getByText('Mother')).toBeVisible();
});

test('a long list is searched without accents', () => {
  const sheet = createRef<SheetHandle>();
  // The ids are the indexes 0 and 1. No option is given as chosen, so not even the id 0 is marked.
  const options = ['Đà Nẵng', 'Huế'].map((name, id) => ({ id, name }));
  render(
    <LayerHost>
      <OptionModal refOption={sheet} hasSearch listOption={options} onSelectOption={jest.fn()} />
    </LayerHost>,
  );
  act(() => sheet.current?.open());
  const search = (text: string) => fireEvent.changeText(screen.getByTestId('input-search'), text);
  // Covers the case of the letters, the accents and the letter Đ at once.
  search('da nang');
  expect(screen.getByText('Đà Nẵng')).toBeVisible();
  expect(screen.queryByText('Huế')).toBeNull();
  // No `EmptyComponent` is given, so the default text appears.
  search('x');
  expect(screen.getByText('No options available')).toBeVisible();
});

test('a press on the title of a section shows its content, another hides it', () => {
  render(
    <ViewCollapse title="Title">
      <Text>Content</Text>
    </ViewCollapse>,
  );
  const press = () => fireEvent.press(screen.getByText('Title'));
  // The content isn't mounted while closed, so the query finds nothing at all.
  expect(screen.queryByText('Content')).toBeNull();
  press();
  expect(screen.getByText('Content')).toBeTruthy();
  press();
  expect(screen.queryByText('Content')).toBeNull();
});

test('a box keeps its height while another screen covers it', () => {
  render(
    <FoldingBox isOpen>
      <Text>Content</Text>
    </FoldingBox>,
  );
  // The event is fired on the text and handled by the `onLayout` of the element around it. The
  // height returned is that of the outermost element, the animated box.
  const measure = (width: number, height: number) => {
    fireEvent(screen.getByText('Content'), 'layout', { nativeEvent: { layout: { width, height } } });
    return StyleSheet.flatten(screen.toJSON()?.props.style).height;
  };
  // `isOpen` stays the same, so each height is set without a motion and can be read at once. The 0
  // by 0 of a covered screen must leave 200 in place, and a real change to 240 must still get
  // through.
  expect([measure(375, 200), measure(0, 0), measure(375, 240)]).toEqual([200, 200, 240]);
});
