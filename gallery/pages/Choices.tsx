import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import DropDown from '../../src/components/choices/DropDown';
import RadioButton from '../../src/components/choices/RadioButton';
import TickBox from '../../src/components/choices/TickBox';
import ViewCollapse from '../../src/components/choices/ViewCollapse';
import Text from '../../src/components/elements/Text';
import { GlobalStyles } from '../../src/foundation/theme/GlobalStyles';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

export default function ChoicesPage() {
  const { Layout } = useTheme();
  const [isOpen, setOpen] = useState(false);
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

const styles = StyleSheet.create({ column: { gap: 12 } });
