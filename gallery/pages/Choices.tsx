import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import DropDown from '../../src/components/choices/DropDown';
import OptionModal, { type Option } from '../../src/components/choices/OptionModal';
import RadioButton from '../../src/components/choices/RadioButton';
import ViewCollapse from '../../src/components/choices/ViewCollapse';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import type { SheetHandle } from '../../src/components/sheet/SheetProps';
import { GlobalStyles } from '../../src/foundation/theme/GlobalStyles';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const PROVINCES = ['Hà Nội', 'TP. Hồ Chí Minh', 'Đà Nẵng', 'Thừa Thiên Huế', 'Bà Rịa – Vũng Tàu'];
const LISTS = {
  few: PROVINCES,
  many: Array.from({ length: 40 }, (_, index) => `${PROVINCES[index % 5]} ${index + 1}`),
  long: ['Thị trấn Nông trường Việt Lâm, huyện Vị Xuyên, tỉnh Hà Giang', 'Xã A'],
  none: [],
};

export default function ChoicesPage() {
  const { Common, Fonts, Layout } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const [options, setOptions] = useState<Option[]>([]);
  const [chosen, setChosen] = useState<Option>({ id: 1 });
  const sheet = useRef<SheetHandle>(null);

  const show = (names: readonly string[]) => {
    setOptions(names.map((name, id) => ({ id, name })));
    sheet.current?.open();
  };
  return (
    <States>
      <State name="OptionModal">
        <View style={styles.column}>
          {Object.entries(LISTS).map(([name, list]) => (
            <Touchable key={name} style={Common.button.buttonOutline} onPress={() => show(list)} testID={name}>
              <Text style={Fonts.textlightBlue}>{name}</Text>
            </Touchable>
          ))}
          <Text>{chosen.name ?? 'Nothing chosen'}</Text>
        </View>
      </State>
      <State isWide name="DropDown">
        <DropDown title="Thông tin giao hàng" isSelect={isOpen} handleClick={() => setOpen(!isOpen)} text="" />
        <DropDown
          title="A long title that goes on for more than one line of the window"
          titleStyle={GlobalStyles.text14Semi}
          isSelect={isOpen}
          handleClick={() => setOpen(!isOpen)}
          text="With a line under it"
          textStyle={GlobalStyles.textGray}
          numberOfLines={1}
        />
      </State>
      <State name="RadioButton">
        <View style={Layout.row}>
          <RadioButton />
          <RadioButton isSelect />
        </View>
      </State>
      <State name="ViewCollapse">
        <View style={styles.column}>
          <ViewCollapse title="Làm thế nào để đọc báo cáo?">
            <Text>Mỗi báo cáo bắt đầu bằng một bản tóm tắt.</Text>
          </ViewCollapse>
          <ViewCollapse title="What does it mean when no variant was found in the genes analyzed?">
            <Text>It lowers the risk, but does not rule it out.</Text>
          </ViewCollapse>
        </View>
      </State>
      <OptionModal
        refOption={sheet}
        listOption={options}
        optionSelect={chosen}
        onSelectOption={(option) => {
          setChosen(option);
          sheet.current?.close();
        }}
      />
    </States>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
