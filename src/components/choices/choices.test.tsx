import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image, Text } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import LayerHost from '../layers/LayerHost';
import type { SheetHandle } from '../sheet/SheetProps';
import DropDown from './DropDown';
import OptionModal from './OptionModal';
import ViewCollapse from './ViewCollapse';

const pictures = () => screen.UNSAFE_queryAllByType(Image).map((image) => image.props.source);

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
  const { rerender } = render(show(2));
  act(() => sheet.current?.open());
  expect(pictures()).toEqual([]);
  rerender(show(1));
  expect(pictures()).toEqual([Images.icon_select]);

  fireEvent.press(screen.getByText('Huế'));
  expect(onSelectOption).toHaveBeenCalledWith(options[1]);
  expect(screen.getByText('Huế')).toBeVisible();
});

test('a press on the title of a section shows its content, another hides it', () => {
  render(
    <ViewCollapse title="Title">
      <Text>Content</Text>
    </ViewCollapse>,
  );
  const press = () => fireEvent.press(screen.getByText('Title'));
  expect(screen.queryByText('Content')).toBeNull();
  press();
  expect(screen.getByText('Content')).toBeTruthy();
  press();
  expect(screen.queryByText('Content')).toBeNull();
});
