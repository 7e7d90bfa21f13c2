/*
 * Shows the controls for choosing and for folding, some of them live and some in fixed positions.
 * One open flag and one chosen value are kept by the page and handed down, and the controls report
 * back through their callbacks. The tick boxes and radio buttons get constant props, so both of
 * their looks stay visible at once. The two `ViewCollapse` get neither the flag nor a callback and
 * so do not follow the page's state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import DropDown from '../../src/components/choices/DropDown';
import FoldLink from '../../src/components/choices/FoldLink';
import RadioButton from '../../src/components/choices/RadioButton';
import RadioRow from '../../src/components/choices/RadioRow';
import TickBox from '../../src/components/choices/TickBox';
import ViewCollapse from '../../src/components/choices/ViewCollapse';
import Text from '../../src/components/elements/Text';
import Labelled from '../../src/components/inputs/Labelled';
import { GlobalStyles } from '../../src/foundation/theme/GlobalStyles';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

/**
 * `value` is what the page's state holds and `name` is the text for it. The values have to differ
 * from one another, since a choice is known by its value alone.
 */
const SEXES = [
  { value: 1, name: 'Nam' },
  { value: 2, name: 'Nữ' },
  { value: 3, name: 'Không xác định' },
];

export default function ChoicesPage() {
  const { Layout } = useTheme();
  // Both drop-downs and the fold link read this one flag and flip it, so opening one opens the
  // three together. The fold link also takes its words from it: 'Xem tất cả' while closed, 'Thu
  // gọn' while open.
  const [isOpen, setOpen] = useState(false);
  // Starts at 1, the value of the first entry in `SEXES`. A start that is missing from that list
  // would match no option.
  const [sex, setSex] = useState(1);
  return (
    <States>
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
      <State name="TickBox">
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <TickBox isTicked={false} />
          <TickBox isTicked />
        </View>
      </State>
      <State name="RadioButton">
        <View style={Layout.row}>
          <RadioButton />
          <RadioButton isSelect />
        </View>
      </State>
      <State name="RadioRow under its label">
        <Labelled isRequired label="Giới tính">
          <RadioRow label="Giới tính" options={SEXES} value={sex} onChange={setSex} testID="gender" />
        </Labelled>
      </State>
      <State name="FoldLink">
        <FoldLink isOpen={isOpen} text={isOpen ? 'Thu gọn' : 'Xem tất cả'} onPress={() => setOpen(!isOpen)} />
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
    </States>
  );
}

/**
 * Keeps 12 between the two folding texts.
 */
const styles = StyleSheet.create({ column: { gap: 12 } });
