/*
 * Tries one option sheet with lists of different kinds: few, many, long names, none, searchable
 * and with free text. A button sets the kind, whose props are spread onto the single sheet, and
 * then opens it through its ref. Choosing an option stores it and closes the sheet, and its name
 * appears under the buttons.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import OptionModal, { FREE_TEXT, type Option } from '../../src/components/choices/OptionModal';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import type { SheetHandle } from '../../src/components/sheet/SheetProps';
import { countries } from '../../src/foundation/countries/table';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const PROVINCES = ['Hà Nội', 'TP. Hồ Chí Minh', 'Đà Nẵng', 'Thừa Thiên Huế', 'Bà Rịa – Vũng Tàu'];
/**
 * The id is the position in the list, so it is unique within one list but means another option in
 * the next.
 */
const listOf = (names: readonly string[]): Option[] => names.map((name, id) => ({ id, name }));

/**
 * The keys serve as button texts, test ids and the value of kind. In the long list the provinces
 * repeat with a running number, so index 5 gives "Hà Nội 6". The free text option takes id 8,
 * clear of the 0 and 1 that listOf hands out before it.
 */
const KINDS: Record<string, Partial<ComponentProps<typeof OptionModal<Option>>>> = {
  few: { listOption: listOf(PROVINCES) },
  many: { listOption: listOf(Array.from({ length: 40 }, (_, index) => `${PROVINCES[index % 5]} ${index + 1}`)) },
  long: {
    title: 'Chọn phường, xã hoặc thị trấn nơi bạn nhận bộ kit',
    listOption: listOf(['Thị trấn Nông trường Việt Lâm, huyện Vị Xuyên, tỉnh Hà Giang', 'Xã A']),
  },
  none: { title: 'Nothing to choose' },
  search: { title: 'Select country', hasSearch: true, listOption: listOf(countries.map(({ label }) => label)) },
  'free-text': {
    title: 'Customer type',
    listOption: [...listOf(['member', 'Gold']), { id: 8, name: 'Other', value: FREE_TEXT }],
  },
};

export default function OptionModalPage() {
  const { Common, Fonts } = useTheme();
  const [kind, setKind] = useState('few');
  // Has an id but no name, so "Nothing chosen" is shown until the first choice. It is kept when
  // the kind changes.
  const [chosen, setChosen] = useState<Option>({ id: 1 });
  const sheet = useRef<SheetHandle>(null);

  // The sheet is mounted all the time, so its ref is set before a button can be pressed; the new
  // kind reaches it with the render that follows.
  const show = (next: string) => {
    setKind(next);
    sheet.current?.open();
  };
  return (
    <States>
      <State name="OptionModal">
        <View style={styles.column}>
          {Object.keys(KINDS).map((name) => (
            <Touchable key={name} style={Common.button.buttonOutline} onPress={() => show(name)} testID={name}>
              <Text style={Fonts.textlightBlue}>{name}</Text>
            </Touchable>
          ))}
          <Text>{chosen.name ?? 'Nothing chosen'}</Text>
        </View>
      </State>
      <OptionModal
        {...KINDS[kind]}
        refOption={sheet}
        optionSelect={chosen}
        onSelectOption={(option) => {
          // Stored before closing, so the choice is kept however the sheet closes.
          setChosen(option);
          sheet.current?.close();
        }}
      />
    </States>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
