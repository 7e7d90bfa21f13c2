import { useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { percentOfHeight } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Sheet from '../sheet/Sheet';
import type { SheetHandle } from '../sheet/SheetProps';
import BirthDateWheels from './BirthDateWheels';

interface Props {
  /** "DD/MM/YYYY", in and out. A text of another form is shown as it is, until a day is chosen. */
  value: string | null | undefined;
  onChange: (value: string) => void;
  /** Names the field for screen readers and heads the sheet. */
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A field for a birthday: a press opens a sheet with the days from 1930 until today. */
export default function BirthDateInput(props: Props) {
  const { t } = useTexts();
  const { value, onChange, label = t('birthday'), disabled, style, testID } = props;
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Touchable
        style={[styles.field, style]}
        disable={disabled}
        onPress={() => {
          Keyboard.dismiss();
          sheet.current?.open();
        }}
        accessibilityLabel={`${label} ${value ?? ''}`.trim()}
        testID={testID}
      >
        <Text style={!value && styles.placeholder}>{value || 'DD/MM/YYYY'}</Text>
      </Touchable>
      <Sheet
        ref={sheet}
        // The wheels turn under the finger, so only the top moves the sheet
        scrolls={false}
        title={label}
      >
        <BirthDateWheels
          label={label}
          value={value}
          onCancel={() => sheet.current?.close()}
          onConfirm={(day) => {
            onChange(day);
            sheet.current?.close();
          }}
        />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  // Looks like the fields that are typed into
  field: {
    justifyContent: 'center',
    height: percentOfHeight(6.3),
    paddingTop: 8,
    paddingHorizontal: 10,
    backgroundColor: Colors.whiteSmoke,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
  },
  placeholder: { color: readable(Colors.nobelGrey) },
});
